using Emberway.Engine;
using Emberway.Tests.Views;

namespace Emberway.Tests.Hero;

/// <summary>Automatic play, started with its button.</summary>
public sealed class AutoModeTests : PopupTest
{
    const int Bomb = 0;
    const int Potion = 7;

    int casts;

    static Player Hero => Game.player;

    static (float Points, int Bombs, int Potions, int Swings) Spent => (Hero.GetCurrentAP(), Left(Bomb), Left(Potion), Hero.weaponSwingId);

    static int Left(int item) => PlayerManager.GetItemInstance(item)?.count ?? 0;

    void SetOut()
    {
        foreach (var item in (int[])[Bomb, Potion])
            PlayerManager.AddItems(new ItemInst { itemDefId = item, count = 5 }, setNewFlag: false, tryToEquip: true, refreshEquipCount: true);
        Wearer.level = 20;
        Wearer.TryAddingAbilities([3], false);
        Wearer.Equip(EquipSlotType.Ability, 0, 3);
        game.SetOut();
        game.UntilInRun();
        Hero.AddRunBonus(new RawAttributeBonus(Attrib.AbilityPoints, 500, 0, false));
        Hero.StopWalking(0);
        Game.MiniCleanup();
        Hero.ResetAP();
        game.Tap("AutorunToggle");
        Assert.True(Game.autoModeEnabled);
    }

    /// <summary>Fights a monster that can't be pushed back.</summary>
    void Fight(float seconds)
    {
        for (; seconds > 0; seconds--)
        {
            Game.MiniCleanup();
            FightTest.PutMonster(Hero, 0, 1, 1e7f);
            game.Seconds(1);
            casts += Hero.GetBattleAbility(0)!.IsOnCooldown() ? 1 : 0;
        }
    }

    [Fact]
    public void Auto_mode_uses_abilities_and_items_only_when_they_are_needed()
    {
        SetOut();
        var before = Spent;
        game.Seconds(20);
        Assert.Equal(before, Spent);

        Fight(20);
        var after = Spent;
        Assert.True(casts > 0 && after.Bombs < before.Bombs && after.Swings > before.Swings + 10, $"{before} {after} {casts}");
        Assert.Equal(before.Potions, after.Potions);

        // Without a potion in the belt, the hero drinks from the red flask.
        var (potions, sips) = (PlayerManager.GetItemInstance(Potion)!, PlayerManager.NumHealthPotions);
        potions.equippedCount = 0;
        Hero.SetCurrentHP(Hero.GetMaxHP() * 0.1f);
        Fight(1);
        Assert.Equal((before.Potions, sips - 1), (Left(Potion), PlayerManager.NumHealthPotions));

        // A potion is drunk at once, although a bomb has just been thrown.
        potions.equippedCount = potions.count;
        var bombs = Left(Bomb);
        for (var seconds = 0; seconds < 20 && Left(Bomb) == bombs; seconds++)
            Fight(1);
        Hero.SetCurrentHP(Hero.GetMaxHP() * 0.1f);
        Fight(2);
        Assert.Equal(before.Potions - 1, Left(Potion));

        // It is also drunk without monsters, for example because of poison.
        Game.MiniCleanup();
        game.Until(() => !Hero.GetBattleItem(1)!.IsOnCooldown(), 60);
        Hero.SetCurrentHP(Hero.GetMaxHP() * 0.1f);
        game.Seconds(1);
        Assert.Equal(before.Potions - 2, Left(Potion));
    }

    [Fact]
    public void Auto_mode_waits_while_the_player_plays()
    {
        SetOut();
        Fight(3);
        game.PressWorld(Hero.Position.AddY(4));
        game.Seconds(3);
        game.Release();
        game.Seconds(0.5f);
        var swings = Hero.weaponSwingId;
        Fight(Game.Def.AutoModeDef.regainAutoModeTime - 2);
        Assert.Equal(swings, Hero.weaponSwingId);
        Fight(4);
        Assert.NotEqual(swings, Hero.weaponSwingId);
        game.Tap("AutorunToggle");
        game.Seconds(1);
        swings = Hero.weaponSwingId;
        Fight(9);
        Assert.Equal(swings, Hero.weaponSwingId);
    }

    [Theory]
    [InlineData(StatusEffectType.Stun, true)]
    [InlineData(StatusEffectType.Stun, false)]
    [InlineData(StatusEffectType.Sleep, true)]
    [InlineData(StatusEffectType.Sleep, false)]
    public void A_stunned_or_sleeping_hero_swings_neither_by_key_nor_in_auto_mode(StatusEffectType ailment, bool byKey)
    {
        SetOut();
        if (byKey)
            game.Tap("AutorunToggle");
        Assert.True(Swings() > 0);
        Game.MiniCleanup();
        Hero.ContinueWalking();
        game.Until(() => Hero.InRunAnimation);
        Hero.AddStatusEffect(new StatusEffect(ailment, Hero, 1));
        game.Steps();
        Assert.Equal((0, true), (Swings(), Hero.isSleepingOrStunned));

        int Swings()
        {
            var before = Hero.weaponSwingId;
            FightTest.PutMonster(Hero, 0, 1, 1e7f);
            if (byKey)
                game.Tap(Key.D);
            game.Seconds(1.5f);
            return Hero.weaponSwingId - before;
        }
    }

    [Theory]
    [InlineData(CharacterClass.Adventurer)]
    [InlineData(CharacterClass.Warrior)]
    [InlineData(CharacterClass.Mage)]
    [InlineData(CharacterClass.Rogue)]
    public void Auto_mode_attacks_in_the_super_form(CharacterClass ofClass)
    {
        SetOut();
        Hero.superAbility = BattleSuperAbility.Create(ofClass, Hero);
        Hero.ModSuper(1e6f);
        game.Seconds(2);
        Assert.True(Hero.IsSuperNotActive());
        FightTest.PutMonster(Hero, 0, 2, 1e7f);
        game.Until(Hero.IsSuperActive);
        var charge = Hero.superAbility!.CurrentCharge;
        Game.MiniCleanup();
        game.Seconds(1);
        var drained = charge - Hero.superAbility.CurrentCharge;

        var monster = FightTest.PutMonster(Hero, 0, 1.2f, 1e7f);
        (charge, var health) = (Hero.superAbility.CurrentCharge, monster.CurHP);
        game.Seconds(1);
        Assert.True(charge - Hero.superAbility.CurrentCharge > drained + 5, $"{drained} {charge} {Hero.superAbility.CurrentCharge}");
        Assert.True(monster.CurHP < health);

        Game.MiniCleanup();
        Hero.ModSuper(1e6f);
        var rock = Game.CreateObstacle(ObstacleType.RockMed, Hero.NeckPos.AddY(0.3f));
        game.Seconds(3);
        Assert.True(rock.curHeath <= 0, "the hero stands behind a rock until the form ends");
    }
}
