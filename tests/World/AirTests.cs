/*
 * Exercises floating air particles against the real generator, hero and stepping loop rather than
 * against stubs. A test takes a fresh definition, sets the fields it cares about, spawns a
 * particle through the generator's request and then advances time with the stepping helpers from
 * the base class. Results are read from the particle itself or from the generator's shared list of
 * current particles, which also shows whether a particle has been removed.
 */
using System.Numerics;

namespace Emberway.Tests.World;

public sealed class AirTests : ThingTest
{
    /// <summary>
    /// Relies on a new particle being appended to the shared list, so the last entry is the one
    /// just requested.
    /// </summary>
    static EnviroParticle Make(EnviroParticleDef def, Vector2 place = default, Vector2 wind = default, float accel = 0, float most = 0)
    {
        EnviroGenerator.CreateParticle(new EnviroParticleSpawnRequest(def, wind, accel, most, place));
        return EnviroGenerator.currentEnviroParticles[^1];
    }

    /// <summary>
    /// Builds a new definition on each access, so a test must keep it in a local before changing
    /// it. With both death times at zero, a particle is still alive after two seconds in the wind
    /// test.
    /// </summary>
    static EnviroParticleDef Def =>
        new()
        {
            idleClip = Clip("drift", loop: true),
            deathTimeMin = 0,
            deathTimeMax = 0,
        };

    [Fact]
    public void An_air_particle_drifts_with_the_wind_by_its_weight()
    {
        var def = Def;
        (def.weightMin, def.weightMax) = (0.5f, 0.5f);
        // A wind of (2, -1) times the weight of 0.5 gives (1, -0.5) after one second.
        var petal = Make(def, wind: new(2, -1));
        Seconds(1);
        Assert.Equal(new Vector2(1, -0.5f), petal.Transform.Position.Vec2(), new Near());
        // Wind alone would carry this one 2 * 0.5 = 1 unit, so arriving near 2 shows that the gust
        // added about one more.
        var gusty = Make(def, wind: new(2, 0), accel: 100, most: 1);
        Seconds(1);
        Assert.Equal(2, gusty.Transform.Position.X, 0.1f);
        Assert.False(petal.dead);
    }

    sealed class Near : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.02f;

        /// <summary>
        /// A constant hash keeps the comparer consistent, since two nearby vectors that count as
        /// equal must not hash differently.
        /// </summary>
        public int GetHashCode(Vector2 place) => 0;
    }

    [Fact]
    public void Some_air_particles_flee_the_hero_or_vanish_when_touched()
    {
        var shy = Def;
        (shy.moveFromPlayerForce, shy.moveFromPlayerDistStart) = (3, 2);
        Game.player.Transform.Position = Vector3.Zero;
        var centre = Game.player.CenterPos;
        // With a start distance of 2, the first particle is in reach at about 0.54 and the second
        // is out of reach at 2.5.
        var (fly, far) = (Make(shy, centre + new Vector2(0.5f, 0.2f)), Make(shy, centre + new Vector2(2.5f, 0)));
        Seconds(0.3f);
        Assert.True(fly.Transform.Position.X > centre.X + 0.8f);
        // The push is sideways here: the height of the near one and the place of the far one stay
        // exactly the same.
        Assert.Equal((centre.Y + 0.2f, centre.X + 2.5f), (fly.Transform.Position.Y, far.Transform.Position.X));
        // Both particles share this definition, so changing it now reaches those already in the
        // air.
        shy.diesOnPlayerEncounter = true;
        Steps(1);
        Assert.Single(EnviroGenerator.currentEnviroParticles);
    }

    [Fact]
    public void A_swing_damages_only_air_particles_that_can_be_hit()
    {
        var tough = Def;
        (tough.maxHealth, tough.slashable, tough.colliderRadius, tough.damageClip, tough.dieClip) = (3, true, 0.3f, Clip("hurt", 2), Clip("die", 2));
        // Both sit at the same spot, so the swing meets them equally and the definition alone
        // decides who is hurt.
        var (bug, ghost) = (Make(tough), Make(Def));
        for (var hit = 1; hit <= 3; hit++)
        {
            Swing();
            Steps(2);
            // Three health last for three swings: the first two show the damage animation, the
            // third the dying one.
            Assert.Equal((hit == 3, hit == 3 ? EnviroParticleDef.ANIM_DIE : EnviroParticleDef.ANIM_DAMAGE), (bug.dying, Shown(bug)));
        }
        Seconds(0.3f);
        Assert.Equal([ghost], EnviroGenerator.currentEnviroParticles);
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(0, false)]
    public void A_bursting_air_particle_hurts_the_hero_where_it_is_visible(float heroY, bool hurts)
    {
        // The picture hangs 2 units above the particle's own position. A hero at height 2 is
        // therefore hit by the burst, while one at height 0, right at the position, is not.
        var spore = Def;
        spore.idleClip!.doesntEffectPosition = true;
        (spore.positionOffset, spore.colliderRadius, spore.deathDamageData) = (new(0, 2), 0.5f, new DamageData { amount = 5 });
        Game.player.Transform.Position = new(0, heroY, 0);
        var health = Game.player.GetCurrentHP();
        Make(spore).Kill();
        Assert.Equal(hurts, Game.player.GetCurrentHP() < health);
    }

    [Fact]
    public void An_air_particle_fades_and_disappears_after_its_time()
    {
        var old = Def;
        (old.deathTimeMin, old.deathTimeMax, old.deathFadeTime) = (0.5f, 0.5f, 0.5f);
        var leaf = Make(old);
        // After 0.7 seconds the lifetime of 0.5 is over but the fade of 0.5 is not; at 1.2 seconds
        // both are.
        Seconds(0.7f);
        Assert.Equal((true, false), (leaf.dying, leaf.dead));
        Seconds(0.5f);
        Assert.Empty(EnviroGenerator.currentEnviroParticles);
    }

    [Fact]
    public void Every_area_has_air_particles_and_creates_none_while_paused()
    {
        foreach (var area in (int[])[1, 3, 4, 10])
        {
            // Particles of the previous area must go first, or the check for an empty list would
            // count them.
            Map.Cleanup();
            EnviroGenerator.ClearParticles();
            Enter(area);
            Game.state = GameState.Paused;
            Steps(60, 0);
            Assert.Empty(EnviroGenerator.currentEnviroParticles);
            Game.state = GameState.Playing;
            Steps(600, 3);
            Assert.InRange(EnviroGenerator.currentEnviroParticles.Count, 4, 80);
        }
        Assert.Empty(complaints);
    }
}
