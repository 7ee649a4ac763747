using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>What lies over a run: slots, bars and the signs beside them.</summary>
public sealed partial class UI
{
    private const string Heart = """
        ..###...###..
        .#rrr#.#rrr#.
        #rwwrr#rrrrd#
        #rwrrrrrrrrd#
        #rrrrrrrrrdd#
        #rrrrrrrrrdd#
        .#rrrrrrrdd#.
        ..#rrrrrdd#..
        ...#rrrdd#...
        ....#rdd#....
        .....#d#.....
        ......#......
        """;

    private const string Drop = """
        .....#.....
        ....#l#....
        ....#l#....
        ...#lbb#...
        ..#lbbbb#..
        .#lbbbbbb#.
        .#lwbbbbd#.
        #lwbbbbbbd#
        #lwbbbbbbd#
        #bbbbbbbdd#
        .#bbbbbdd#.
        ..#dddd##..
        ...####....
        """;

    private const string Skull = """
        ..#######..
        .#wwwwwwb#.
        #wwwwwwwwb#
        #w##www##b#
        #w##www##b#
        #wwww#wwwb#
        .#bww#wwb#.
        ..#w#w#b#..
        ..#b#b#b#..
        ...#####...
        """;

    private const string Clock = """
        ..#####..
        .#ggggg#.
        #gww#wwg#
        #gww#wwg#
        #gww##wg#
        #gwwwwwg#
        #gwwwwwg#
        .#ggggg#.
        ..#####..
        """;

    private const string Bag = """
        ..#####..
        .#y#y#y#.
        ..#####..
        .#llbbb#.
        #llbbbbb#
        #lbbyybb#
        #bbbyybd#
        #bbbbbdd#
        .#######.
        """;

    private void Hud()
    {
        Sprite("frame_2", () => Slot(Gold, Navy), new Border(6));
        Sprite("hud_bar", () => Rail(12, 13), new Border(4));
        Sprite("hud_fill_health", () => Fill(Red));
        Sprite("hud_fill_lost", () => Fill(Yellow));
        Sprite("hud_fill_shield", () => Fill(Ice));
        Sprite("hud_tube", () => Rail(11, 12), new Border(4));
        Sprite("hud_fill_power", () => Column(Blue));
        Sprite("hud_fill_power_lost", () => Column(White));
        Sprite("icon_heart_large", () => Sign(Heart, ('r', Red[4]), ('d', Red[2]), ('w', Ink.White)));
        Sprite("icon_power", () => Sign(Drop, ('l', Blue[5]), ('b', Blue[4]), ('d', Blue[2]), ('w', Ink.White)));
        Sprite("icon_boss", () => Sign(Skull, ('w', Bone[5]), ('b', Bone[3])));
        Sprite("icon_time", () => Sign(Clock, ('g', Gold[4]), ('w', White[4])));
        Sprite("icon_loot_bag", () => Sign(Bag, ('y', Gold[4]), ('l', Leather[5]), ('b', Leather[4]), ('d', Leather[3])));
        Sprite("hud_track", () => Rail(9, 9), new Border(4));
        Sprite("hud_fill_track", () => new Picture(3, 3).Steps(0, 0, 3, 3, Gold[5], Gold[4], Gold[3]));
        Sprite("hud_here", () => Sign("..###..\n.#lll#.\n#lyyyd#\n#lyyyd#\n.#yyd#.\n..#d#..\n...#...", ('l', Gold[5]), ('y', Gold[4]), ('d', Gold[3])));
        Sprite("hud_plate", () => Plate(), new Border(5));
        Sprite("hud_fill_boss", () => Fill(Purple));
        Sprite("hud_fill_charged", () => Fill(Fire));
        Sprite("hud_shadow", () => new Picture(18, 5).Oval(9, 2.5f, 9, 2.5f, Navy[1]));
        Sprite("hud_line_wood", () => new Picture(4, 2).Steps(0, 0, 4, 2, Wood[3], Wood[5]));
        Sprite("hud_nail", () => Sign(".##.\n#yl#\n#dy#\n.##.", ('y', Gold[4]), ('l', Gold[5]), ('d', Gold[2])));
        Sprite("hud_glow", Glow, new Border(24));
        Sprite("special_bar", () => new Picture(3, 3).Rect(0, 0, 3, 3, Ink.White));
        MonsterBars();
        HudSigns();
        HudArrows();
        StatusEffects();
        Signposts();
        HudMotion();
        Areas();
        Banner();
        Hands();
        Minigames();
    }

    /// <summary>Light that comes in from the edges, in three hard steps and broken between them.</summary>
    private static Picture Glow()
    {
        var glow = new Picture(64, 64);
        for (var y = 0; y < 64; y++)
        {
            for (var x = 0; x < 64; x++)
            {
                var inside = Math.Min(Math.Min(x, 63 - x), Math.Min(y, 63 - y)) + (x + y) % 2 * 2;
                var alpha =
                    inside < 5 ? 190
                    : inside < 11 ? 120
                    : inside < 18 ? 60
                    : 0;
                if (alpha > 0)
                    glow[x, y] = new Ink(0xffffff, alpha);
            }
        }
        return glow;
    }

    /// <summary>A slot with a bright rim and light from above; shown at its own size.</summary>
    private static Picture Slot(Ramp rim, Ramp face) =>
        new Picture(32, 32)
            .Plate(0, 0, 32, 32, 2, Black[0])
            .Plate(1, 1, 30, 30, 1, rim[2])
            .Plate(1, 1, 30, 28, 1, rim[3])
            .Rect(2, 1, 28, 1, rim[5])
            .Rect(1, 2, 1, 26, rim[4])
            .Plate(3, 3, 26, 26, 1, Black[0])
            .Rect(4, 4, 24, 24, face[2])
            .Rect(4, 4, 24, 12, face[3])
            .Rect(4, 4, 24, 1, face[1])
            .Rect(4, 5, 1, 23, face[1]);

    /// <summary>The rim of a bar: dark, with a line of gold, and a shadow on its floor.</summary>
    private static Picture Rail(int width, int height) =>
        new Picture(width, height)
            .Plate(0, 0, width, height, 2, Black[0])
            .Plate(1, 1, width - 2, height - 2, 1, Gold[2])
            .Rect(2, 1, width - 4, 1, Gold[4])
            .Rect(2, 2, width - 4, height - 4, Black[0])
            .Rect(3, 3, width - 6, height - 6, Black[2])
            .Rect(3, 3, width - 6, 1, Black[1]);

    private static Picture Fill(Ramp ramp) => new Picture(3, 7).Steps(0, 0, 3, 7, ramp[4], ramp[5], ramp[4], ramp[4], ramp[3], ramp[3], ramp[2]);

    private static Picture Column(Ramp ramp)
    {
        var column = new Picture(5, 3);
        for (var x = 0; x < 5; x++)
            column.Rect(
                x,
                0,
                1,
                3,
                ramp[
                    x switch
                    {
                        0 => 4,
                        1 => 5,
                        4 => 2,
                        _ => 5 - x / 2,
                    }
                ]
            );
        return column;
    }

    /// <summary>What small texts over the road stand on.</summary>
    private static Picture Plate() =>
        new Picture(14, 14)
            .Plate(0, 0, 14, 14, 2, Black[0])
            .Plate(1, 1, 12, 12, 1, Black[2])
            .Rect(2, 1, 10, 1, Black[3])
            .Rect(1, 11, 12, 1, Black[1])
            .Rect(2, 12, 10, 1, Black[1]);

    private static Picture Sign(string rows, params (char Letter, Ink Ink)[] inks)
    {
        var lines = rows.ReplaceLineEndings("\n").Split('\n');
        return new Picture(lines.Max(line => line.Length), lines.Length).Letters(0, 0, rows.ReplaceLineEndings("\n"), [('#', Black[0]), .. inks]);
    }

    private void MonsterBars()
    {
        foreach (var (name, rim) in new[] { ("basic", Black), ("elite", Purple), ("rare", Gold) })
        {
            Sprite($"health_bar_{name}", () =>
                new Picture(24, 6).Plate(0, 0, 24, 6, 1, Black[0]).Frame(1, 1, 22, 4, rim == Black ? Black[1] : rim[4]).Rect(2, 2, 20, 2, Black[2])
            );
            Sprite($"level_bar_{name}", () =>
                new Picture(11, 10)
                    .Plate(0, 0, 11, 10, 2, Black[0])
                    .Plate(1, 1, 9, 8, 1, rim == Black ? Black[4] : rim[4])
                    .Rect(2, 2, 7, 6, rim == Black ? Black[2] : rim[2])
            );
        }
        Sprite("health_bar_fill", () => new Picture(20, 2).Rect(0, 0, 20, 1, Red[5]).Rect(0, 1, 20, 1, Red[3]));
    }
}
