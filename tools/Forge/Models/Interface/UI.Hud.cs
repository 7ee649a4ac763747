/*
 * Registers the sprites of the interface over a run, each as a name with a function that draws its
 * picture and, where the edges must keep their width, a border. Hud is the entry: it passes its
 * own sprites to Sprite and then calls the other groups, among them MonsterBars, HudSigns,
 * HudArrows and HudMotion. Pictures come about in two ways: as layers of rectangles, plates and
 * ovals, in which later calls paint over earlier ones, or as rows of letters that Sign turns into
 * pixels. Fills and the rails they lie in are separate sprites whose sizes have to agree.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The interface over a run: slots, bars and the signs beside them.</summary>
public sealed partial class UI
{
    /// <summary>
    /// One character is one pixel, and it gets its ink only in the call to Sign, so a letter means
    /// nothing outside its own sign: 'b' is Blue[4] in this drop, Bone[3] in the skull and
    /// Leather[4] in the bag.
    /// </summary>
    const string Drop = """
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

    const string Skull = """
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

    const string Clock = """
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

    const string Bag = """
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

    void Hud()
    {
        // The border of 6 takes in the rim, which is 4 pixels wide, and 2 pixels of the face with
        // the shadow line at its top and left.
        Sprite("frame_2", () => Slot(Gold, Navy), new Border(6));
        Sprite("hud_slot", () => SlotRim(Gold[4], Gold[3]));
        Sprite("hud_slot_dim", () => SlotRim(Steel[3], Steel[2]));
        // It has the size of SlotRim, so that back, icon and rim can lie on one another. The
        // outermost pixel stays empty because the rim's black outline covers it.
        Sprite("hud_slot_back", () => new Picture(26, 26).Rect(1, 1, 24, 24, Navy[2]).Rect(1, 1, 24, 1, Navy[1]));
        // Rail(7, 7) leaves a hollow of 5 by 5 inside its outline, which is why Fill is 5 pixels
        // high. The upright tube, Rail(5, 7), leaves 3 pixels across for the 3 of Column. A rail
        // and its fill have to change together.
        Sprite("hud_bar", () => Rail(7, 7), new Border(2));
        Sprite("hud_fill_health", () => Fill(Red));
        Sprite("hud_fill_lost", () => Fill(Yellow));
        Sprite("hud_fill_shield", () => Fill(Ice));
        Sprite("hud_tube", () => Rail(5, 7), new Border(2, 2, 2, 2));
        Sprite("hud_fill_power", () => Column(Blue));
        Sprite("hud_fill_power_lost", () => Column(White));
        Sprite("icon_power", () => Sign(Drop, ('l', Blue[5]), ('b', Blue[4]), ('d', Blue[2]), ('w', Ink.White)));
        Sprite("icon_boss", () => Sign(Skull, ('w', Bone[5]), ('b', Bone[3])));
        Sprite("icon_time", () => Sign(Clock, ('g', Gold[4]), ('w', White[4])));
        Sprite("icon_loot_bag", () => Sign(Bag, ('y', Gold[4]), ('l', Leather[5]), ('b', Leather[4]), ('d', Leather[3])));
        Sprite("hud_track", () => Rail(5, 4), new Border(1));
        // Fits the hollow of 3 by 2 that Rail(5, 4) leaves in the track.
        Sprite("hud_fill_track", () => new Picture(3, 2).Steps(0, 0, 3, 2, Gold[4], Gold[3]));
        Sprite("hud_here", () => Sign("#####\n#lyd#\n#lyd#\n#lyd#\n#lyd#\n#####", ('l', Gold[5]), ('y', Gold[4]), ('d', Gold[3])));
        Sprite("hud_heart", () => Sign(".##.##.\n#rr#rr#\n#wrrrd#\n#rrrrd#\n.#rrd#.\n..#d#..\n...#...", ('r', Red[4]), ('d', Red[2]), ('w', Ink.White)));
        Sprite("hud_drop", () =>
            Sign("...#...\n..#l#..\n..#l#..\n.#lbb#.\n#lwbbd#\n#lbbbd#\n.#bbd#.\n..###..", ('l', Blue[5]), ('b', Blue[4]), ('d', Blue[2]), ('w', Ink.White))
        );
        Sprite("hud_boss", () => Sign(".#####.\n#wwwwb#\n#w#w#b#\n#wwwwb#\n.#w#b#.\n..###..", ('w', Bone[5]), ('b', Bone[3])));
        Sprite(
            "event_plate",
            () => new Picture(14, 14).Plate(0, 0, 14, 14, 1, Black[0]).Frame(1, 1, 12, 12, Gold[3]).Rect(2, 2, 10, 10, Purple[1]),
            new Border(4)
        );
        Sprite("hud_way", () => Sign("wyy..\nwyyyy\nwyy..\nw....\nw....", ('y', Gold[4]), ('w', White[4])));
        Sprite("hud_time", () => Sign(".www.\nw.w.w\nw.www\nw...w\n.www.", ('w', White[4])));
        Sprite("hud_loot", () => Sign(".y.y.\n..y..\n.bbb.\nbbbbb\n.bbb.", ('y', Gold[4]), ('b', Leather[5])));
        Sprite("hud_plate", () => Plate(), new Border(5));
        Sprite("hud_fill_boss", () => Fill(Purple));
        Sprite("hud_fill_charged", () => Fill(Fire));
        // Oval takes a middle and two radii, so 9 and 2.5 fill the 18 by 5 pixels up to the edges.
        Sprite("hud_shadow", () => new Picture(18, 5).Oval(9, 2.5f, 9, 2.5f, Navy[1]));
        Sprite("hud_line_wood", () => new Picture(4, 2).Steps(0, 0, 4, 2, Wood[3], Wood[5]));
        Sprite("hud_nail", () => Sign(".##.\n#yl#\n#dy#\n.##.", ('y', Gold[4]), ('l', Gold[5]), ('d', Gold[2])));
        // The glow's last step ends within 18 pixels of the edge, so the border of 24 holds all of
        // it and the part that is stretched is empty.
        Sprite("hud_glow", Glow, new Border(24));
        Sprite("special_bar", () => new Picture(3, 3).Rect(0, 0, 3, 3, Ink.White));
        MonsterBars();
        HudSigns();
        Fishing();
        HudArrows();
        StatusEffects();
        Signposts();
        HudMotion();
        Areas();
        Banner();
        Hands();
        Minigames();
    }

    /// <summary>A glow from the screen's edges, in three hard steps with broken borders.</summary>
    static Picture Glow()
    {
        var glow = new Picture(64, 64);
        for (var y = 0; y < 64; y++)
        {
            for (var x = 0; x < 64; x++)
            {
                // The distance to the nearest edge, plus 2 on every other pixel like a
                // chequerboard, which frays the steps. At (4, 32) it is 4, which gives alpha 190;
                // at (4, 33) the sum is odd, so 4 counts as 6 and gives 120.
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

    /// <summary>A slot with a bright rim, lit from above; it is shown unscaled.</summary>
    static Picture Slot(Ramp rim, Ramp face) =>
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

    /// <summary>A narrow rim that is drawn over the icon, so that all of the icon is visible on a small button.</summary>
    static Picture SlotRim(Ink light, Ink dark) =>
        new Picture(26, 26).Frame(0, 0, 26, 26, Black[0]).Frame(1, 1, 24, 24, dark).Rect(1, 1, 24, 1, light).Rect(1, 1, 1, 24, light);

    /// <summary>The dark background of a bar, with an outline of one pixel.</summary>
    static Picture Rail(int width, int height) => new Picture(width, height).Rect(0, 0, width, height, Black[0]).Rect(1, 1, width - 2, height - 2, Black[2]);

    /// <summary>
    /// Five tones for five rows, lightest at the top; ramp[4] comes twice and so makes the widest
    /// band. The three columns are alike, so the fill can be drawn out sideways without a seam.
    /// </summary>
    static Picture Fill(Ramp ramp) => new Picture(3, 5).Steps(0, 0, 3, 5, ramp[5], ramp[4], ramp[4], ramp[3], ramp[2]);

    /// <summary>
    /// Here the tones change from left to right and the rows are alike, so this fill can grow in
    /// height instead.
    /// </summary>
    static Picture Column(Ramp ramp) => new Picture(3, 3).Rect(0, 0, 1, 3, ramp[5]).Rect(1, 0, 1, 3, ramp[4]).Rect(2, 0, 1, 3, ramp[3]);

    /// <summary>The background of small texts over the road.</summary>
    static Picture Plate() =>
        new Picture(14, 14)
            .Plate(0, 0, 14, 14, 2, Black[0])
            .Plate(1, 1, 12, 12, 1, Black[2])
            .Rect(2, 1, 10, 1, Black[3])
            .Rect(1, 11, 12, 1, Black[1])
            .Rect(2, 12, 10, 1, Black[1]);

    /// <summary>
    /// The picture is as wide as the longest row and as high as the number of rows. '#' is bound to
    /// Black[0] here, so callers name only their other letters.
    /// </summary>
    static Picture Sign(string rows, params (char Letter, Ink Ink)[] inks)
    {
        // Raw strings carry the line endings of the source file. If "\r\n" stayed in, the '\r'
        // would count as a character and make the picture one pixel too wide.
        var lines = rows.ReplaceLineEndings("\n").Split('\n');
        return new Picture(lines.Max(line => line.Length), lines.Length).Letters(0, 0, rows.ReplaceLineEndings("\n"), [('#', Black[0]), .. inks]);
    }

    /// <summary>
    /// The monsters' health bars, which are thin because many are visible at once. The rim's colour shows the monster's rarity, also at the end piece
    /// beside the level.
    /// </summary>
    void MonsterBars()
    {
        // The loop makes a new rim for each round, so each drawing function keeps its own colour.
        foreach (var (name, rim) in new[] { ("basic", Black[0]), ("elite", Purple[4]), ("rare", Gold[4]) })
        {
            // The hollow of 12 by 2 is the size of health_bar_fill.
            Sprite($"health_bar_{name}", () => new Picture(14, 4).Rect(0, 0, 14, 4, rim).Rect(1, 1, 12, 2, Black[2]));
            Sprite($"level_bar_{name}", () => new Picture(1, 4).Rect(0, 0, 1, 4, rim));
        }
        Sprite("health_bar_fill", () => new Picture(12, 2).Steps(0, 0, 12, 2, new Ink(0xff6a54), new Ink(0xd8303c)));
    }
}
