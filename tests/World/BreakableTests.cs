/*
 * Tests crates and similar objects from the first hit to removal: damage pictures, loot, input,
 * contact and the effects of breaking on other components. Each test installs its own definitions
 * in the global game data and then lets the game create the object from a component that names the
 * type. Damage comes either straight from a call or through a swing or tap followed by steps.
 * State is then read from the breakable, its component, the map or the game's list of current
 * breakables.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

public sealed class BreakableTests : ThingTest
{
    /// <summary>
    /// Borrows three real sprites from the first scenery definition that has at least three, and
    /// throws if there is none.
    /// </summary>
    static Sprite[] Stages => LevelFiles.Legend.Scenery.First(def => def.Sprites.Length > 2).Sprites[..3];

    /// <summary>
    /// Health is left unset, and a breakable made from this breaks at one point of damage, which
    /// the tests with linked components rely on.
    /// </summary>
    static BreakableDef Def =>
        new()
        {
            type = BreakableType.Crate,
            lifeCycle = Stages,
            colliderRadius = 0.5f,
        };

    /// <summary>
    /// Replaces the whole list of definitions, so a second call drops the definition of the first.
    /// A component passed in must carry the type of the definition, because creation starts from
    /// the component.
    /// </summary>
    static Breakable Make(BreakableDef def, BreakableNC? component = null, Vector2 place = default)
    {
        Game.Def.breakableDefs.data = [def];
        return Game.CreateBreakable(component ?? new BreakableNC { breakableType = def.type }, place);
    }

    /// <summary>
    /// Reads the stage back from the sprite on display; a sprite that is not one of the stages
    /// gives -1.
    /// </summary>
    static int StageOf(Breakable thing) => Array.IndexOf(Stages, thing.Object.Find("Renderer")!.Get<SpriteRenderer>()!.Sprite);

    [Fact]
    public void A_breakable_shows_its_damage_and_drops_its_loot_once()
    {
        var def = Def;
        (def.health, def.spawnables) = (
            4,
            new Spawnables
            {
                lootItems =
                [
                    new LootItemChance
                    {
                        type = LootItemTypes.goldDroplet,
                        count = 2,
                        weight = 1,
                    },
                ],
            }
        );
        // Kept in a local because the broken flag is checked on the component, not just on the
        // object in the world.
        var component = new BreakableNC { breakableType = BreakableType.Crate };
        var crate = Make(def, component);
        var seen = new List<int> { StageOf(crate) };
        for (var i = 0; i < 4; i++)
        {
            crate.TakeDamage(1);
            seen.Add(StageOf(crate));
        }
        // Health of 4, 3, 2, 1 and 0 shows stages 0, 0, 1, 2 and 2, so the last picture appears
        // before the final hit and stays.
        Assert.Equal([0, 0, 1, 2, 2], seen);
        Assert.Equal(2, Dropped.Length);
        Assert.Equal((Breakable.State.Dying, true), (crate.state, component.broken));
        // Hitting a dying crate again must not drop its two pieces of loot a second time.
        crate.TakeDamage(1);
        Seconds(1);
        Assert.Equal(2, Dropped.Length);
        Assert.Single(Game.currentBreakables);
        // The remains stay listed while they are in view. Moving the camera up by 12 leaves them
        // behind, and the bounds are refreshed by hand before the steps that remove them.
        CameraController.camTransform!.Position += new Vector3(0, 12, 0);
        CameraController.RefreshBounds();
        Steps(2);
        Assert.Empty(Game.currentBreakables);
    }

    [Fact]
    public void The_first_swing_of_a_new_run_hits_a_breakable()
    {
        var def = Def;
        (def.health, def.slashable) = (1, true);
        for (var run = 0; run < 2; run++)
        {
            // Starting from zero in both rounds gives the second crate's swing the same number as
            // the first one's, so a number remembered from the earlier run must not make the hit
            // count as a repeat.
            Game.player.weaponSwingId = 0;
            var crate = Make(def);
            Swing();
            Steps(1);
            Assert.Equal(Breakable.State.Dying, crate.state);
            Game.MiniCleanup();
        }
    }

    [Fact]
    public void A_breakable_reacts_to_taps_swings_and_contact()
    {
        var def = Def;
        (def.health, def.clickable, def.slashable) = (5, true, true);
        var met = 0;
        var crate = Make(def);
        Game.player.OnCollisionBreakable += _ => met++;
        Swing();
        // The swing spans several steps but takes one point of health, from 5 to 4.
        Steps(3);
        Assert.Equal(4, crate.curHeath);
        // Lands 0.3 from the centre, inside the collider radius of 0.5.
        Tap(new(0.3f, 0));
        Input.BeginStep();
        Steps(1);
        Assert.Equal(3, crate.curHeath);
        // Begins a new input step without another tap; health staying at 3 shows that one tap is
        // one hit.
        Input.BeginStep();
        Steps(3);
        Assert.Equal((3, 0), (crate.curHeath, met));
        // Puts the hero on top of the crate. Three steps of contact raise the event once, not once
        // per step.
        Game.player.Transform.Position = Vector3.Zero;
        Steps(3);
        Assert.Equal(1, met);
    }

    [Fact]
    public void An_instant_kill_breaks_a_breakable_with_its_animations()
    {
        var (plain, clipped) = (Def, Def);
        (plain.health, clipped.health) = (9, 9);
        (clipped.type, clipped.idleClip, clipped.damageClip, clipped.deathClip) = (BreakableType.Barrel, Clip("whole"), Clip("hurt"), Clip("broken"));
        // Both definitions are needed at the same time, so the list is set here instead of through
        // the helper, which would keep just one.
        Game.Def.breakableDefs.data = [plain, clipped];
        var crate = Game.CreateBreakable(new BreakableNC { breakableType = BreakableType.Crate }, Here);
        // Without animation clips the crate is dying as soon as the call returns.
        crate.InstaKill();
        Assert.Equal(Breakable.State.Dying, crate.state);

        var barrel = Game.CreateBreakable(new BreakableNC { breakableType = BreakableType.Barrel }, Here);
        barrel.InstaKill();
        // With a damage clip the barrel plays that first and still counts as alive; the death clip
        // and the dying state follow when it has ended.
        Assert.Equal((Breakable.State.Alive, "takeDamage"), (barrel.state, Shown(barrel)));
        Seconds(0.15f);
        Assert.Equal((Breakable.State.Dying, "death"), (barrel.state, Shown(barrel)));
    }

    [Fact]
    public void Breaking_a_barricade_removes_its_invisible_blocker()
    {
        var barrier = new ObstacleNC
        {
            globalId = 8,
            obstacleType = ObstacleType.InvisibleBlocker,
            state = NodeComponent.State.Active,
        };
        // The barricade names its blocker by id, so the blocker has to be in the map's lookup
        // before the break.
        Map.CurrentMap!.compIdLookup![8] = barrier;
        var barricade = Make(Def, new BreakableNC { breakableType = BreakableType.Crate, onBreakCmpsToDisable = [8] }, new Vector2(0, 5));
        Game.CreateObstacle(barrier, Here);
        Seconds(0.1f);
        // The modifier is 1 where the blocker stands and falls to 0 once the barricade is broken.
        Assert.Equal(1, Game.ObstacleSpeedModifier(Here));
        barricade.TakeDamage(1);
        Seconds(0.1f);
        Assert.Equal(0, Game.ObstacleSpeedModifier(Here));
    }

    [Fact]
    public void Breaking_a_breakable_disables_linked_components_and_counts_for_secrets()
    {
        var barrier = new BreakableNC { globalId = 8, state = NodeComponent.State.Active };
        var component = new BreakableNC
        {
            breakableType = BreakableType.Crate,
            onBreakCmpsToDisable = [8],
            secretType = SessionSecretType.SavedAnimal,
        };
        Map.CurrentMap!.compIdLookup![8] = barrier;
        // Two are required, so the one break below leaves the secret incomplete.
        Game.Def.sessionSecretDefs.sessionSecrets = [new SessionSecret { type = SessionSecretType.SavedAnimal, requiredAmount = 2 }];
        Game.Def.sessionSecretDefs.Init();
        Make(Def, component).TakeDamage(1);
        Assert.Equal(NodeComponent.State.Dead, barrier.state);
        Assert.Equal(1, SessionSecretDefs.GetProgress(SessionSecretType.SavedAnimal));
        Assert.False(SessionSecretDefs.IsComplete(SessionSecretType.SavedAnimal));
        // Adding 5 to a progress of 1 stops at the required 2.
        SessionSecretDefs.IncrementType(SessionSecretType.SavedAnimal, Game.player.Transform, Vector2.Zero, 5);
        Assert.Equal((2, true), (SessionSecretDefs.GetProgress(SessionSecretType.SavedAnimal), SessionSecretDefs.IsComplete(SessionSecretType.SavedAnimal)));
        // A type that is not among the session's secrets reports -1 rather than 0.
        Assert.Equal(-1, SessionSecretDefs.GetProgress(SessionSecretType.ShroudedLights));
    }
}
