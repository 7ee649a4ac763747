/*
 * Draws the still signs for buttons and panels, and two series of numbered frames: a timer that
 * runs out and the arrows before a fork. Hud calls HudSigns and HudArrows separately, and HudSigns
 * calls ComboSigns for the weapon kinds. Small signs are written as letters for Sign, round and
 * faceted ones are painted in layers from the outline inwards, and the weapons are built as solids
 * that Wares.Icon turns into pictures.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Signs on the buttons and panels of a run, and the arrows before its forks.</summary>
public sealed partial class UI
{
    /// <summary>
    /// Arrow relies on six: its height and its brightness both return to their start after six
    /// frames.
    /// </summary>
    const int ArrowFrames = 6;

    void HudSigns()
    {
        Sprite("hud_auto", () => AutoSign(Blue));
        Sprite("hud_auto_on", () => AutoSign(Gold));
        // Ovals are measured from pixel edges, so their middle is 5.5, while the lines name whole
        // pixels from 3 to 7, whose middle pixel is 5.
        Sprite("icon_cancel", () =>
            new Picture(11, 11)
                .Oval(5.5f, 5.5f, 5.5f, 5.5f, Black[0])
                .Oval(5.5f, 5.5f, 4.5f, 4.5f, Red[4])
                .Line(3, 3, 7, 7, Ink.White)
                .Line(3, 7, 7, 3, Ink.White)
        );
        Sprite("icon_target", () =>
            new Picture(11, 11)
                .Oval(5.5f, 5.5f, 5.5f, 5.5f, Black[0])
                .Oval(5.5f, 5.5f, 4.5f, 4.5f, Red[4])
                .Oval(5.5f, 5.5f, 3, 3, White[5])
                .Oval(5.5f, 5.5f, 1.5f, 1.5f, Red[3])
        );
        Sprite("icon_question", () => Sign(".####.\n#wwww#\n#w##w#\n.##ww#\n.#ww#.\n.#w#..\n..#...\n.#w#..\n..#...", ('w', Ink.White)));
        // All three steps end at row 11 and stand on one ground. Each starts on the last column of
        // its neighbour, 4 and 8, so they share an outline instead of doubling it.
        Sprite("icon_ranking", () => new Picture(13, 11).Bevel(0, 4, 5, 7, Steel, 0, 1).Bevel(4, 0, 5, 11, Gold, 0, 1).Bevel(8, 6, 5, 5, Copper, 0, 1));
        Sprite("icon_refresh", () =>
            Sign("...####..#\n..#wwww##w\n.#w###www#\n#w#..#www#\n#w#..#####\n#w#....#w#\n.#w####w#.\n..#wwww#..\n...####...", ('w', Ink.White))
        );
        Sprite("icon_gem_large", () => LargeGem());
        Sprite("icon_weight", () =>
            Sign("...###...\n..#ssd#..\n..#s#d#..\n..#####..\n.#sssdd#.\n.#ssssd#.\n#sssssdd#\n#ssssddd#\n#########", ('s', Steel[4]), ('d', Steel[2]))
        );
        Sprite("icon_length", () => Sign("#############\n#yyyyyyyyyyy#\n#y#y#y#y#y#y#\n#y#yyy#yyy#y#\n#############", ('y', Yellow[4])));
        Sprite("icon_rod", () =>
            Sign(
                "........##\n.......#w#\n......#w##\n.....#w#.s\n....#w#..s\n..###w#..s\n.#s#w#..rr\n.#sw##..rr\n.#w##.....\n##w#......\n###.......",
                ('w', Wood[4]),
                ('s', Steel[5]),
                ('r', Red[4])
            )
        );
        Sprite("fish_hook", () =>
            Sign(
                "...###...\n..#s.s#..\n...###...\n...#s#...\n...#s#...\n...#s#...\n...#s#...\n...#s#...\n...#s#...\n#..#s#...\ns#.#s#...\n#s##s#...\n#ssss#...\n.####....",
                ('s', Steel[5])
            )
        );
        Sprite("icon_advert", () =>
            new Picture(16, 13).Bevel(0, 0, 16, 13, Stone).Rect(2, 2, 12, 7, Navy[2]).Rect(2, 2, 12, 1, Navy[1]).Polygon(White[5], (6, 3), (11, 5.5f), (6, 8))
        );
        Sprite("icon_combo_ready", () => Sign("...#...\n..#y#..\n###y###\n#yyyyy#\n.#yyy#.\n#yy#yy#\n##...##", ('y', Yellow[5])));
        Sprite("icon_boss_large", () =>
            Sign(
                "..#########..\n.#wwwwwwwwb#.\n#wwwwwwwwwwb#\n#wwwwwwwwwwb#\n#ww###w###wb#\n#ww#r#w#r#wb#\n#ww###w###wb#\n.#www###wwb#.\n..#wwwwwwb#..\n..#w#w#w#b#..\n..##.#.#.##..",
                ('w', Bone[5]),
                ('b', Bone[3]),
                ('r', Red[5])
            )
        );
        Sprite("icon_boss_jaw", () => Sign("#.#.#.#.#\n#w#w#w#w#\n#wwwwwwb#\n.#######.", ('w', Bone[5]), ('b', Bone[3])));
        ComboSigns();
        // Four inks share 24 rows, six rows each; Red[2] comes twice and fills the lower half. The
        // column painted afterwards lights the left edge.
        Sprite("combo_fill", () => new Picture(24, 24).Steps(0, 0, 24, 24, Orange[3], Orange[2], Red[2], Red[2]).Rect(0, 0, 1, 24, Orange[4]));
        Sprite("combo_fill_banked", () => new Picture(24, 24).Steps(0, 0, 24, 24, Yellow[5], Yellow[4], Orange[4], Orange[3]).Rect(0, 0, 1, 24, Yellow[5]));
    }

    /// <summary>Two arrows that follow each other in a circle.</summary>
    static Picture AutoSign(Ramp plate) =>
        new Picture(20, 20)
            .Bevel(0, 0, 20, 20, plate)
            .Stamp(Sign("..####..\n.#wwww#.\n#ww##www\n#w#..#ww\n#w#.####\n####.#w#\nww#..#w#\nwww##ww#\n.#wwww#.\n..####..", ('w', Ink.White)), 6, 4);

    /// <summary>A sign for each weapon kind's combo, in the order of the gear subtypes; fists come last.</summary>
    void ComboSigns()
    {
        // The place in this list becomes the number in the sprite's name, sword 0 to rod 5, so a
        // new order would give the combos each other's signs.
        string[] weapons = ["sword", "staff", "axe", "dagger", "spear", "rod"];
        for (var i = 0; i < weapons.Length; i++)
        {
            // First throws if no gear shape has this name, and it does so here, before the sprite
            // is registered.
            var shape = GearShapes.All.First(shape => shape.Name == weapons[i]);
            Sprite($"Combo/weapon_type_combo_{i}", () => Wares.Icon(s => shape.Build(s, Steel)));
        }
        Sprite("Combo/weapon_type_combo_12", () => Wares.Icon(s =>
            {
                s.Ball(Space.V(0, 0, 0), 0.16f, Skin);
                // Four knuckles side by side in front of the fist, at x = -0.12, -0.04, 0.04 and
                // 0.12.
                for (var finger = 0; finger < 4; finger++)
                    s.Part().Ball(Space.V(-0.12f + 0.08f * finger, 0.09f, 0.1f), 0.06f, Skin);
            }));
    }

    /// <summary>
    /// The order matters: the black shape shows only where the smaller blue one leaves an edge, and
    /// the facets and the white glint lie over that, light on the left and dark at the lower right.
    /// </summary>
    static Picture LargeGem() =>
        new Picture(18, 16)
            .Polygon(Black[0], (4, 0), (14, 0), (18, 5.5f), (9, 16), (0, 5.5f))
            .Polygon(Blue[4], (4.5f, 1), (13.5f, 1), (16.5f, 5.5f), (9, 14), (1.5f, 5.5f))
            .Polygon(Blue[5], (4.5f, 1), (9, 1), (6, 5.5f), (1.5f, 5.5f))
            .Polygon(Blue[3], (12, 5.5f), (16.5f, 5.5f), (9, 14))
            .Polygon(White[5], (5, 2), (8, 2), (6, 4.5f), (4, 4.5f));

    void HudArrows()
    {
        for (var i = 0; i < 9; i++)
        {
            // The part of the time that is over, from 1/9 to 1. Green stays where the way round,
            // clockwise from the top, is at least this: at i = 2 a third is gone and two thirds
            // are left. At i = 8 nothing is green, because the way round stays below 1.
            var gone = (i + 1) / 9f;
            Sprite($"icon_timer_{i}", () =>
                new Picture(21, 21)
                    .Oval(10.5f, 10.5f, 10.5f, 10.5f, Black[0])
                    .Oval(10.5f, 10.5f, 9.5f, 9.5f, Gold[3])
                    .Oval(10.5f, 10.5f, 8, 8, Black[1])
                    .Where((x, y) => Sqrt(Pow(x - 10.5f, 2) + Pow(y - 10.5f, 2)) < 7 && (Atan2(x - 10.5f, 10.5f - y) / Tau + 1) % 1 >= gone, Green[4])
            );
        }
        for (var i = 0; i < ArrowFrames; i++)
        {
            // A for loop has one i for all its rounds, so the drawing functions need a copy; with
            // i itself, a function that runs after the loop would see 6.
            var rise = i;
            Sprite($"lane_straight_{i}", () => Arrow(rise, false));
            Sprite($"lane_turn_{i}", () => Arrow(rise, true));
        }
    }

    /// <summary>Two chevrons that move in the direction they point.</summary>
    static Picture Arrow(int frame, bool turned)
    {
        var arrow = new Picture(30, 30);
        for (var k = 0; k < 2; k++)
        {
            // Abs(frame - 3) goes 3, 2, 1, 0, 1, 2, so the upper chevron starts at y = 1, sinks to
            // 4 and climbs back by one pixel per frame, without a jump at the end. The second lies
            // 9 lower.
            var y = 4 + 9 * k - Abs(frame - 3);
            // Just one chevron is bright at a time: the lower one in frames 0 to 2, the upper one
            // in frames 3 to 5, so the light travels towards the point.
            var tone = (frame + 3 * (1 - k)) % ArrowFrames < 3 ? 5 : 4;
            arrow.Polygon(Yellow[tone], (15, y), (25, y + 9), (25, y + 14), (15, y + 5), (5, y + 14), (5, y + 9));
        }
        arrow.Outline(Black[0]);
        // The picture is square, so turning it keeps its size.
        return turned ? arrow.Turned() : arrow;
    }
}
