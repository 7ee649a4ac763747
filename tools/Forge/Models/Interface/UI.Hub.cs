/*
 * Draws the hub's tab buttons, bars, slots and icons, and the smaller buttons and ornaments that
 * MapTab adds when Hub calls it. Buttons of one kind share a painter and differ in their ramps,
 * and TabButton serves the whole button_med group. Icons come from solid models fitted by Camera,
 * from letters, or from flat shapes as in MapSheet and Wheel. Pictures that are given a Border
 * have their edge details laid out to suit its numbers, so the two must be changed together.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The hub's tab bar, and the buttons that open the hero's gear and abilities.</summary>
public sealed partial class UI
{
    /// <summary>
    /// The width of the tab icons, whether fitted by Camera or painted by MapSheet, whose three
    /// panels are laid out for exactly this number.
    /// </summary>
    const int TabIcon = 19;

    void Hub()
    {
        // The open tab is a disabled button, since it can't be pressed again. The selected look marks a tab that the player should press.
        Sprite("button_med", () => TabButton(Leather, Black[3], Black[2]), new Border(5, 14, 5, 7));
        // A gold rim marks the open and the selected tab, while closed ones have leather; the
        // green pair follows the same rule. The upper tone ends at row 12, inside the Border's 14,
        // so only the lower tone lies between the 14 and the 7.
        Sprite("button_med_disabled", () => TabButton(Gold, Wood[5], Wood[4]), new Border(5, 14, 5, 7));
        Sprite("button_med_selected", () => TabButton(Gold, Black[4], Black[3]), new Border(5, 14, 5, 7));
        Sprite("button_med_green", () => TabButton(Leather, Green[3], Green[2]), new Border(5, 14, 5, 7));
        Sprite("button_med_green_disabled", () => TabButton(Gold, Green[4], Green[3]), new Border(5, 14, 5, 7));
        // Four inks over four rows give one row each: a dark line, two of gold and another dark
        // line.
        Sprite(
            "hub_bar",
            () => new Picture(6, 24).Rect(0, 0, 6, 24, Black[1]).Steps(0, 0, 6, 4, Black[0], Gold[4], Gold[2], Black[0]).Rect(0, 4, 6, 3, Black[2]),
            new Border(1, 8, 1, 2)
        );
        Sprite("hub_slot", () => new Picture(16, 16).Bevel(0, 0, 16, 16, DarkSteel), new Border(5, 6, 5, 7));
        // The first two frames overlap to form an outer ring that lacks its four corner pixels,
        // which rounds it. The third paints a darker ring just inside, and the middle stays empty.
        Sprite("hub_tab_glow", () => new Picture(16, 16).Frame(0, 1, 16, 14, Gold[5]).Frame(1, 0, 14, 16, Gold[5]).Frame(1, 1, 14, 14, Gold[4]), new Border(4));
        Sprite(
            "hub_well",
            () => new Picture(12, 12).Plate(0, 0, 12, 12, 1, Black[0]).Plate(1, 1, 10, 10, 1, Navy[1]).Rect(1, 2, 10, 4, Navy[2]),
            new Border(3, 7, 3, 3)
        );
        Sprite("tab_icon_hero", () => Camera.Fit(TabIcon, 0, 0, s =>
            {
                // Blade and handle use the same turn and meet at y -0.1, so they form one slanted
                // sword. Their z of -0.1 puts them behind the shield, whose parts are at 0.1 and
                // 0.15.
                s.At(V(0, 0, 0), Turn(0, 0, -45)).Blade(V(0, -0.1f, -0.1f), V(0, 0.42f, -0.1f), V(0, 0, 1), 0.07f, 0.02f, Steel);
                s.At(V(0, 0, 0), Turn(0, 0, -45)).Cone(V(0, -0.34f, -0.1f), V(0, -0.1f, -0.1f), 0.045f, 0.045f, Wood);
                s.Part().Egg(V(-0.02f, -0.03f, 0.1f), V(0.23f, 0.27f, 0.07f), Blue);
                s.Part().Egg(V(-0.02f, -0.01f, 0.15f), V(0.1f, 0.12f, 0.06f), Gold).Lit(0.1f);
            }));
        Sprite("tab_icon_map", MapSheet);
        Sprite("tab_icon_shop", () => Camera.Fit(TabIcon, 0, 0, s => Wares.Bag(s, Leather, Gold)));
        Sprite("tab_icon_event", () => Camera.Fit(TabIcon, 0, 10, Tent));
        Sprite("Abilities/ability_icon_empty", () =>
        {
            // This star serves as a mask: each pixel that isn't empty becomes Navy[3], so the
            // model's shading is lost and a flat shape remains. Both pictures must have the same
            // size, as they are read at the same coordinates.
            var star = Camera.Fit(18, 0, 0, s => Wares.Star(s, 0.2f, Steel, 4, 0.4f));
            return new Picture(18, 18).Where((x, y) => !star[(int)x, (int)y].IsNone, Navy[3]).Outline(Navy[0]);
        });
        MapTab();
        Sprite("icon_check", () =>
            Sign(
                ".........##\n........#gg\n.......#ggd\n##....#ggd#\ngg#..#ggd#.\ndgg##ggd#..\n#dgggld#...\n.#dggd#....\n..#dd#.....\n...##......",
                ('g', Green[5]),
                ('l', Green[5]),
                ('d', Green[3])
            )
        );
        // The corner of a slot is turned down in red when there is something new behind it.
        Sprite("hub_new", () => Sign("krrrrll\n.krrrrl\n..krrrr\n...krrr\n....krr\n.....kr\n......k", ('k', Red[0]), ('r', new Ink(0xe0403c)), ('l', Red[4])));
        Sprite("hub_lock", () => Camera.Fit(12, 0, 0, s =>
            {
                // The hoop is a full ring, turned upright. Its lower part disappears behind the
                // body, which leaves the arch of a padlock.
                s.Hoop(V(0, 0.12f, 0), 0.12f, 0.04f, Steel, Turn(90));
                s.Part().Box(V(0, -0.1f, 0.04f), V(0.2f, 0.17f, 0.06f), Gold, 0.03f);
            }));
    }

    void MapTab()
    {
        foreach (var (name, ramp) in new[] { ("green", Green), ("red", Red), ("purple", Purple) })
        {
            // The gold lines stop one pixel short of each corner, and the lowest is at row 12,
            // which leaves the bevel's bottom edge free.
            Sprite(
                $"button_small_{name}_additive",
                () =>
                    new Picture(16, 16)
                        .Bevel(0, 0, 16, 16, ramp)
                        .Rect(2, 1, 12, 1, Gold[5])
                        .Rect(1, 2, 1, 10, Gold[5])
                        .Rect(14, 2, 1, 10, Gold[4])
                        .Rect(2, 12, 12, 1, Gold[4]),
                new Border(5, 6, 5, 7)
            );
        }
        Sprite("button_small_purple", () => new Picture(16, 16).Bevel(0, 0, 16, 16, Purple), new Border(5, 6, 5, 7));
        // The dark seams at rows 5 and 10 are the last rows inside the Border's 6 at the top and
        // bottom. Moved further in, they would lie in the middle part.
        Sprite(
            "hub_plank",
            () =>
                new Picture(16, 16)
                    .Plate(0, 0, 16, 16, 1, Black[0])
                    .Plate(1, 1, 14, 14, 1, Leather[3])
                    .Rect(2, 1, 12, 1, Leather[5])
                    .Rect(2, 5, 12, 1, Leather[2])
                    .Rect(2, 10, 12, 1, Leather[2])
                    .Rect(2, 13, 12, 2, Leather[1]),
            new Border(4, 6, 4, 6)
        );
        // A link takes five rows, and the third one stops after four to fit the height of 14. The
        // dots in a link's middle have no ink, so the hole stays open.
        Sprite("hub_chain", () =>
            new Picture(4, 14).Letters(
                0,
                0,
                ".##.\n#yy#\n#..#\n#dd#\n.##.\n.##.\n#yy#\n#..#\n#dd#\n.##.\n.##.\n#yy#\n#..#\n#dd#",
                ('#', Black[0]),
                ('y', Gold[4]),
                ('d', Gold[2])
            )
        );
        Sprite(
            "hub_plate",
            () =>
                new Picture(12, 12)
                    .Plate(0, 0, 12, 12, 1, Black[0])
                    .Plate(1, 1, 10, 10, 1, Leather[2])
                    .Rect(2, 1, 8, 1, Leather[4])
                    .Plate(2, 2, 8, 8, 1, Black[1]),
            new Border(4)
        );
        Sprite("hub_wheel", () => Wheel());
        Sprite("hub_crown", () =>
            Sign("#...#...#\n##.#y#.##\n#y#yyy#y#\n#yyyryyy#\n#yyyyyyy#\n#ddddddd#\n.#######.", ('y', Gold[4]), ('d', Gold[2]), ('r', Red[4]))
        );
        Sprite("hub_flag", () => Sign("##......\n#rrr....\n#rrrrrr.\n#rrrrrrr\n#rrrrr..\n#rr.....\n#.......\n#.......\n#.......", ('r', Red[3])));
    }

    /// <summary>A wheel of fortune, in the colours of its prizes.</summary>
    static Picture Wheel()
    {
        // The order is the order of the slices around the wheel. The 3 and the 6 in the index
        // below belong to this count of six.
        Ink[] prizes = [Red[3], Yellow[4], Green[3], Blue[4], Purple[4], Orange[4]];
        return new Picture(13, 13)
            .Paint(
                (x, y) =>
                {
                    var (dx, dy) = (x - 6.5f, y - 6.5f);
                    var far = MathF.Sqrt(dx * dx + dy * dy);
                    // The tests run from the outside in: nothing beyond 6.2, then the rim, the hub
                    // and the slices. The angle plus pi, divided by pi and times 3, gives 0 to 6,
                    // one step for each 60 degrees. For dx 0 and dy 3 it is 4.5, so slice 4,
                    // purple. An angle of exactly pi gives 6, which the remainder brings back to
                    // 0.
                    return far > 6.2f ? null
                        : far > 5.2f ? Gold[2]
                        : far < 1.3f ? Gold[5]
                        : prizes[(int)((MathF.Atan2(dy, dx) + MathF.PI) / MathF.PI * 3) % 6];
                }
            )
            .Outline(Black[0]);
    }

    /// <summary>A button at the lower edge of the screen. Its face has two tones, the upper one behind the icon.</summary>
    static Picture TabButton(Ramp rim, Ink upper, Ink lower) =>
        new Picture(16, 26)
            .Plate(0, 0, 16, 26, 1, Black[0])
            .Plate(1, 1, 14, 24, 1, rim[3])
            .Rect(2, 1, 12, 1, rim[4])
            .Rect(2, 23, 12, 2, rim[1])
            .Rect(2, 3, 12, 20, Black[0])
            .Rect(3, 3, 10, 19, lower)
            .Rect(3, 3, 10, 10, upper);

    /// <summary>A folded sheet with a road on it.</summary>
    static Picture MapSheet()
    {
        var sheet = new Picture(TabIcon, 17);
        // The panels are six wide and touch each other. The middle one is a pixel higher and
        // darker, which makes the sheet look folded.
        foreach (var (x, y, ink) in new[] { (1, 2, paper[4]), (7, 1, paper[3]), (13, 2, paper[4]) })
            sheet.Rect(x, y, 6, 13, ink).Rect(x, y + 12, 6, 1, paper[2]);
        sheet.Rect(3, 5, 2, 2, Green[3]).Rect(2, 9, 3, 2, Green[3]).Rect(8, 3, 3, 2, Green[3]).Rect(15, 9, 2, 3, Green[3]).Rect(9, 10, 3, 2, Blue[4]);
        // The road climbs from (5, 12) to (13, 6), next to the cross that is painted at (14, 3).
        foreach (var (x, y) in new[] { (5, 12), (6, 10), (7, 8), (9, 7), (11, 7), (13, 6) })
            sheet.Rect(x, y, 1, 1, Red[3]);
        return sheet.Letters(14, 3, "#.#\n.#.\n#.#", ('#', Red[3])).Outline(Black[0]);
    }

    /// <summary>The striped tent of the fair.</summary>
    internal static void Tent(Solids s)
    {
        // Five stripes, red for even i and white for odd. In C# -1 % 2 is -1, so comparing with 0
        // also works left of the middle. The roof strips start 0.14 apart and end 0.02 apart,
        // which draws them together at the top.
        for (var i = -2; i <= 2; i++)
        {
            s.Part().Box(V(i * 0.13f, -0.14f, 0), V(0.065f, 0.15f, 0.1f), i % 2 == 0 ? Red : White, 0.01f);
            s.Blade(V(i * 0.14f, 0.0f, 0.1f), V(i * 0.02f, 0.3f, 0.05f), V(0, 0, 1), 0.075f, 0.02f, i % 2 == 0 ? Red : White);
        }
        // The doorway is set at z 0.13, in front of the walls, or the stripes would hide it.
        s.Part().Box(V(0, -0.17f, 0.13f), V(0.06f, 0.12f, 0.02f), Black, 0.02f);
        s.Part().Blade(V(0, 0.3f, 0.06f), V(0.16f, 0.37f, 0.06f), V(0, 0, 1), 0.05f, 0.01f, Gold);
    }
}
