using Emberway.Engine;

namespace Emberway.Tests.World;

public sealed class RoadTests : WorldTest
{
    const string Plain = """
        area 1
            folder test
            start first
            loop a
            loop b
            end last
        zone 1
            area 1
                wave 1 at 30
                wave 2 at 54
        """;

    static readonly Wave[] waves = [new() { id = 1 }, new() { id = 2, waveType = WaveType.END_OF_LEVEL }];

    public RoadTests()
    {
        foreach (var name in (string[])["first", "a", "b", "last"])
            Draw("test/" + name, 32);
    }

    static string NameOf(MapNodeDef? node) => node is null ? "" : Path.GetFileName(node.mapSectionPath).Split('#')[0];

    static float Distance => Game.currentStats!.distance;

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(8)]
    public void A_run_of_many_minutes_shows_no_gap_and_no_section_twice_in_a_row(int area)
    {
        Enter(area);
        Map.monsterSpawning!.Finish();
        var seen = new List<MapSection>();
        var inWorld = new List<int>();
        while (Distance < 900)
        {
            Steps(1, 12);
            Assert.True(Map.currentSection!.Min.Y <= CameraController.Min.Y + 0.001f, "the road begins above the lower edge");
            Assert.True(Map.nextSection!.Max.Y >= CameraController.Max.Y, "the road ends below the upper edge");
            Assert.Equal(Map.currentSection.Max.Y, Map.nextSection.Min.Y, 0.001f);
            if (seen.LastOrDefault() == Map.currentSection)
                continue;
            seen.Add(Map.currentSection);
            inWorld.Add(Scene.Roots.Sum(root => root.GetAllInChildren<Transform>(true).Count()));
            Assert.NotEqual(Map.currentMapNode!.id, Map.nextMapNode!.id);
        }
        Assert.True(inWorld[^10..].Max() <= inWorld[5..].Max(), "more and more things stay behind");
        Assert.Empty(complaints);
    }

    [Fact]
    public void The_last_wave_calls_the_last_section()
    {
        EnterOwn(Plain, waves);
        while (Distance < 54)
        {
            Assert.NotEqual("last", NameOf(Map.nextMapNode));
            Steps(1, 12);
        }
        Steps(2);
        Assert.Equal((WaveType.END_OF_LEVEL, "last"), (Map.latestWaveType, NameOf(Map.nextMapNode)));
        Assert.Equal(Map.currentSection!.Max.Y, Map.nextSection!.Min.Y, 0.001f);
    }

    /// <summary>What is nearly on the screen isn't taken away.</summary>
    [Fact]
    public void Close_to_the_next_section_the_last_one_waits_for_the_one_after()
    {
        EnterOwn(Plain.Replace("at 54", "at 46"), waves);
        while (Distance < 46)
            Steps(1, 12);
        Steps(2);
        Assert.NotEqual("last", NameOf(Map.nextMapNode));
        var coming = Map.nextMapNode;
        while (Map.currentMapNode != coming)
            Steps(1, 12);
        Assert.Equal("last", NameOf(Map.nextMapNode));
    }

    [Fact]
    public void Nothing_begins_while_the_game_is_paused()
    {
        EnterOwn(Plain, waves);
        var begun = 0;
        Map.monsterSpawning!.OnEnterNewWave += (_, _) => begun++;
        Game.state = GameState.Paused;
        Game.currentStats!.distance = 40;
        Steps(10);
        Assert.Equal(0, begun);
        Game.state = GameState.Playing;
        Steps(1);
        Assert.Equal(1, begun);
    }

    [Fact]
    public void Progress_counts_to_the_last_wave_and_what_comes_after()
    {
        EnterOwn(Plain, waves);
        Game.currentStats!.distance = 13.5f;
        Steps(1);
        Assert.Equal(0.25f, Map.progress, 0.001f);
        Game.currentStats.distance = 55;
        Steps(1);
        Game.currentStats.distance = 59;
        Steps(1);
        Assert.Equal((1, 55, 4), (Map.progress, Map.finalWaveEndDistance, Map.totalDistancePastEstimate));

        Map.Cleanup();
        EnterOwn(Plain[..Plain.IndexOf("wave")], waves);
        Game.currentStats.distance = 9;
        Steps(1);
        Assert.Equal(0, Map.progress);
    }

    [Fact]
    public void Without_anything_to_follow_the_road_stands_still()
    {
        EnterOwn(Plain.Replace("    loop a\n", "").Replace("    loop b\n", "").Replace("    end last\n", ""), waves);
        var section = Map.currentSection;
        CameraController.camTransform!.Position += new System.Numerics.Vector3(0, 40, 0);
        Steps(3);
        Assert.Same(section, Map.currentSection);
    }

    [Fact]
    public void A_fork_leads_where_its_path_says()
    {
        Draw("test/fork", 32, """
            path Left
                lane 3.5 0, 2 16
            path Straight
                lane 3.5 0, 3.5 16
            node
                link Straight 101 Straight
                link Left 102 Left
            """);
        EnterOwn(Plain.Replace("start first", "start fork"), waves);
        var before = Map.nextSection;
        Assert.False(Map.SwapInNodeSectionOfType(MapPathType.Right));
        Assert.Same(before, Map.nextSection);
        Assert.True(Map.currentSection!.TrySwitchPathByType(MapPathType.Left));
        Assert.True(Map.SwapInNodeSectionOfType(MapPathType.Left));
        Assert.NotSame(before, Map.nextSection);
        Assert.Equal(2 + Map.currentSection.Min.X, Map.nextSection!.GetEntryPointWorldPos(LanePosition.CenterLane).X, 0.001f);
    }
}
