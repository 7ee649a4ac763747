/*
 * Checks how sections are joined, exchanged and removed as the hero runs, and how waves and
 * progress depend on the distance. The constructor draws the four sections of Plain, and the short
 * tests enter that road with the two waves; a test that needs another drawing or text changes it
 * before EnterOwn. The long run uses the game's own areas instead. Tests move on by stepping, or
 * set the distance directly and step so that the map takes it in.
 */
using Emberway.Engine;

namespace Emberway.Tests.World;

public sealed class RoadTests : WorldTest
{
    /// <summary>
    /// Tests change this text with Replace and IndexOf, so its words and its indentation of four
    /// spaces must stay as those calls expect: a Replace without a match changes nothing and gives
    /// no error.
    /// </summary>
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

    /// <summary>
    /// Reduces a path to the name used in Plain: "test/a#1" gives "a". No node gives an empty
    /// string, so callers need no null check.
    /// </summary>
    static string NameOf(MapNodeDef? node) => node is null ? "" : Path.GetFileName(node.mapSectionPath).Split('#')[0];

    static float Distance => Game.currentStats!.distance;

    public static TheoryData<int> Areas => [1, 2, 3, 4, 5, 6, 10, 8, 9];

    /// <summary>The distance of a twenty-minute run, in longer steps to save time.</summary>
    [Theory]
    [MemberData(nameof(Areas))]
    public void The_road_has_no_gaps_repetitions_or_leftovers_in_a_run_of_twenty_minutes(int area)
    {
        const float way = 20 * 60 * 2.5f;
        Array.ForEach(Enum.GetValues<CutSceneId>(), Game.localDataInstance.SetCutSceneSeen);
        Enter(area);
        // Ends the waves, so that no last wave brings in the final section before the whole
        // distance is covered.
        Map.monsterSpawning!.Finish();
        MapSection? last = null;
        var inWorld = new List<int>();
        var kinds = new HashSet<int>();
        while (Distance < way)
        {
            Steps(1, 30);
            Assert.True(Map.currentSection!.Min.Y <= CameraController.Min.Y + 0.001f, "the road begins above the lower edge");
            Assert.True(Map.nextSection!.Max.Y >= CameraController.Max.Y, "the road ends below the upper edge");
            Assert.Equal(Map.currentSection.Max.Y, Map.nextSection.Min.Y, 0.001f);
            if (last == Map.currentSection)
                continue;
            // Reached once per section: the checks above are made after each step, the records
            // below only when another section has become current.
            last = Map.currentSection;
            kinds.Add(Map.currentMapNode!.id);
            inWorld.Add(Scene.Roots.Sum(root => root.GetAllInChildren<Transform>(true).Count()));
            Assert.NotEqual(Map.currentMapNode.id, Map.nextMapNode!.id);
        }
        // The run must have shown the loop's sections and the start with whatever has to follow
        // it, and nothing else.
        Assert.Equal(Map.currentEnvironment!.loop.Select(section => section.def!.id).Union(From(Map.currentEnvironment.start!)).Order(), kinds.Order());
        // Compares the last 30 counts with those of the sections from 20 to 49, and allows a fifth
        // more. The ranges need at least 50 sections.
        Assert.True(inWorld[^30..].Average() < inWorld[20..50].Average() * 1.2, $"more and more things stay behind: {string.Join(' ', inWorld)}");
        Assert.Empty(complaints);
    }

    /// <summary>The ids of the section and of those that always follow it.</summary>
    static IEnumerable<int> From(MapNodeDef node) => [node.id, .. node.nextLinks is [var link] ? From(Map.CurrentMap!.GetMapNode(link.toNodeId)!) : []];

    [Fact]
    public void A_tree_at_the_end_of_a_section_stays_until_it_has_left_the_screen()
    {
        Draw("test/first", 32, "", "T.,,,,,,,,,,..");
        EnterOwn(Plain, waves);
        var first = Map.currentSection;
        while (Map.currentSection == first)
            Steps(1, 6);
        var trees = Map.currentSection!.Object.GetAllInChildren<SpriteRenderer>().Where(piece => piece.SortingLayer == SortingLayer.Default).ToList();
        Assert.NotEmpty(trees);
        // The first section is gone, yet its trees are found under the current one: their position
        // is below its lower edge, while their tops still reach above it.
        Assert.All(trees, tree => Assert.True(tree.Transform.Position.Y < Map.currentSection.Min.Y && tree.Bounds.Max.Y > Map.currentSection.Min.Y));
    }

    [Fact]
    public void The_last_wave_is_followed_by_the_last_section()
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

    /// <summary>A section that is almost on the screen must not be removed.</summary>
    [Fact]
    public void The_last_section_does_not_replace_one_that_is_almost_on_the_screen()
    {
        // Sections are 16 high, so counted from the start the third one ends at 48. The last wave
        // at 46 thus comes just before a boundary, when the next section is already too near to be
        // exchanged.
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

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_run_is_paused_only_while_the_camera_moves_to_the_next_section(bool runEnds)
    {
        EnterOwn(Plain, waves);
        (Map.currentInTransition, Map.camTransitionPhase1) = (CameraTransition.WalkOffPanUp, true);
        // Stops 0.2 short of the edge, so that the two steps below cross it and start the camera's
        // move.
        Run(Game.player.PlayerDistanceLeftOnSection() - 0.2f);
        Steps(2);
        Assert.Equal((GameState.Paused, Map.currentSection), (Game.state, Game.player.onSection));
        if (runEnds)
            Game.SceneCleanup();
        else
            Steps(60);
        Assert.Empty(Game.PausedBy);
        Assert.Equal(GameState.Playing, Game.state);
        CameraController.RefreshBounds();
        // Hero and camera have both gone on: the lower edge of the view now lies on the lower edge
        // of the next section.
        if (!runEnds)
            Assert.Equal((Map.nextSection, Map.nextSection!.Min.Y), (Game.player.onSection, CameraController.Min.Y));
    }

    [Fact]
    public void No_wave_starts_while_the_game_is_paused()
    {
        EnterOwn(Plain, waves);
        var begun = 0;
        Map.monsterSpawning!.OnEnterNewWave += (_, _) => begun++;
        Game.state = GameState.Paused;
        // 40 lies between the waves at 30 and 54, so only the first one is due.
        Game.currentStats!.distance = 40;
        Steps(10);
        Assert.Equal(0, begun);
        Game.state = GameState.Playing;
        Steps(1);
        Assert.Equal(1, begun);
    }

    [Fact]
    public void Run_progress_counts_up_to_the_last_wave()
    {
        EnterOwn(Plain, waves);
        Game.currentStats!.distance = 13.5f;
        Steps(1);
        // 13.5 of the 54 up to the last wave is a quarter.
        Assert.Equal(0.25f, Map.progress, 0.001f);
        Game.currentStats.distance = 55;
        Steps(1);
        Game.currentStats.distance = 59;
        Steps(1);
        // The step at 55 fixes the end of the last wave, and 59 is 4 past it. Progress doesn't go
        // beyond 1.
        Assert.Equal((1, 55, 4), (Map.progress, Map.finalWaveEndDistance, Map.totalDistancePastEstimate));

        Map.Cleanup();
        // Cut before the first "wave", the text gives a road without waves, whose progress must
        // stay 0 at any distance.
        EnterOwn(Plain[..Plain.IndexOf("wave", StringComparison.Ordinal)], waves);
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
    public void A_fork_leads_to_the_section_of_the_chosen_path()
    {
        Draw(
            "test/fork",
            32,
            """
            path Left
                lane 3.5 0, 2 16
            path Straight
                lane 3.5 0, 3.5 16
            node
                link Straight 101 Straight
                link Left 102 Left
            """
        );
        EnterOwn(Plain.Replace("start first", "start fork"), waves);
        var before = Map.nextSection;
        // The fork has no link for Right, so the call must refuse and leave the next section
        // alone.
        Assert.False(Map.SwapInNodeSectionOfType(MapPathType.Right));
        Assert.Same(before, Map.nextSection);
        Assert.True(Map.currentSection!.TrySwitchPathByType(MapPathType.Left));
        Assert.True(Map.SwapInNodeSectionOfType(MapPathType.Left));
        Assert.NotSame(before, Map.nextSection);
        // The left path ends 2 from the section's left edge and not 3.5, so the next section has
        // to be shifted sideways for its centre lane to join on.
        Assert.Equal(2 + Map.currentSection.Min.X, Map.nextSection!.GetEntryPointWorldPos(LanePosition.CenterLane).X, 0.001f);
    }
}
