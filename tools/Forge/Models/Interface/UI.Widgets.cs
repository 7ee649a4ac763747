/*
 * Registers the frames, simple panels, level marks, upgrade bars and signs that lists are made of.
 * Widgets does this in one pass, with a name, a painting function and often a Border for each
 * sprite. Variants come from loops over names or ramps, and a selected frame is an ordinary cell
 * that Chosen has painted over.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Frames, bars and signs of the hub's lists.</summary>
public sealed partial class UI
{
    void Widgets()
    {
        Sprite("frame_", () => Cell(Copper, DarkSteel), new Border(5));
        // Chosen draws frames of 14 and 12 pixels at fixed places, so it suits only a cell of 16
        // by 16. Both lie within the outer three pixels, inside the Border of 5.
        Sprite("frame_selected", () => Chosen(Cell(Gold, Navy)), new Border(5));
        Sprite("frame_skill", () => Cell(Steel, Purple), new Border(5));
        Sprite("frame_skill_selected", () => Chosen(Cell(Gold, Purple)), new Border(5));
        Sprite("frame_selecting", () => Around(Green), new Border(9));
        Sprite("shade", () => new Picture(4, 4).Rect(0, 0, 4, 4, new Ink(0x16122a, 150)));
        foreach (var (name, ramp) in new[] { ("darkgray", Black), ("green", Leaf) })
            Sprite(
                $"panel_simple_{name}",
                () => new Picture(12, 12).Plate(0, 0, 12, 12, 1, Black[0]).Plate(1, 1, 10, 10, 1, ramp[2]).Rect(2, 1, 8, 1, ramp[3]).Rect(1, 9, 10, 1, ramp[1]),
                new Border(4)
            );
        foreach (var (name, ramp) in new[] { ("active", Gold), ("inactive", Black) })
            Sprite($"icon_set_level_{name}", () =>
                new Picture(15, 15).Plate(0, 0, 15, 15, 4, Black[0]).Plate(1, 1, 13, 13, 4, ramp[4]).Plate(2, 2, 11, 11, 3, ramp[2])
            );

        Sprite("upgrade_bar", () => new Picture(8, 9).Plate(0, 0, 8, 9, 1, Black[0]).Rect(1, 1, 6, 7, Black[2]).Rect(1, 1, 6, 1, Black[1]), new Border(3));
        // The position in this list becomes the number in the sprite's name. Sweeps in UIAnims
        // lists the same four ramps in the same order for upgrade_sweep_0 to upgrade_sweep_3, so
        // change both together.
        var bars = new[] { Green, Blue, Orange, Yellow };
        for (var i = 0; i < bars.Length; i++)
        {
            // A copy for each round: the painting functions would otherwise share i, which is 4
            // once the loop has ended.
            var ramp = bars[i];
            // Seven tones for seven rows, as high as the trough inside upgrade_bar.
            Sprite($"upgrade_bar_fill{i}", () => new Picture(3, 7).Steps(0, 0, 3, 7, ramp[5], ramp[4], ramp[4], ramp[4], ramp[3], ramp[3], ramp[2]));
            Sprite($"upgrade_bar_fill_glow{i}", () => new Picture(4, 7).Steps(0, 0, 4, 7, White[5], ramp[5], ramp[5], ramp[5], ramp[5], ramp[4], ramp[4]));
        }
        Sprite("icon_star", () =>
            Sign(
                "....#....\n...#y#...\n...#l#...\n####yy###\n#llyyyyd#\n.#yyyyd#.\n.#yyyyd#.\n#yyd#dyd#\n#d##.##d#\n##.....##",
                ('l', Gold[5]),
                ('y', Gold[4]),
                ('d', Gold[3])
            )
        );
        Sprite("icon_plus", () =>
            Sign("..####..\n..#lg#..\n###lg###\n#llggggd\n#gggggdd\n###gd###\n..#gd#..\n..####..", ('l', Green[5]), ('g', Green[4]), ('d', Green[3]))
        );
    }

    /// <summary>A selected cell has a bright rim on all sides.</summary>
    static Picture Chosen(Picture cell) => cell.Frame(1, 1, 14, 14, Gold[5]).Frame(2, 2, 12, 12, Gold[3]);
}
