using System.Numerics;

namespace Emberway.Tests.Monsters;

public sealed class HitTests : MonsterTest
{
    static void Define(StatusEffectType type) =>
        DefManager._statusEffects[type] = new()
        {
            id = (int)type,
            type = type,
            duration = 5,
            maxStackAmount = 5,
        };

    [Theory]
    [InlineData(30f, 70f, true)]
    [InlineData(0.3f, 99f, true)]
    [InlineData(2.5f, 98f, true)]
    [InlineData(0f, 100f, false)]
    [InlineData(150f, 0f, true)]
    [InlineData(150f, 95f, true, true)]
    public void Damage_to_monsters_is_a_whole_number_and_at_least_1(float amount, float left, bool landed, bool burnsBoss = false)
    {
        Game.Def.bossMaxStatusHPDrainPercent = 0.05f;
        var monster = Make(Kind(def => def.subtype = burnsBoss ? MonsterSubType.Boss : def.subtype));
        var blow = Blow(amount);
        blow.fromStatusEffect = burnsBoss;
        Assert.Equal(landed, monster.TakeDamage(blow, null));
        Assert.Equal(left, monster.CurHP);
        Assert.Equal(left == 0, monster.diedFromOneShot);
    }

    [Theory]
    [InlineData(DamageElement.Fire, 75)]
    [InlineData(DamageElement.Poison, 110)]
    [InlineData(DamageElement.Ice, 100)]
    public void Monsters_take_more_or_less_damage_by_element(DamageElement element, float left)
    {
        var monster = Make(
            Kind(def =>
            {
                def.hp = 150;
                def.damageModifiers = [new() { damageType = DamageElement.Fire, amount = 50 }, new() { damageType = DamageElement.Poison, amount = -20 }];
            })
        );
        var blow = Blow(50);
        blow.damageElement = element;
        monster.TakeDamage(blow, null);
        Assert.Equal(left, monster.CurHP);
    }

    [Fact]
    public void Dead_and_immortal_monsters_cannot_be_killed()
    {
        var immortal = Make(Kind(def => def.immortal = true));
        immortal.TakeDamage(new DamageData { amount = 50, instantKill = true }, null);
        Assert.Equal(100, immortal.CurHP);
        var dead = Make(Kind());
        dead.InstaKill();
        Assert.False(dead.TakeDamage(Blow(5), null));
    }

    [Fact]
    public void A_monster_shield_blocks_until_it_breaks_and_then_looks_broken()
    {
        var monster = Make(Kind(def => def.cachedAnims!.blockStats = new() { blockChance = 100, hpBase = 25 }, "block", "shieldbreak", "walkdamaged"));
        var blocked = 0;
        monster.OnBlockedPlayerAttack += () => blocked += 10;
        Assert.False(
            monster.TakeDamage(
                new DamageData
                {
                    amount = 20,
                    ignoresDefense = true,
                    fromPlayerWeapon = true,
                },
                () => blocked++
            )
        );
        Assert.Equal((11, 100, true, false), (blocked, monster.CurHP, monster.DoingAction, monster.IsShieldBroken));
        Seconds(1);
        Assert.False(monster.DoingAction);
        monster.TakeDamage(Blow(20), null);
        Assert.Equal((true, MonsterAnimations.SHIELD_BREAK), (monster.IsShieldBroken, monster.orvAnimator.CurrentAnimationKey));
        Assert.True(monster.TakeDamage(Blow(20), null));
        monster.TryPlayAnimation("walk");
        Assert.Equal("walkdamaged", monster.orvAnimator.CurrentAnimationKey);
    }

    [Fact]
    public void A_snake_skin_absorbs_damage_before_health()
    {
        DefManager.LoadAllDefs(true);
        var monster = Make(Kind(def => (def.hp, def.canBeElite) = (1000, false)));
        var skin = new StatusEffect(StatusEffectType.SnakeSkin, null, 1);
        monster.AddStatusEffect(skin);
        var strength = skin.GetAttributeValue(Attrib.SnakeSkin);
        Assert.True(monster.TakeDamage(Blow(strength - 20), null));
        Assert.Equal((1000, 20), (monster.CurHP, skin.GetAttributeValue(Attrib.SnakeSkin)));
        Assert.True(monster.TakeDamage(Blow(50), null));
        Assert.Equal((970, false), (monster.CurHP, monster.HasStatusEffect(StatusEffectType.SnakeSkin)));
    }

    [Fact]
    public void Chained_monsters_share_damage_once()
    {
        Define(StatusEffectType.ChainDamage);
        Monster[] all = [Make(Kind()), Make(Kind()), Make(Kind())];
        foreach (var monster in all.Take(2))
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.ChainDamage, null, 1));
        all[0].TakeDamage(Blow(10), null);
        all[0].TakeDamage(Blow(10), null);
        Assert.Equal([80, 90, 100], all.Select(monster => monster.CurHP));
    }

    /// <summary>The push gets weaker step by step, never changes direction, and ends within a second.</summary>
    [Fact]
    public void A_hit_knocks_a_monster_back_for_less_than_a_second()
    {
        var monster = Make(Kind());
        monster.TakeDamage(
            new DamageData
            {
                amount = 1,
                ignoresDefense = true,
                knockbackY = 0.1f,
            },
            null
        );
        var places = new List<float>();
        for (var i = 0; i < 70; i++)
        {
            Steps();
            places.Add(monster.Position.Y);
        }
        Assert.Equal(places.Order(), places);
        Assert.InRange(places[^1], 4.3f, 4.4f);
        monster.positionContrained = true;
        monster.AddDamageForce(Vector2.UnitY, true);
        Steps();
        monster.positionContrained = false;
        Steps();
        Assert.Equal(places[^1], monster.Position.Y);
    }
}
