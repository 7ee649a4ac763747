using System.Numerics;

namespace Emberway.Tests.World;

public sealed class NodeComponentTests : WorldTest
{
    MapNodeDef Enter(string things, int rows = 32)
    {
        Draw("test/only", rows, "things\n" + things);
        EnterOwn(
            """
            area 1
                folder test
                start only
                end only
            zone 1
                area 1
            """
        );
        return Map.currentSection!.currentNode!;
    }

    [Fact]
    public void Road_components_activate_near_the_screen_and_after_their_delay()
    {
        var node = Enter("    Breakable Crate at 3.5 3\n        activationDelay 0.5\n    Breakable Crate at 3.5 15\n");
        Steps(20);
        Assert.Equal([NodeComponent.State.NotActive, NodeComponent.State.NotActive], node.breakables.Select(crate => crate.state));
        Steps(20);
        Assert.Equal([NodeComponent.State.Active, NodeComponent.State.NotActive], node.breakables.Select(crate => crate.state));
        while (node.breakables[1].state == NodeComponent.State.NotActive)
            Steps(1, 6);
        Assert.True(node.breakables[1].WorldPos.Y - 3 < CameraController.Max.Y);
        Assert.True(node.breakables[1].WorldPos.Y > CameraController.Max.Y);
    }

    /// <summary>Components of a section refer to one another by the small ids in the section's drawing.</summary>
    [Fact]
    public void A_road_component_waits_for_the_one_in_its_condition()
    {
        var node = Enter(
            """
                Breakable Crate at 3.5 4
                    id 1
                Pickup Gem at 3.5 5
                    if BreakableBrokeId 1
                Pickup Coin at 3.5 5
                    if CmpOfIdSpawned 1
                    if RandomChance < 100
            """
        );
        Steps(2);
        Assert.Equal([NodeComponent.State.NotActive, NodeComponent.State.Active], node.pickups.Select(pickup => pickup.state));
        Game.currentBreakables[0].TakeDamage(99);
        Steps(1);
        Assert.Equal(NodeComponent.State.Active, node.pickups[0].state);
    }

    [Fact]
    public void A_road_event_triggers_near_the_hero_and_a_one_shot_event_only_once_per_player()
    {
        var node = Enter(
            """
                Event at 3.5 10
                    id 7
                    radius 2
                    oneShot true
                    spawnables
                        lootItems
                            type goldDroplet
                            weight 1
            """
        );
        Steps(5);
        Assert.Equal((0, 0), (Game.currentDroplets.Count, Game.localDataInstance.seenNodeEventIds.Count));
        Run(7);
        Steps(5);
        Assert.Equal((1, 100_007), (Game.currentDroplets.Count, Assert.Single(Game.localDataInstance.seenNodeEventIds)));
        node.Reset(Map.currentSection!);
        Steps(5);
        Assert.Single(Game.currentDroplets);
    }

    [Fact]
    public void A_player_control_on_the_road_acts_once()
    {
        Enter(
            """
                PlayerControl at 3.5 8
                    radius 1.5
                    controlTypes InputDisabled, GoFishing, LaneSwappingDisabled
            """
        );
        var begun = 0;
        var goFishing = PlayerControlNC.Takeovers[PlayerControlNC.PlayerControlType.GoFishing];
        PlayerControlNC.Takeovers[PlayerControlNC.PlayerControlType.GoFishing] = new(false, _ => begun++);
        try
        {
            Steps(3);
            Assert.True(Game.playerCanUseInput);
            Run(5);
            Steps(3);
            Assert.Equal((false, true, 1), (Game.playerCanUseInput, Game.player.laneSwappingDisabled, begun));
        }
        finally
        {
            PlayerControlNC.Takeovers[PlayerControlNC.PlayerControlType.GoFishing] = goFishing;
            Game.playerCanUseInput = true;
        }
    }

    [Fact]
    public void Props_decorate_the_road_until_it_has_passed()
    {
        var type = Game.Def.genericEffectDefs.data.First(def => def.idleClip is { loop: true }).type;
        Enter($"    Prop {type} at 3.5 4\n        flipOnX true\n");
        Steps(2);
        var prop = Assert.Single(Game.GetCurrentPropsOfType(type));
        Assert.True(prop.flipOnX);
        CameraController.camTransform!.Position += new Vector3(0, 14, 0);
        CameraController.RefreshBounds();
        Steps(2);
        Assert.Empty(Game.currentProps);
    }
}
