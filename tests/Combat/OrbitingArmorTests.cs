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
    public void Orbiting_armour_damages_monsters_that_it_touches(OrbitingArmorType type)
    {
        var victim = Put(0, 1.2f);
        Wear(type);
        FlySeconds(12);
        Assert.True(Lost(victim) > 0);
    }

    [Fact]
    public void Frost_armour_freezes_monsters()
    {
        var victim = Put(0, 1.2f);
        Wear(OrbitingArmorType.FrostArmor);
        var seconds = 0;
        for (; seconds < 12 && !victim.HasStatusEffect(StatusEffectType.Frost); seconds++)
            FlySeconds(1);
        Assert.True(seconds < 12);
    }

    /// <summary>A shot that touches the edge of a piece's picture is stopped, although there are only a few pieces.</summary>
    [Theory]
    [InlineData(OrbitingArmorType.RadianceArmor, GenEffectType.RadianceCrystal, 2)]
    [InlineData(OrbitingArmorType.FireArmor, GenEffectType.FireArmor, 5)]
    public void A_piece_of_orbiting_armour_stops_a_projectile_and_breaks(OrbitingArmorType type, GenEffectType picture, int count)
    {
        hero.AddOrbitingArmor(type, 1, picture, 25, count, false, -1, 0.25f, 1);
        FlySeconds(1.5f);
        List<GenEffect> Left() => Game.currentGenEffects.FindAll(effect => effect.currentDef!.type == picture && !effect.dying);
        var piece = Left()[0].Transform.Position.Vec2();
        var javelin = Game.Def.enemyProjectileDefs.GetDef(EnemyProjectileType.Javelin)!;
        var shot = Game.CreateEnemyProjectile(piece.AddX(javelin.colliderRadius + 0.2f), EnemyProjectileType.Javelin, null, new DamageData(), false)!;
        shot.curDamageData.amount = 30;
        Fly(2);
        Assert.Equal((count - 1, true), (Left().Count, shot.dead));
    }

    /// <summary>Crystals take hits for the hero, blades don't. With both armours at once, the crystals still protect.</summary>
    [Fact]
    public void Radiance_armour_takes_hits_for_the_hero_even_with_blade_armour()
    {
        var attacker = Attacker();
        Assert.False(ProtectsInHalfATurn());
        Wear(OrbitingArmorType.RadianceArmor);
        Assert.True(ProtectsInHalfATurn());

        bool ProtectsInHalfATurn()
        {
            Wear(OrbitingArmorType.BladeArmor, count: 12);
            var hasProtected = false;
            for (var step = 0; step < 7 * 60; step++)
            {
                Fly(1);
                hasProtected |= hero.CollisionWithProtection(attacker);
            }
            return hasProtected;
        }
    }

    [Fact]
    public void Orbiting_armour_stops_while_paused_and_ends_after_its_turns_or_the_run()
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
