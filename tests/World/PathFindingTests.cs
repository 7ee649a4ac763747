/*
 * Checks path finding on a road built from one drawing, 14 cells wide and 32 high, that serves as
 * start, loop and end. The constructor draws it, enters it and turns threading off, so that Ask
 * has its answer in found and path before it returns. The tests then ask for ways between cells
 * given by column and row, block some of them and look at the two fields. Requests answered in
 * later steps or on threads, and a follower that walks a path, are checked as well.
 */
using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

public sealed class PathFindingTests : WorldTest
{
    readonly SceneObject walker = new("Walker");
    Vector3[] path = [];
    /// <summary>
    /// Null until the callback has run, so a request left unanswered fails Assert.True as well as
    /// Assert.False.
    /// </summary>
    bool? found;

    public PathFindingTests()
    {
        Draw("test/only", 32, "", ".,,,,,,,,,,,,.");
        EnterOwn(
            """
            area 1
                folder test
                start only
                loop only
                end only
            zone 1
                area 1
            """
        );
        Game.Def.astarSettings.multiThreaded = false;
    }

    /// <summary>
    /// Gives the centre of a node, hence the halves: column 3 lies 3.5 node widths to the right of
    /// the grid's lower left corner.
    /// </summary>
    static Vector3 Cell(int x, int y) => MasterGrid.bottomLeft + new Vector3(x + 0.5f, y + 0.5f, 0) * MasterGrid.AStarNodeDiameter;

    void Ask(Vector3 from, Vector3 to)
    {
        found = null;
        AStar.RequestPath(from, to, walker, (way, success) => (path, found) = (way, success));
    }

    static void Block(int x, int y) => MasterGrid.grid[x, y].walkable = false;

    [Fact]
    public void The_path_finding_grid_covers_both_sections()
    {
        Assert.Equal((14, 64), (MasterGrid.finalGridWidth, MasterGrid.finalGridHeight));
        Ask(Cell(3, 2), Cell(3, 60));
        Assert.True(found);
        Assert.Equal(Cell(3, 60), path[^1]);
    }

    [Fact]
    public void Long_paths_are_reduced_to_their_turns()
    {
        Ask(Cell(2, 5), Cell(7, 5));
        Assert.Equal([Cell(3, 5), Cell(4, 5), Cell(5, 5), Cell(6, 5), Cell(7, 5)], path);
        Ask(Cell(2, 5), Cell(8, 5));
        // The five steps above come back whole, but six are cut to the first, the last but one and
        // the last.
        Assert.Equal([Cell(3, 5), Cell(7, 5), Cell(8, 5)], path);
        // Three columns and one row apart: one diagonal step at 14 and two straight ones at 10
        // make 34.
        Assert.Equal(34, AStar.GetDistance(MasterGrid.grid[2, 5], MasterGrid.grid[5, 6]));
    }

    [Fact]
    public void Paths_avoid_blocked_cells()
    {
        // Column 13 stays open, so the only way past row 10 leads through it.
        for (var x = 0; x < 13; x++)
            Block(x, 10);
        Ask(Cell(2, 8), Cell(2, 12));
        Assert.True(found);
        Assert.Contains(path, place => place.X >= Cell(13, 0).X - 0.01f);
        Block(2, 12);
        Ask(Cell(2, 8), Cell(2, 12));
        Assert.False(found);
        Assert.Empty(path);
        // An actor that stands in a blocked cell can still find a way out.
        Ask(Cell(2, 12), Cell(2, 14));
        Assert.True(found);
        // Closes the last gap, so that row 10 now divides the grid.
        Block(13, 10);
        Ask(Cell(2, 8), Cell(2, 14));
        Assert.False(found);
        Ask(Cell(4, 4), Cell(4, 4));
        Assert.True(found);
        Assert.Empty(path);
    }

    /// <summary>Objects on the upper section still block their cells after the grid has moved up, and free them when they are removed.</summary>
    [Fact]
    public void Breakables_still_block_their_cells_after_the_grid_has_moved()
    {
        Game.Def.breakableDefs.data =
        [
            new()
            {
                type = BreakableType.Crate,
                unWalkable = true,
                makeAstarUnwalkable = true,
                unWalkableSize = new(0.9f, 0.9f),
                lifeCycle = [LevelFiles.Legend.Scenery.First().Sprites[0]],
            },
        ];
        var place = Cell(6, 40) + new Vector3(0.25f, 0.25f, 0);
        var crate = Game.CreateBreakable(new BreakableNC { breakableType = BreakableType.Crate }, place.Vec2());
        bool Free() => MasterGrid.NodeFromWorldPoint(place)!.walkable;
        Assert.False(Free());
        var grid = MasterGrid.grid;
        // A new grid object shows that the grid has moved. Free looks up its node anew at each
        // call and so reads the new one.
        while (MasterGrid.grid == grid)
            Steps(1, 12);
        Assert.False(Free());
        crate.TakeDamage(1);
        Assert.True(Free());
    }

    [Fact]
    public void Path_requests_are_answered_one_per_step()
    {
        var answers = new List<string>();
        AStar.RequestPath(Cell(1, 1), Cell(1, 3), walker, (_, _) =>
        {
            // Asked inside the callback and before "first" is added: an immediate answer would put
            // "second" in front.
            AStar.RequestPath(Cell(1, 1), Cell(1, 3), walker, (_, _) => answers.Add("second"));
            answers.Add("first");
        });
        Assert.Equal(["first"], answers);
        Steps(2);
        Assert.Equal(["first", "second"], answers);

        Game.Def.astarSettings.multiThreaded = true;
        AStar.RequestPath(new PathRequest(Cell(1, 1), Cell(1, 3), walker, (_, _) => answers.Add("late")));
        AStar.RequestPath(new PathRequest(Cell(1, 1), Cell(1, 3), new SceneObject("Gone"), (_, _) => answers.Add("never")));
        Scene.Find("Gone")!.Destroy();
        Scene.Sweep();
        // Both searches are still counted, though one requester is gone. The next step clears both
        // and delivers only "late".
        Assert.Equal(2, AStar.currentThreadCount);
        Steps(1);
        Assert.Equal((0, "late", 3), (AStar.currentThreadCount, answers[^1], answers.Count));
    }

    [Fact]
    public void A_path_follower_continues_into_the_next_section()
    {
        Run(12);
        var follower = new PathFollower();
        follower.Init(Game.player, 6, 6, 4);
        Assert.True(follower.pathWayPoints[^1].Y > Map.currentSection!.Max.Y);
        for (var i = 0; i < 120; i++)
            follower.Tick(Clock.StepLength);
        Assert.Equal(follower.pathWayPoints[0].Y + 8, follower.currentPosition.Y, 0.1f);
    }
}
