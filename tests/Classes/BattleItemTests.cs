namespace Emberway.Tests.Classes;

public sealed class BattleItemTests : PowerTest
{
    const int Potion = 7;
    const int LargePotion = 8;

    public BattleItemTests()
    {
        Have(Attrib.DontConsumeBattleItemOnUseChance, 0);
        hero.SetCurrentHP(50);
    }

    static float Rest(BattleItem item) => item.CooldownPercent() * item.ItemDef.cooldownSeconds;

    [Theory]
    [InlineData(true, 18, 18)]
    [InlineData(false, 18, 27)]
    public void Potions_share_their_cooldown_and_each_takes_the_shorter_one(bool useQuick, float quick, float slow)
    {
        Have(Attrib.DecreasePotionCooldown, 10);
        var items = new[] { Take(Potion, def => def.cooldownSeconds = 20), Take(LargePotion, def => def.cooldownSeconds = 30, 1) };
        items[useQuick ? 0 : 1].UseItem(false);
        Assert.Equal(quick, Rest(items[0]), 0.01f);
        Assert.Equal(useQuick ? 18 : slow, Rest(items[1]), 0.01f);
        Wait(10);
        items[0].UseItem(false);
        Assert.Equal(quick - 10, Rest(items[0]), 0.1f);
    }

    [Fact]
    public void A_free_use_of_an_item_works_and_does_not_use_it_up()
    {
        var potion = Take(Potion);
        potion.UseItem(true);
        Assert.True(hero.GetCurrentHP() > 50);
        Assert.Equal((5, false), (potion.GetItemCount(), potion.IsOnCooldown()));
        Have(Attrib.DontConsumeBattleItemOnUseChance, 100);
        potion.UseItem(false);
        Assert.Equal((5, true), (potion.GetItemCount(), potion.IsOnCooldown()));
    }

    [Fact]
    public void A_potion_adds_extra_health_at_full_health_with_its_perk()
    {
        PlayerManager.AddPlayerPerkInstance(new PlayerPerkInst { perkDefId = 6, active = true });
        hero.RefreshAttributes();
        hero.ResetHP();
        var full = hero.GetMaxHP();
        Take(Potion).UseItem(false);
        Assert.True(hero.GetCurrentHP() > full);
    }

    [Fact]
    public void Potion_bonuses_increase_potions_but_not_food()
    {
        Have(Attrib.Health, 1000);
        Have(Attrib.IncreasePotionValue, 50);
        Have(Attrib.HPPotionIncreasePercent, 100);
        hero.AddStatusEffect(new StatusEffect(StatusEffectType.QuenchThirst, null, 1));
        var (potion, apple) = (Take(Potion, def => def.value1 = 40), Take(84, def => def.value1 = 40, 1));
        var healed = new[] { potion, potion, apple }.Select(item =>
        {
            hero.SetCurrentHP(100);
            item.UseItem(true);
            return hero.GetCurrentHP() - 100;
        });
        Assert.Equal([100, 60, 40], healed);
    }

    [Fact]
    public void A_lucky_second_throw_uses_up_no_item()
    {
        Have(Attrib.ThrowAdditionalItemChance, 100);
        var knives = Take(4);
        knives.UseItem(false);
        Wait(0.3f);
        Assert.Equal((4, 2), (knives.GetItemCount(), ProjectileManager.activeProjectiles.Count));
        Wait(0.5f);
        Assert.Equal(4, knives.GetItemCount());
    }

    /// <summary>The hero never runs into the bomb, at any speed.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bomb_explodes_ahead_of_the_hero(bool runs)
    {
        if (runs)
        {
            hero.ContinueWalking();
            Wait(2);
        }
        float? distance = null;
        var bursts = 0;
        BattleItemBomb.SpawnBomb(hero, BattleItemType.Bomb, hero.Transform.Position, 2, place =>
        {
            distance = place.Y - hero.HeadPos.Y;
            bursts++;
        });
        Wait(0.45f);
        Assert.Null(distance);
        Wait(0.1f);
        Assert.Equal(2, distance!.Value, 0.1f);
        BattleItemBomb.SpawnBomb(hero, BattleItemType.Bomb, hero.Transform.Position, 2);
        Wait(0.6f);
        Assert.Equal(1, bursts);
    }

    [Fact]
    public void Attributes_of_the_hero_increase_radius_and_damage_of_bombs()
    {
        Have(Attrib.BombRangeIncrease, 50);
        Have(Attrib.BombDamageIncrease, 50);
        Have(Attrib.ThrowItemDamageIncrease, 50);
        var top = hero.Height + 1;
        var (inside, outside) = (Put(4.6f, top, 100000), Put(-4.9f, top, 100000));
        var struck = new List<DamageData>();
        inside.OnTakeDamage += struck.Add;
        BattleItemBomb
            .SpawnBomb(hero, BattleItemType.Bomb, hero.Transform.Position, 1)
            .SetDamageDataAndRadiusIncrease(
                new DamageData
                {
                    amount = 100,
                    ignoresDefense = true,
                    maximumRadius = 2,
                },
                1
            );
        Wait(0.6f);
        Assert.Equal(200, Assert.Single(struck).amount, 1f);
        Assert.Equal(0, Lost(outside));
    }

    /// <summary>Found things are in the bags before the pigeon appears, and things for which the bags have no room aren't lost either.</summary>
    [Fact]
    public void The_pigeon_takes_all_found_loot_home()
    {
        var sword = DefManager.GenerateGearInstance(DefManager.GetGearDef(1)!, Rarity.Basic, 1);
        Game.currentStats!.collectedLoot = [sword, new ChestInst { id = 5, defId = 2 }];
        Take(88).UseItem(false);
        Assert.Equal((0, 2), (Game.currentStats.collectedLoot.Count, Game.currentStats.numSecuredLoot));
        Assert.NotNull(PlayerManager.GetGearById(1));
        Assert.NotNull(PlayerManager.GetChestInst(5));
        Wait(4);
        Assert.DoesNotContain(Game.currentGenEffects, effect => effect.currentDef!.type == GenEffectType.Pigeon);
    }
}
