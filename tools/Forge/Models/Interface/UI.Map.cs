/*
 * Draws the marks of the adventure map and a small sign for each area. MapSigns is the entry: it
 * registers discs, boss diamonds, bubbles, buttons and medals as flat pictures and then calls
 * AreaSigns. Marker and Bubble hold the shapes that several marks share, with ramps and sizes
 * passed in. The area signs take another way: a function places solids in space, Area hands it to
 * Wares.Icon, and the result is registered under the area's id.
 */
using static Emberway.Forge.Landmarks;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The marks on the adventure map, and a small sign for each area.</summary>
public sealed partial class UI
{
    /// <summary>
    /// The three signs are 9 characters wide, which Marker counts on to centre them.
    /// </summary>
    const string StarSign = "....#....\n...###...\n...###...\n#########\n.#######.\n..#####..\n..#####..\n.###.###.\n.#.....#.";
    const string LockSign = "..#####..\n..#...#..\n..#...#..\n.#######.\n.#######.\n.###.###.\n.#######.\n.........";
    const string GoSign = "..##.....\n..####...\n..######.\n..#######\n..######.\n..####...\n..##.....";

    void MapSigns()
    {
        Sprite("map_marker_max", () => Marker(Gold, StarSign, Gold[5], Gold[1]));
        Sprite("map_marker_selected", () => Marker(Green, GoSign, Ink.White, Green[0]));
        Sprite("map_glow", () =>
        {
            var glow = new Stage(46, 42);
            return glow.Ring(0, 0, 18, 5, 1.1f, 0.78f).Burn(Yellow, 2).Picture;
        });
        // The difficulty's ramp colours the boss diamonds alone; the locked marker is the same
        // picture under three names.
        foreach (var (name, ramp) in new[] { ("normal", Green), ("hard", Orange), ("heroic", Purple) })
        {
            // Locked places are grey on every difficulty; only places that can be played have a colour.
            Sprite($"map_marker_incomplete_{name}", () => Marker(Stone, LockSign, Stone[0], Stone[3]));
            // Each diamond is smaller than the one before and leaves a band of it visible: black
            // outline, bright rim, dark face. The letters are 7 wide and start at 5, which centres
            // them in the 17 pixels.
            Sprite($"map_marker_boss_{name}", () =>
                new Picture(17, 17)
                    .Polygon(Black[0], (8.5f, 0), (17, 8.5f), (8.5f, 17), (0, 8.5f))
                    .Polygon(ramp[4], (8.5f, 1.5f), (15.5f, 8.5f), (8.5f, 15.5f), (1.5f, 8.5f))
                    .Polygon(ramp[2], (8.5f, 3), (14, 8.5f), (8.5f, 14), (3, 8.5f))
                    .Letters(5, 4, ".#####.\n#######\n#.##.##\n#.##.##\n###.###\n.#####.\n.#.#.#.", ('#', Bone[5]))
            );
        }
        // The black pointer and plate come first, then the blue pointer, which breaks through the
        // plate's outline so that both look like one piece. The blue plates then cover its upper
        // end.
        Sprite("map_marker_ability", () =>
            new Picture(32, 36)
                .Polygon(Black[0], (10, 29), (22, 29), (16, 36))
                .Plate(0, 0, 32, 32, 3, Black[0])
                .Polygon(Blue[3], (12, 29), (20, 29), (16, 34))
                .Plate(1, 1, 30, 30, 2, Blue[3])
                .Plate(1, 1, 30, 29, 2, Blue[5])
                .Plate(3, 3, 26, 26, 1, Navy[1])
        );
        // The second value is the number of pixels by which the bubble is smaller: this one is 32
        // by 36, the chest's 28 by 32.
        Sprite("map_marker_relic", () => Bubble(Gold, 0));
        Sprite("map_marker_chest", () => Bubble(Leather, 4));
        Sprite("map_star", () => Sign("...#...\n..#y#..\n###y###\n#yyyyy#\n.#yyy#.\n#yy#yy#\n##...##", ('y', Gold[4])));
        Sprite("map_arrow", () =>
            Sign("###########\n#lyyyyyyyd#\n.#lyyyyyd#.\n..#lyyyd#..\n...#lyd#...\n....#d#....\n.....#.....", ('l', Gold[5]), ('y', Gold[4]), ('d', Gold[3]))
        );
        Sprite(
            "button_small_lightblue",
            () => new Picture(16, 16).Bevel(0, 0, 16, 16, new Ramp("sky", 0x1f3f74, 0x2f74ac, 0x4aa6da, 0x84d6f4, 0xd4f6fc)),
            new Border(5, 6, 5, 7)
        );
        Sprite("button_small_white", () => new Picture(16, 16).Bevel(0, 0, 16, 16, White), new Border(5, 6, 5, 7));
        Sprite("milestone_row", () => Row(Wood, Wood), new Border(5));
        // Ovals from large to small, each leaving a ring of the one below. Those with a middle of
        // 12.5 or 12 instead of 13 sit higher, so the dark tone shows more at the bottom, as if
        // lit from above.
        Sprite("bonus_seal", () =>
            new Picture(26, 26)
                .Oval(13, 13, 13, 13, Black[0])
                .Oval(13, 13, 12, 12, Gold[3])
                .Oval(13, 12.5f, 11, 11, Gold[4])
                .Oval(13, 13, 9.5f, 9.5f, Leather[2])
                .Oval(13, 12, 8.5f, 7.5f, Leather[3])
        );
        // Built like the seal, with a second black ring between the gold and the dark field inside
        // it.
        Sprite("medal", () =>
            new Picture(36, 36)
                .Oval(18, 18, 18, 18, Black[0])
                .Oval(18, 18, 17, 17, Gold[2])
                .Oval(18, 17.4f, 16.5f, 16.2f, Gold[4])
                .Oval(18, 18, 15, 15, Black[0])
                .Oval(18, 18, 14, 14, Navy[1])
                .Oval(18, 15.5f, 12, 10.5f, Navy[2])
        );
        AreaSigns();
    }

    /// <summary>A disc on the road, thick enough to look like a button.</summary>
    static Picture Marker(Ramp ramp, string sign, Ink light, Ink shade)
    {
        // Two ovals with their middles at y = 14 and y = 10, joined by a rectangle, give the disc
        // a side of 4 pixels. This is done in black first and then one pixel smaller in ramp[2];
        // the lighter ovals on top cover only the upper face.
        var disc = new Picture(27, 24)
            .Oval(13.5f, 14, 13.5f, 9.8f, Black[0])
            .Rect(0, 10, 27, 4, Black[0])
            .Oval(13.5f, 10, 13.5f, 9.8f, Black[0])
            .Rect(1, 10, 25, 4, ramp[2])
            .Oval(13.5f, 14, 12.5f, 8.8f, ramp[2])
            .Oval(13.5f, 10, 12.5f, 8.8f, ramp[5])
            .Oval(13.5f, 10.6f, 12, 8.2f, ramp[4])
            .Oval(13.5f, 10.2f, 9.5f, 6.4f, ramp[3]);
        // The sign is drawn twice, the second time one pixel higher, so the shade shows as an edge
        // beneath it; the other order would hide the sign under its shade. Column 9 centres 9
        // pixels in 27. The lock is given a dark ink as light and a paler one as shade, so it
        // looks cut into the disc.
        return sign == "" ? disc.Oval(13.5f, 10.2f, 7, 4.6f, ramp[5]) : disc.Letters(9, 7, sign, ('#', shade)).Letters(9, 6, sign, ('#', light));
    }

    /// <summary>A bubble that shows what can be won at the node below it.</summary>
    static Picture Bubble(Ramp rim, int less)
    {
        // Dividing by 2f keeps the half when less is odd. With less = 4 both are 14, and the
        // circle still touches the left, right and top edges of its picture.
        var (middle, radius) = (16 - less / 2f, 16 - less / 2f);
        return new Picture(32 - less, 36 - less)
            .Polygon(Black[0], (middle - 6, 28 - less), (middle + 6, 28 - less), (middle, 36 - less))
            .Oval(middle, middle, radius, radius, Black[0])
            .Polygon(rim[4], (middle - 4, 27 - less), (middle + 4, 27 - less), (middle, 33.5f - less))
            .Oval(middle, middle, radius - 1, radius - 1, rim[3])
            .Oval(middle, middle - 0.5f, radius - 1.5f, radius - 1.5f, rim[5])
            .Oval(middle, middle, radius - 3, radius - 3, Navy[1])
            .Oval(middle, middle - 1, radius - 4, radius - 5, Navy[2]);
    }

    /// <summary>
    /// In these solids y points up and z towards the viewer. Details that must stay visible, such
    /// as eyes, wheels or a cave's mouth, therefore have a larger z than the body behind them.
    /// </summary>
    void AreaSigns()
    {
        Area("1", s =>
        {
            Bushes.Bush(s.At(V(-0.1f, 0, 0), null, 1.4f), 11, 1, Leaf, Red);
            Post(s, 0.34f, 0.5f);
        });
        Area("2", s => Mill(s, 0));
        Area("3", s =>
        {
            // Five spikes that lean to the right, the middle one 0.5 high and the outer ones 0.36.
            // i % 2 is -1 for i = -1, so the test against 0 also alternates the colours on the
            // negative side.
            for (var i = -2; i <= 2; i++)
                s.Part().Cone(V(i * 0.13f, 0, 0), V(i * 0.13f + 0.3f, 0.5f - 0.07f * Math.Abs(i), 0), 0.03f, 0.008f, i % 2 == 0 ? Pink : YoungLeaf);
            Rocks.Boulder(s.Part().At(V(-0.1f, 0, 0.2f), null, 0.7f), 3, 0.6f, 1);
        });
        Area("4", TollBar);
        Area("5", s => Archway(s, false));
        Area("6", Throne);
        Area("7", s => Fort(s, Wood, GreenSkin));
        Area("10", s =>
        {
            // A post with an arm at its top; the glowing egg and its copper cap hang near the
            // arm's end at x = 0.17.
            s.Cone(V(-0.2f, 0, 0), V(-0.2f, 1, 0), 0.06f, 0.05f, Wood);
            s.Part().Cone(V(-0.2f, 0.95f, 0), V(0.16f, 1, 0), 0.05f, 0.04f, Wood);
            s.Part().Egg(V(0.17f, 0.68f, 0.05f), V(0.19f, 0.23f, 0.19f), Fire).Glow(5);
            s.Part().Drum(V(0.17f, 0.88f, 0.05f), V(0.17f, 0.96f, 0.05f), 0.14f, 0.08f, Copper);
        });
        Area("8", s =>
        {
            Oaks.Tree(s.At(V(0, 0.05f, 0), null, 0.6f), 4, 0.9f, Leaf);
            // The water's surface is at 0.06, so the tree, placed at 0.05, stands slightly in it,
            // and the red ball, which reaches from 0.02 to 0.18, seems to float.
            s.Part().Drum(V(0, 0, 0), V(0, 0.06f, 0), 0.55f, 0.55f, Blue);
            s.Part().Ball(V(0.3f, 0.1f, 0.4f), 0.08f, Red);
        });
        Area("9", s => Fort(s, Purple, Gold));
        Area("12", s =>
        {
            Rocks.Boulder(s, 2, 1.4f, 1);
            s.Part().Egg(V(0, 0.2f, 0.4f), V(0.2f, 0.24f, 0.1f), Black).Glow(1);
        });
        Area("13", s => Wares.Star(s, 0.3f, Yellow, 8, 0.5f));
        Area("15", s => Archway(s, true));
        Area("20", s => Fort(s, Red, Fire));
        Area("22", s =>
        {
            s.Box(V(0, 0.22f, 0), V(0.34f, 0.22f, 0.25f), Bone, 0.02f);
            s.Part().Blade(V(0, 0.4f, 0.05f), V(0, 0.85f, 0.05f), V(0, 0, 1), 0.46f, 0.03f, Red);
            s.Pixels(V(-0.15f, 0.24f, 0.4f), Yellow[5], 3, 3, 0.4f);
            s.Part().Box(V(0.12f, 0.15f, 0.27f), V(0.08f, 0.15f, 0.02f), Wood);
        });
        Area("30", s =>
        {
            Ruins.Pillar(s.At(V(-0.2f, 0, 0), null, 0.6f), 1.2f, true);
            Ruins.Pillar(s.Part().At(V(0.25f, 0, 0), null, 0.6f), 0.7f, false);
        });
        Area("31", s =>
        {
            // Skull and jaw are both of bone and belong to one part; the black eyes get parts of
            // their own.
            s.Ball(V(0, 0.06f, 0), 0.22f, Bone);
            s.Box(V(0, -0.14f, 0.06f), V(0.11f, 0.09f, 0.1f), Bone, 0.03f);
            foreach (var x in (ReadOnlySpan<float>)[-0.09f, 0.09f])
                s.Part().Ball(V(x, 0.05f, 0.18f), 0.06f, Black);
        });
        Area("50", s =>
        {
            // Three discs along z, each starting where the last one ends, at 0.06 and 0.09. The
            // smaller rings thus lie in front of the larger ones and not in the same plane.
            s.Drum(V(0, 0, 0), V(0, 0, 0.06f), 0.3f, 0.3f, White);
            s.Part().Drum(V(0, 0, 0.06f), V(0, 0, 0.09f), 0.21f, 0.21f, Red);
            s.Part().Drum(V(0, 0, 0.09f), V(0, 0, 0.12f), 0.1f, 0.1f, Yellow);
        });
        Area("51", s => Wares.Chest(s, Wood, Gold, Red));
        Area("52", s =>
        {
            s.Box(V(0, 0.03f, 0), V(0.24f, 0.13f, 0.14f), DarkSteel, 0.03f);
            Wares.Gem(s.Part().At(V(0, 0.2f, 0)), 0.9f, Ice);
            foreach (var x in (ReadOnlySpan<float>)[-0.14f, 0.14f])
                s.Part().Ball(V(x, -0.14f, 0.12f), 0.08f, Steel);
        });
        Area("55", s => Pines.Tree(s, 5, 0.6f));
        Area("60", s => Wares.Fish(s, Blue, Steel, 0.28f, 0.13f));
        Area("61", s => Wares.Fish(s, Purple, Ice, 0.28f, 0.13f));
        // Both spellings are registered with the same picture, so a lookup by either name finds
        // one.
        foreach (var name in new[] { "mystery", "mystey" })
            Area(name, s =>
            {
                s.Ball(V(0, 0, -0.1f), 0.26f, Navy);
                Question(s.At(V(0, 0, 0.2f), null, 1.6f));
            });
        // The same solids as in the small sign, but drawn through Camera.Fit instead of
        // Wares.Icon. A change to one has to be made in the other too if they are to match.
        Sprite("area_icon_large_mystery", () => Camera.Fit(34, 0, 0, s =>
            {
                s.Ball(V(0, 0, -0.1f), 0.26f, Navy);
                Question(s.At(V(0, 0, 0.2f), null, 1.6f));
            }));
    }

    /// <summary>
    /// The id goes into the sprite's name unchanged, so it has to be different for each area. The
    /// solids are built inside the drawing function, and not when Area is called.
    /// </summary>
    void Area(string id, Action<Solids> build) => Sprite($"area_icon_{id}", () => Wares.Icon(build, 0, 0, 14));
}
