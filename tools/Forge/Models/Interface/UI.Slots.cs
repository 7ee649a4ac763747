using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Slots for owned items, and the marks on them.</summary>
public sealed partial class UI
{
    const string Lock = """
        ..#####..
        .#sssss#.
        .#s###s#.
        .#s#.#s#.
        #########
        #yyyyyyd#
        #yy##yyd#
        #yyy#yyd#
        #yyyyydd#
        #########
        """;

    const string Tick = """
        .......##.
        ......#ww#
        .##..#wwl#
        #ww##wwl#.
        #lwwwwl#..
        .#lwwl#...
        ..#ll#....
        ...##.....
        """;

    const string Jewel = """
        .#####.
        #wllmm#
        #llmmm#
        .#lmd#.
        ..#m#..
        ...#...
        """;

    static readonly (string Name, Ramp Rim, Ramp Floor)[] rarities =
    [
        ("basic", Steel, DarkSteel),
        ("magical", Blue, Blue),
        ("rare", Gold, Gold),
        ("mythic", Purple, Purple),
        ("legendary", Fire, Red),
    ];

    void Slots()
    {
        Sprite("slot_inv", () => Cell(Steel, DarkSteel), new Border(5));
        Sprite("slot_inv_locked", () => Shut(Black).Letters(9, 8, Lock, ('#', Black[0]), ('s', Steel[4]), ('y', Gold[4]), ('d', Gold[2])));
        Sprite("slot_inv_capped", () => Shut(Black).Letters(10, 10, "#.....#\n##...##\n.##.##.\n..###..\n.##.##.\n##...##\n#.....#", ('#', Black[3])));
        Sprite("slot_selected", () => Around(Gold), new Border(9));
        Sprite("slot_shadow", () => new Picture(20, 5).Oval(10, 2.5f, 10, 2.5f, Navy[0]));
        for (var i = 0; i < rarities.Length; i++)
        {
            var (name, rim, floor) = rarities[i];
            Sprite($"slot_bundle{i}", () => Cell(rim, floor), new Border(5));
            Sprite($"icon_rarity_{name}", () => Sign(Jewel, ('w', Ink.White), ('l', rim[5]), ('m', rim[4]), ('d', rim[3])));
        }
        Sprite("icon_equipped", () => Sign(Tick, ('w', Green[5]), ('l', Green[4])));
        Sprite("icon_equipped_other", () => Sign(Tick, ('w', Stone[5]), ('l', Stone[3])));
        Sprite("icon_lock", () => Sign(Lock, ('s', Steel[4]), ('y', Gold[4]), ('d', Gold[2])));
        Sprite("slot_tab", () => new Picture(10, 10).Polygon(Black[0], (0, 0), (10, 0), (0, 10)));
        Sprite("slot_timer", () => new Picture(5, 5).Plate(0, 0, 5, 5, 1, Black[0]).Rect(1, 1, 3, 3, Black[2]), new Border(2));
        Sprite("slot_timer_fill", () => new Picture(3, 3).Steps(0, 0, 3, 3, Blue[5], Blue[4], Blue[3]));
        Sprite("slot_mark", () => new Picture(8, 8).Plate(0, 0, 8, 8, 1, Black[0]).Frame(1, 1, 6, 6, Steel[4]).Rect(2, 2, 4, 4, Navy[1]));
        Sprite("slot_mark_fill", () => new Picture(4, 4).Rect(0, 0, 4, 4, Gold[4]).Rect(0, 0, 4, 1, Gold[5]).Rect(0, 3, 4, 1, Gold[3]));
        Sprite(
            "panel_page",
            () =>
                new Picture(16, 16)
                    .Plate(0, 0, 16, 16, 2, Leather[0])
                    .Plate(1, 1, 14, 14, 1, Leather[3])
                    .Rect(2, 1, 12, 1, Leather[5])
                    .Rect(3, 3, 10, 10, Leather[1]),
            new Border(5)
        );
        Sprite("page_dot", () => new Picture(4, 4).Plate(0, 0, 4, 4, 1, Black[4]).Rect(1, 1, 2, 2, Black[5]));
        Sprite("page_highlight", () => new Picture(6, 6).Plate(0, 0, 6, 6, 1, Gold[0]).Plate(1, 1, 4, 4, 1, Gold[4]).Rect(2, 1, 2, 1, Gold[5]));
    }

    /// <summary>A recess with a lit rim. Its floor is lighter in the upper half, at any stretched size.</summary>
    static Picture Cell(Ramp rim, Ramp floor) =>
        new Picture(16, 16)
            .Plate(0, 0, 16, 16, 1, Black[0])
            .Frame(1, 1, 14, 14, rim[3])
            .Rect(1, 1, 14, 1, rim[4])
            .Rect(1, 14, 14, 1, rim[2])
            .Rect(2, 2, 12, 12, Black[0])
            .Rect(3, 3, 10, 5, floor[2])
            .Rect(3, 8, 10, 5, floor[1])
            .Rect(3, 3, 10, 1, floor[1]);

    /// <summary>A locked slot.</summary>
    static Picture Shut(Ramp ramp) =>
        new Picture(28, 28)
            .Plate(0, 0, 28, 28, 1, Black[0])
            .Frame(1, 1, 26, 26, ramp[3])
            .Rect(1, 26, 26, 1, ramp[2])
            .Rect(2, 2, 24, 24, Black[0])
            .Rect(3, 3, 22, 22, ramp[1])
            .Rect(3, 3, 22, 1, Black[0]);

    /// <summary>Four bright corners and a thin line between them.</summary>
    static Picture Around(Ramp ramp)
    {
        var frame = new Picture(32, 32).Frame(0, 0, 32, 32, ramp[0]).Frame(1, 1, 30, 30, ramp[4]).Frame(2, 2, 28, 28, ramp[0]);
        foreach (var (x, y) in new[] { (0, 0), (24, 0), (0, 24), (24, 24) })
            frame.Rect(x == 0 ? 1 : 24, y == 0 ? 1 : 29, 7, 2, ramp[5]).Rect(x == 0 ? 1 : 29, y == 0 ? 1 : 24, 2, 7, ramp[5]);
        return frame;
    }
}
