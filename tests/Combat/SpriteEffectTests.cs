/*
 * Checks the life of sprite effects, from their clips, callbacks and pooled reuse to movement,
 * palettes, trails and removal. A test usually registers a definition for the type Tested with
 * Define, makes an effect with Create and advances the game with Steps. What is alive is then read
 * from Game.currentGenEffects. The last test instead goes through the game's own definitions.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

public sealed class SpriteEffectTests : EffectTest
{
    /// <summary>
    /// Callbacks write their names here, so a test can compare their order as well as their number.
    /// </summary>
    readonly List<string> heard = [];

    [Fact]
    public void A_sprite_effect_plays_start_idle_and_end_clips_and_returns_to_its_pool()
    {
        Define(
            new()
            {
                startClip = Clip("Start", 3),
                idleClip = Clip("Idle", 2, true, "ACTION"),
                endClip = Clip("End", 4),
            }
        );
        var effect = Create();
        effect.OnStartIdle = () => heard.Add("idle");
        effect.onActionOrvAnimationClip = () => heard.Add("action");
        effect.onKill = () => heard.Add("kill");
        effect.finishedCallback = () => heard.Add("finished");
        // The start clip takes three steps, so nothing is heard after two. The next three steps
        // bring the idle clip in, run its two frames with one action each, and start it again,
        // which reports idle a second time.
        Steps(2);
        Assert.Empty(heard);
        Steps(3);
        Assert.Equal(["idle", "action", "action", "idle"], heard);
        heard.Clear();
        // Without these callbacks the log holds just the events of the ending.
        effect.OnStartIdle = null;
        effect.onActionOrvAnimationClip = null;
        effect.Kill();
        // Kill reports at once, but the effect lives on until its end clip of four steps has
        // played. The finished callback comes with the fourth step.
        Steps(3);
        Assert.Equal(["kill"], heard);
        Steps(1);
        Assert.Equal(["kill", "finished"], heard);
        Assert.Empty(Game.currentGenEffects);
    }

    [Fact]
    public void An_old_reference_to_a_sprite_effect_cannot_end_its_next_use()
    {
        Define(new() { idleClip = Clip("Idle", 2), autoDisposeWhenFinished = true });
        Living<GenEffect> kept = Create();
        // Taken while the effect is alive, as the plain reference is needed later to recognise the
        // reused object.
        var first = kept.Value;
        Steps(4);
        Define(new() { idleClip = Clip("Idle", 2, true) });
        var second = Create();
        // The pool has to hand out the same object again, or the stale handle would not be put to
        // the test.
        Assert.Same(first, second);
        // The handle belongs to the first life of the object, so this kill must leave the second
        // one alone. With a handle taken from the second life, the same call does end it.
        GenEffect.IfNotNullKill(ref kept);
        Steps(10);
        Assert.Equal([second], Game.currentGenEffects);
        kept = second;
        GenEffect.IfNotNullKill(ref kept);
        Steps(1);
        Assert.Empty(Game.currentGenEffects);
    }

    [Fact]
    public void A_sprite_effect_slows_down_and_follows_its_leader_while_that_lives()
    {
        Define(
            new()
            {
                idleClip = Clip("Idle", 2, true),
                positionOffset = new(0, 2),
                tweenPosFrom = new(0, 1),
                tweenPosTo = new(0, 3),
                tweenPosition = true,
                tweenPosSpeed = 2,
            }
        );
        var thrown = Create();
        thrown.SetVelocity(new Vector2(60, 0), 0.5f);
        Steps(2);
        // The speed of 60 is one unit per step, and it is halved before each move: 0.5 + 0.25 =
        // 0.75.
        Assert.Equal(0.75f, thrown.Transform.Position.X, 3);

        var leader = new SceneObject("Leader").Transform;
        leader.Position = new Vector3(3, 0, 0);
        var follower = Game.CreateGenEffect(default, Tested, followTransform: leader);
        // The offset of the definition is added to the leader's place: (3, 0) + (0, 2) = (3, 2).
        Assert.Equal(new Vector3(3, 2, 0), follower.Transform.Position);
        // The vector is a place in the world, not an offset. With the leader at X 3, the place at
        // 4 leaves an offset of 1, so a leader at (0, 1) puts the follower at (1, 1).
        follower.SetParentAndOffset(leader, new Vector3(4, 0, 0));
        leader.Position = new Vector3(0, 1, 0);
        Steps(1);
        Assert.Equal(new Vector3(1, 1, 0), follower.Transform.Position);
        // The tween moves the picture and not the effect itself. It starts at 1 and covers a span
        // of 2 at speed 2 for one step of 1/60 second.
        Assert.Equal(1 + 2 * 2 / 60f, follower.SpriteRenderer.Transform.LocalPosition.Y, 3);
        // Once the leader's life has ended, the follower stays where it is, even if the leader's
        // transform still moves.
        leader.Object.EndLife();
        leader.Position = new Vector3(9, 9, 0);
        Steps(1);
        Assert.Equal(new Vector3(1, 1, 0), follower.Transform.Position);
    }

    [Fact]
    public void An_effect_has_a_shadow_even_if_the_last_one_has_faded_away()
    {
        Define(new GenEffectDef());
        var faded = Create();
        faded.SetAlpha(0);
        faded.Kill();
        Steps(1);
        // The faded effect must come back from the pool here, as the test is about what its last
        // use leaves behind.
        Assert.Same(faded, Create());
        Assert.Equal(1, faded.Object.Find("Shadow")!.Get<SpriteRenderer>()!.Color.A);
    }

    /// <summary>
    /// A time of 0 means no limit. Half a second is 30 steps, and the rows test one step before and
    /// one after that border.
    /// </summary>
    [Theory]
    [InlineData(0, 100, false)]
    [InlineData(0.5f, 29, false)]
    [InlineData(0.5f, 31, true)]
    public void A_sprite_effect_ends_after_its_time_which_stops_while_paused(float deathTime, int steps, bool gone)
    {
        Define(new() { idleClip = Clip("Idle", 2, true), deathTime = deathTime });
        var effect = Create();
        Game.state = GameState.Paused;
        // Ten seconds would use up the half second many times over if the pause did not stop the
        // clock.
        effect.Tick(10);
        Game.state = GameState.Playing;
        Steps(steps);
        Assert.Equal(gone, Game.currentGenEffects.Count == 0);
    }

    [Fact]
    public void Trail_particles_use_the_palette_row_of_their_effect()
    {
        Define(
            new()
            {
                idleClip = Clip("Idle", 2, true),
                trailData = new()
                {
                    useTrail = true,
                    emitRate = 0.1f,
                    particleTypes = [GenEffectType.LargeDust],
                },
            }
        );
        Create().particlePalOverride = 3;
        // Fourteen steps are 0.23 seconds, enough for two particles at a rate of 0.1.
        Steps(14);
        // The list also holds the effect that leaves the trail, so the particles are picked out by
        // their type.
        var dust = Game.currentGenEffects.Where(effect => effect.currentDef!.type == GenEffectType.LargeDust).ToList();
        Assert.Equal([3, 3], dust.Select(effect => effect.SpriteRenderer.Look.Row));
    }

    [Fact]
    public void An_animated_palette_stays_on_its_last_row()
    {
        Define(
            new()
            {
                idleClip = Clip("Idle", 2, true),
                palette = Resources.Load<Palette>("Palettes/hits"),
                useAnimPaletteShow = true,
                startAnimVariation = 2,
                endAnimVariation = 5,
                animPaletteFrameTime = 0.05f,
            }
        );
        var effect = Create();
        var rows = Enumerable
            .Range(0, 20)
            .Select(_ =>
            {
                Steps(1);
                return effect.SpriteRenderer.Look.Row;
            })
            .Distinct();
        // Distinct keeps the order of first appearance, so a row past the end, such as 6, would
        // show up as a fifth entry.
        Assert.Equal([2, 3, 4, 5], rows);
    }

    [Fact]
    public void An_effect_far_below_the_screen_is_removed_without_its_death_callback()
    {
        Define(
            new() { idleClip = new OrvAnimationClip { frames = [new() { sprite = Resources.Load<SpriteSet>("Sprites/effects/hits")!.Sprites[0], time = 1 }] } }
        );
        // The lower edge is at 0. An effect 4 below it is kept and one 8 below it is removed,
        // which calls finishedCallback but not onKill.
        CameraController.worldBounds = Bounds.FromMinMax(new(-2, 0, 0), new(2, 9, 0));
        var near = Create(new(0, -4));
        var far = Create(new(0, -8));
        far.onKill = () => heard.Add("kill");
        far.finishedCallback = () => heard.Add("finished");
        Steps(1);
        Assert.Equal([near], Game.currentGenEffects);
        Assert.Equal(["finished"], heard);
    }

    [Fact]
    public void Particles_of_a_poof_fly_outwards()
    {
        Define(new() { idleClip = Clip("Idle", 2, true) });
        var args = new GenEffectPoofArgs
        {
            type = Tested,
            offset = new(1, 1),
            countMin = 3,
            countMax = 5,
            minRadius = 1,
            maxRadius = 2,
        };
        Game.CreateGenEffectCirclePoof(default, args);
        // The upper count is exclusive: 3 to 5 yields three or four pieces.
        Assert.InRange(Game.currentGenEffects.Count, 3, 4);
        // The offset moves the centre to (1, 1), so distances are taken from there, with a little
        // room for rounding.
        Assert.All(Game.currentGenEffects, piece => Assert.InRange(Vector2.Distance(piece.Transform.Position.Vec2(), Vector2.One), 0.99f, 2.01f));
        var before = Game.currentGenEffects.ConvertAll(piece => piece.Transform.Position.Vec2() - Vector2.One);
        Steps(1);
        // Pieces are paired by their place in the list, which works because the looping clip lets
        // none of them end during this step.
        Assert.All(Game.currentGenEffects.Zip(before), pair =>
            Assert.True((pair.First.Transform.Position.Vec2() - Vector2.One).Length() > pair.Second.Length() + 0.3f)
        );
    }

    [Fact]
    public void Screen_splashes_have_different_shapes()
    {
        // Twenty splashes give each of the three shapes room to turn up. They are told apart by
        // the key of their current animation.
        for (var i = 0; i < 20; i++)
            Game.SpawnScreenSplatter(Vector3.Zero, Game.Def.screenSplatterSettings, 0, 0);
        Assert.Equal(3, Game.currentGenEffects.Select(splash => splash.Animator.CurrentAnimationKey).Distinct().Count());
    }

    [Fact]
    public void Every_sprite_effect_has_frames_and_an_existing_palette_row()
    {
        foreach (var type in Enum.GetValues<GenEffectType>().Where(type => type is not (GenEffectType.None or GenEffectType.Count)))
        {
            var def = Game.Def.genericEffectDefs.GetDef(type);
            // A missing definition or clip turns the length into null, which is not greater than
            // 0, so the check fails with the name of the type.
            Assert.True(def?.idleClip?.FrameLength > 0, $"{type} shows nothing");
            // Without a palette one row is assumed, so a variation above 0 is then an error.
            Assert.True(def!.paletteVariation < (def.palette?.Rows ?? 1), $"{type} has no palette row {def.paletteVariation}");
            // The objects of a minigame's stage disappear together, behind its curtain.
            var isStaged = Resources.PathOf(def.idleClip!)!.StartsWith("Animations/minigames/", StringComparison.Ordinal);
            // An effect drawn with a sort offset needs a way to leave: disposing itself, fading
            // out or an end clip. Without such an offset, or on a minigame's stage, it may simply
            // vanish.
            Assert.True(
                def.autoDisposeWhenFinished || def.fadesOut || def.endClip is not null || def.sortOrderOffset == 0 || isStaged,
                $"{type} can't end softly"
            );
        }
        Assert.Equal(11, Game.Def.genericEffectDefs.GetDef(GenEffectType.MeleeHitEffect)!.palette!.Rows);
        Assert.Empty(complaints);
    }
}
