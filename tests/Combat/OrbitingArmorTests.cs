using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

/// <summary>Objects that circle the hero, and their effects.</summary>
public sealed class OrbitingArmorTests : ShotTest
{
    void Wear(OrbitingArmorType type, float hp = 25, int count = 2, int revolutions = -1) =>
        hero.AddOrbitingArmor(type, 1, GenEffectType.RadianceCrystal, hp, count, false, revolutions, 0.25f, 1);

    static int Pieces => Game.currentGenEffects.Count(effect => effect.currentDef!.type == GenEffectType.RadianceCrystal && !effect.dying);

    Monster Attacker()
    {
        var monster = Put(0, 0.8f);
        monster.GetAttributes()!.SetBaseValue(Attrib.Damage, 10);
        Fly(1);
        return monster;
    }

    [Theory]
    [InlineData(OrbitingArmorType.RadianceArmor)]
    [InlineData(OrbitingArmorType.BladeArmor)]
    [InlineData(OrbitingArmorType.FireArmor)]
    public void It_hurts_whoever_it_touches(OrbitingArmorType type)
    {
        var victim = Put(0, 1.2f);
        Wear(type);
        FlySeconds(12);
        Assert.True(Lost(victim) > 0);
    }

    [Fact]
    public void Frost_freezes()
    {
        var victim = Put(0, 1.2f);
        Wear(OrbitingArmorType.FrostArmor);
        var seconds = 0;
        for (; seconds < 12 && !victim.HasStatusEffect(StatusEffectType.Frost); seconds++)
            FlySeconds(1);
        Assert.True(seconds < 12);
    }

    [Fact]
    public void It_takes_shots_until_it_breaks()
    {
        Wear(OrbitingArmorType.RadianceArmor, hp: 25, count: 12);
        FlySeconds(1.5f);
        var shot = Game.CreateEnemyProjectile(Feet + new Vector2(0, 3), EnemyProjectileType.Snowball, null, new DamageData(), false)!;
        shot.curDamageData.amount = 30;
        FlySeconds(2);
        Assert.Equal((11, hero.GetMaxHP()), (Pieces, hero.GetCurrentHP()));
    }

    /// <summary>Crystals take hits for the hero, blades don't. With both armours at once, the crystals still protect.</summary>
    [Fact]
    public void It_takes_blows_for_the_hero()
    {
        var attacker = Attacker();
        Wear(OrbitingArmorType.BladeArmor, count: 12);
        FlySeconds(1.2f);
        Assert.False(hero.CollisionWithProtection(attacker));
        Wear(OrbitingArmorType.RadianceArmor, count: 12);
        Wear(OrbitingArmorType.BladeArmor, count: 12);
        FlySeconds(1.2f);
        Assert.Equal(attacker.WillDealDamage(hero.Transform.Position with { Y = hero.Position.Y + 1.5f }, 0), hero.CollisionWithProtection(attacker));
    }

    [Fact]
    public void It_stands_still_in_a_pause_and_ends_with_its_turns_and_with_the_run()
    {
        Wear(OrbitingArmorType.RadianceArmor, revolutions: 1);
        FlySeconds(5);
        Game.state = GameState.Paused;
        FlySeconds(20);
        Assert.Equal(2, Pieces);
        Game.state = GameState.Playing;
        FlySeconds(8);
        Assert.Equal(0, Pieces);
        Wear(OrbitingArmorType.RadianceArmor);
        FlySeconds(2);
        var attacker = Attacker();
        Game.SceneCleanup();
        Start();
        FlySeconds(1);
        Assert.Equal((0, false), (Pieces, attacker.Exists() && hero.CollisionWithProtection(attacker)));
    }
}
