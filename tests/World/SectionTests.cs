/*
 * Checks single sections: their lanes, paths, tiles, roof and components, and the messages of the
 * reader for invalid text. Place draws a section from extra text and a row of letters, enters a
 * road made of it and returns the current section, which the tests then ask about places. Drawn
 * places count from the section's lower left corner, so section.Min is added to get a world
 * position and subtracted to get back.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

public sealed class SectionTests : WorldTest
{
    const string Map1 = """
        area 1
            folder test
            start only
            end only
        zone 1
            area 1
        """;

    /// <summary>
    /// Draws before it enters, since the road names the drawing. The plain row has 14 cells of 0.5,
    /// so the section is 7 wide with its middle at 3.5.
    /// </summary>
    MapSection Place(string more, string row = "..,,,,,,,,,,..")
    {
        Draw("test/only", 32, more, row);
        EnterOwn(Map1);
        return Map.currentSection!;
    }

    [Fact]
    public void All_lanes_have_the_same_height_at_a_distance_and_changing_lanes_blends_them()
    {
        var section = Place("lane 3.5 0, 5 8, 3.5 16\n");
        Vector3 At(LanePosition from, LanePosition to, float distance, float change)
        {
            Map.PlayerPathPosition(section, from, to, distance, change, out var place, out _);
            return place - section.Min;
        }
        var middle = At(LanePosition.CenterLane, LanePosition.CenterLane, 6, 0);
        var (left, right) = (At(LanePosition.LeftLane, LanePosition.LeftLane, 6, 0), At(LanePosition.RightLane, LanePosition.RightLane, 6, 0));
        Assert.Equal((middle.Y, middle.Y), (left.Y, right.Y));
        Assert.True(left.X < middle.X && middle.X < right.X);
        // A change of 0 stays on the first lane; 0.5 must give the mean of both.
        Assert.Equal((left.X + middle.X) / 2, At(LanePosition.LeftLane, LanePosition.CenterLane, 6, 0.5f).X, 0.001f);

        // The lane goes from 3.5 to 5 and back, each time over 8 units of height: at least 2 ×
        // √(1.5² + 8²), about 16.28.
        Assert.True(section.totalDistance > 16, "a bend is longer than the section is high");
        Map.PlayerPathPosition(section, LanePosition.CenterLane, LanePosition.CenterLane, section.totalDistance, 0, out var end, out var progress);
        Assert.Equal((1, section.Max.Y), (progress, end.Y));
        // The opposite calculation: the place reached at distance 6 must give 6 again. Since
        // middle is relative to the section, Min is added first.
        var back = section.DistOnPathFromWorldPos(middle + section.Min, LanePosition.CenterLane);
        Assert.Equal(6, back, 0.05f);
    }

    [Fact]
    public void A_section_uses_its_last_path_of_a_type_and_its_first_for_a_missing_type()
    {
        var section = Place(
            """
            path Straight
                lane 3.5 0, 3.5 16
            path Right
                lane 3.5 0, 5 16
            path Right
                lane 3.5 0, 6 16
            """
        );
        section.SetCurrentPath(MapPathType.Right);
        // Index 2, whose lane ends at 6, is chosen over index 1 of the same type, which ends at 5.
        Assert.Equal((2, 6), (section.currentPathIndex, section.GetExitPointWorldPos(LanePosition.CenterLane).X - section.Min.X));
        section.SetCurrentPath(MapPathType.Left);
        Assert.Equal(MapPathType.Straight, section.currentPath!.type);
        Assert.Equal([MapPathType.Straight, MapPathType.Right, MapPathType.Right], section.totalPathTypes);
    }

    [Fact]
    public void Tiles_decide_speed_and_footsteps_of_the_hero()
    {
        var section = Place("", "~~,,,,,,,,,,..");
        Tile? Under(float x)
        {
            section.GetTilesFromWorldPos(section.Min + new Vector3(x, 5.2f, 0), out var ground, out _, out _, out _);
            return ground;
        }
        // 0.3 lies in the first cell of the row, which is water; the -3 used below lies to the
        // left of the section.
        Assert.Equal(Game.Def.WaterSpeedModifier, MapSection.GetSpeedModifierFromTile(Under(0.3f)));
        MapSection.SetCurrentFootEffectFromTile(Under(0.3f), Game.player);
        Assert.Equal(FootStepType.Liquid, Game.player.footStepType);
        MapSection.SetCurrentFootEffectFromTile(Under(-3), Game.player);
        Assert.Equal(FootStepType.Dust, Game.player.footStepType);

        // With both labels on one tile, the stair's modifier wins over the water's.
        Assert.Equal(Game.Def.StairSpeedModifier, MapSection.GetSpeedModifierFromTile(new Tile("both", ["water", "stair"])));
        // The type was Dust just before, so Liquid can only come from this tile.
        MapSection.SetCurrentFootEffectFromTile(new Tile("both", ["liquid 2", "other 5"]), Game.player);
        Assert.Equal(FootStepType.Liquid, Game.player.footStepType);
    }

    [Fact]
    public void The_roof_of_a_section_fades_out_and_in()
    {
        var section = Place("key\n    ^ , leaf_roof\n", "..,,,,,^,,,,..");
        // The roof's letter is the eighth of the row, and that cell begins at 7 × 0.5 = 3.5.
        section.GetTilesFromWorldPos(section.Min + new Vector3(3.5f, 8, 0), out _, out _, out var roof, out _);
        Assert.NotNull(roof);
        section.FadeCeiling(false);
        // The cast drops any fraction of a step, so two more steps make sure that the fade has
        // ended.
        Steps((int)(Game.Def.ceilingFadeTime / Clock.StepLength) + 2);
        Assert.Equal(section.ceilingFadeAlpha, section.ceilingTileMap!.Color.A, 0.001f);
        section.FadeCeiling(true);
        Steps((int)(Game.Def.ceilingFadeTime / Clock.StepLength) + 2);
        Assert.Equal(1, section.ceilingTileMap.Color.A);
    }

    /// <summary>The same node can be on the road twice: things that are broken on the lower section are whole on the upper one.</summary>
    [Fact]
    public void Each_placed_section_has_its_own_components()
    {
        Draw("test/only", 32, "things\n    Breakable Crate at 3.5 4\n        id 5\n");
        EnterOwn(Map1.Replace("start only", "start only\n    loop only"));
        var (lower, upper) = (Map.currentSection!.currentNode!, Map.nextSection!.currentNode!);
        Steps(1);
        lower.breakables[0].state = NodeComponent.State.Dead;
        Assert.Equal(NodeComponent.State.NotActive, upper.breakables[0].state);
        // Both sections come from the same drawing, so the search must give the lower section's
        // own breakable and not its twin above.
        Assert.Same(lower.breakables[0], lower.breakables[0].FindOther(lower.breakables[0].globalId));
    }

    [Fact]
    public void An_invalid_section_file_is_reported_with_its_line()
    {
        void Refuse(string text, int line, string about)
        {
            var fault = Assert.Throws<ContentException>(() => SectionReader.Read("x", "x.txt", text, LevelFiles.Legend, 0));
            // The message must name the file and the line, counted from 1, as well as the cause.
            Assert.Contains($"x.txt, line {line}:", fault.Message);
            Assert.Contains(about, fault.Message);
        }
        Refuse("map\n    ..\n    ...\n", 3, "letters");
        Refuse("map\n    .%\n", 2, "%");
        Refuse("map\n    ..\nthings\n    Breakable Cart at 1 1\n", 4, "Cart");
        Refuse("map\n    ..\nthings\n    Pickup Coin at 1 1\n        weight 3\n", 5, "weight");
        Refuse("map\n    ..\nthings\n    Pickup Coin at 1 1\n        if PlayerLevel ~ 3\n", 5, "~");
    }
}
