/*
 * Draws the pictures of the fairground: icons and rule boards for three games, the host, large
 * props, scenery, the prize wheel and the parts of the reels. Plan names every sprite and sends
 * models through Large or Big, which differ in how the camera frames them. The rule boards combine
 * small rendered models with pixels drawn by hand. Wheel and Lit both ask Covers which pixels
 * belong to a segment, so the lit segments fit exactly over the wheel.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Pictures for the fairground's windows: the signs and rules of its games, the host, the wheel and the reels.</summary>
public sealed class Fair : Atlas
{
    /// <summary>
    /// The wheel's geometry follows this number, but segmentRamps needs a ramp for each segment;
    /// with fewer, the lookup would throw.
    /// </summary>
    const int Segments = 5;
    const float Rim = 64;
    const float Hub = 15;
    const int RulesWidth = 112;
    const int RulesHeight = 46;

    static readonly Ramp[] segmentRamps = [Red, Yellow, Green, Blue, Purple];

    protected override void Plan()
    {
        // Number 0 is the target, 1 the chest and 2 the cart, in the icons, the rules and the
        // props alike. Keep the three sets in the same order.
        Large(0, s => Target(s, 0.3f));
        Large(1, s => Wares.Chest(s, Red, Gold, White, 1, Gold));
        Large(2, Cart);
        Rules(0, Shooting);
        Rules(1, Choosing);
        Rules(2, Riding);
        for (var i = 0; i < 8; i++)
        {
            var time = i / 8f;
            Sprite($"ludvig_{i}", () => Big(92, 116, 106, s => Ludvig.Welcome(s, time), 1.8f));
        }
        // The target is modelled around its centre. Raised by 0.45 with a radius of 0.42, its
        // lowest point stays 0.03 above the ground.
        Sprite("prop_0", () => Big(90, 90, 76, s => Target(s.At(V(0, 0.45f, 0)), 0.42f), 2));
        Sprite("prop_1", () => Big(90, 90, 76, s => Wares.Chest(s.At(V(0, 0.3f, 0), null, 1.7f), Red, Gold, White, 1, Gold), 1.8f));
        Sprite("prop_2", () => Big(90, 90, 76, s => Cart(s.At(V(0, 0.35f, 0), null, 1.9f)), 1.8f));
        Sprite("dungeon_prop_fortress", () => Big(90, 90, 76, Palisade, 1.8f));
        Sprite("dungeon_prop_temple", () => Big(90, 90, 76, Temple, 1.8f));
        Sprite("dungeon_prop_castle", () => Big(90, 90, 76, Keep, 1.8f));
        Sprite("curtain", Curtain);
        Sprite("boards", Boards);
        Sprite("wheel", Wheel);
        for (var i = 0; i < Segments; i++)
        {
            // A for loop has a single i for all its rounds, and a function that ran later would
            // see its final value, 5. The copy gives each function its own segment.
            var segment = i;
            Sprite($"wheel_lit_{i}", () => Lit(segment));
        }
        Sprite("reel", () => new Picture(36, 108).Bevel(0, 0, 36, 108, Leather, 2, 3).Rect(3, 3, 30, 100, Gold[2]).Rect(4, 4, 28, 98, Black[1]));
        // Four nested frames leave the middle, 28 by 26 pixels, unpainted, so that the reel shows
        // through.
        Sprite("reel_window", () =>
            new Picture(36, 34).Frame(0, 0, 36, 34, Black[0]).Frame(1, 1, 34, 32, Gold[4]).Frame(2, 2, 32, 30, Gold[2]).Frame(3, 3, 30, 28, Black[0])
        );
        // Dividing by 40 as whole numbers and multiplying again cuts the fade into bands. Row 0
        // gives 230 and becomes 200; row 15 gives 115 and becomes 80.
        Sprite("reel_shade", () => new Picture(28, 34).Paint((_, y) => y < 26 ? new Ink(0x16122a, (int)(230 * (1 - y / 30)) / 40 * 40) : Ink.None));
        Sprite("reel_cell", () => new Picture(26, 26).Plate(0, 0, 26, 26, 2, Black[0]).Plate(1, 1, 24, 24, 1, Navy[2]).Rect(2, 2, 22, 1, Navy[3]));
        Sprite("reel_cell_won", () => new Picture(28, 28).Plate(0, 0, 28, 28, 2, Gold[1]).Plate(1, 1, 26, 26, 1, Gold[4]).Rect(2, 2, 24, 24, Gold[3]));
    }

    void Large(int id, Action<Solids> build) => Sprite($"minigame_icon_large_{id}", () => Camera.Fit(34, 0, 0, build));

    static Picture Big(int width, int height, int ground, Action<Solids> build, float size)
    {
        var solids = new Solids(0, 14);
        build(solids.At(V(0, 0, 0), null, size));
        return Camera.Draw(solids, width, height, width / 2, ground);
    }

    static void Target(Solids s, float size)
    {
        // Each disc is a quarter of the full size smaller than the one before and 0.03 further
        // forward, so every ring stays visible. For size 0.3 the radii are 0.3, 0.225, 0.15 and
        // 0.075. The arrow does not grow with the size.
        for (var i = 0; i < 4; i++)
            s.Part().Drum(V(0, 0, i * 0.03f), V(0, 0, 0.04f + i * 0.03f), size * (1 - i * 0.25f), size * (1 - i * 0.25f), i % 2 == 0 ? Red : White);
        s.Part().Cone(V(0.02f, 0.02f, 0.14f), V(0.3f, 0.22f, 0.45f), 0.02f, 0.02f, Wood);
        s.Part().Ball(V(0.3f, 0.22f, 0.45f), 0.05f, Blue);
    }

    static void Cart(Solids s)
    {
        for (var i = -1; i <= 1; i++)
            s.Part().Ball(V(0.13f * i, i == 0 ? 0.16f : 0.11f, -0.02f), 0.1f, Green).Glow(i == 0 ? 4 : 3);
        s.Part().Blade(V(0, 0.08f, 0.12f), V(0, -0.14f, 0.12f), V(0, 0, 1), 0.26f, 0.2f, Wood);
        s.Part().Box(V(0, 0.08f, 0.13f), V(0.27f, 0.025f, 0.03f), Steel);
        foreach (var x in (ReadOnlySpan<float>)[-0.13f, 0.13f])
            s.Part().Drum(V(x, -0.18f, 0.14f), V(x, -0.18f, 0.19f), 0.075f, 0.075f, DarkSteel);
    }

    /// <summary>
    /// The door stands on the ground and reaches z = 0.18, so the wall behind it must end before
    /// that.
    /// </summary>
    static void Door(Solids s, float height) => s.Part().Box(V(0, height / 2, 0.16f), V(0.13f, height / 2, 0.02f), Black).Glow(1);

    static void Palisade(Solids s)
    {
        for (var i = -4; i <= 4; i++)
        {
            // The bit test gives 1 for odd numbers below zero too, where -3 % 2 would give -1. The
            // posts therefore alternate between 0.62 and 0.67 on both sides.
            var top = 0.62f + 0.05f * (i & 1);
            s.Part().Cone(V(0.14f * i, 0, 0), V(0.14f * i, top, 0), 0.075f, 0.07f, Wood);
            s.Cone(V(0.14f * i, top, 0), V(0.14f * i, top + 0.14f, 0), 0.07f, 0.01f, Wood);
        }
        s.Part().Box(V(0, 0.48f, 0.1f), V(0.6f, 0.03f, 0.03f), Leather);
        Door(s, 0.4f);
        s.Part().Box(V(0, 0.62f, 0.14f), V(0.12f, 0.12f, 0.02f), Red);
        s.Part().Ball(V(0, 0.63f, 0.17f), 0.055f, Bone);
    }

    static void Temple(Solids s)
    {
        // This step reaches further forward than the door and covers its lowest 0.08.
        s.Part().Box(V(0, 0.04f, 0.1f), V(0.6f, 0.04f, 0.16f), Stone);
        s.Part().Box(V(0, 0.36f, -0.05f), V(0.42f, 0.3f, 0.1f), Stone);
        Door(s, 0.5f);
        foreach (var x in (ReadOnlySpan<float>)[-0.34f, 0.34f])
            s.Part().Drum(V(x, 0.08f, 0.12f), V(x, 0.62f, 0.12f), 0.075f, 0.065f, Stone);
        s.Part().Box(V(0, 0.68f, 0.08f), V(0.52f, 0.06f, 0.14f), Stone);
        s.Part().Box(V(0, 0.79f, 0.06f), V(0.32f, 0.05f, 0.1f), Stone);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-0.46f, 0.74f), (-0.32f, 0.77f), (0.4f, 0.75f), (0.5f, 0.1f), (-0.52f, 0.1f)])
            s.Part().Ball(V(x, y, 0.2f), 0.07f, Leaf);
    }

    static void Keep(Solids s)
    {
        s.Part().Box(V(0, 0.3f, 0), V(0.4f, 0.3f, 0.1f), DarkSteel);
        for (var i = -1; i <= 1; i++)
            s.Part().Box(V(0.2f * i, 0.64f, 0.04f), V(0.05f, 0.05f, 0.06f), DarkSteel);
        Door(s, 0.38f);
        s.Ball(V(0, 0.16f, 0.19f), 0.07f, Fire).Glow(4);
        foreach (var x in (ReadOnlySpan<float>)[-0.44f, 0.44f])
        {
            // The towers stand at 0.44 with a radius of 0.15, so they overlap the ends of the
            // wall, which stops at 0.4.
            s.Part().Drum(V(x, 0, 0.05f), V(x, 0.72f, 0.05f), 0.15f, 0.14f, DarkSteel);
            s.Part().Cone(V(x, 0.72f, 0.05f), V(x, 1.08f, 0.05f), 0.19f, 0.01f, Purple);
            s.Ball(V(x, 0.5f, 0.2f), 0.035f, Fire).Glow(5);
        }
    }

    /// <summary>
    /// The scenes use fixed pixel positions on this board, so a new board size means moving their
    /// contents as well.
    /// </summary>
    void Rules(int id, Action<Picture> draw) => Sprite($"minigame_icon_rules_{id}", () =>
        {
            var board = new Picture(RulesWidth, RulesHeight)
                .Plate(0, 0, RulesWidth, RulesHeight, 2, Leather[1])
                .Plate(1, 1, RulesWidth - 2, RulesHeight - 2, 1, Navy[2]);
            board.Rect(2, 2, RulesWidth - 4, 1, Navy[1]);
            draw(board);
            return board;
        });

    /// <summary>
    /// The position is the middle of the model: size 18 at (24, 11) is stamped from (15, 2).
    /// </summary>
    static void Thing(Picture board, int x, int y, Action<Solids> build, int size = 24) =>
        board.Stamp(Camera.Fit(size, 0, 0, build), x - size / 2, y - size / 2);

    /// <summary>An arrow from one scene of the rules to the next.</summary>
    static void Then(Picture board, int x, int y) => board.Letters(x, y - 3, "#......\n##.....\n######.\n#######\n######.\n##.....\n#......", ('#', Yellow[4]));

    static void Shooting(Picture board)
    {
        board.Rect(8, 16, 60, 1, Leather[4]).Rect(8, 17, 60, 1, Leather[2]);
        Thing(board, 24, 11, s => Target(s, 0.3f), 18);
        Thing(board, 52, 11, s => Wares.Pot(s), 16);
        // The dashes share column 24 with the target and the bow. The bow is stamped afterwards
        // and lies over the lowest ones.
        for (var y = 22; y < 40; y += 4)
            board.Rect(24, y, 1, 2, White[4]);
        Thing(board, 24, 38, s => Wares.Bow(s, Wood, Red), 14);
        Then(board, 72, 23);
        Thing(board, 94, 23, s => Target(s, 0.3f), 30);
        board.Letters(78, 4, "#.#\n.#.\n#.#", ('#', Yellow[4]));
    }

    static void Choosing(Picture board)
    {
        for (var i = 0; i < 3; i++)
        {
            // Only the middle chest wins: it gets gold and a coin, the others black and a bomb.
            var coin = i == 1;
            Thing(board, 14 + i * 17, 30, s => Wares.Chest(s, Red, Gold, White, 1, coin ? Gold : Black), 16);
            if (coin)
                Thing(board, 14 + i * 17, 14, s => Wares.Coin(s, 0), 11);
            else
                Thing(board, 14 + i * 17, 14, s => Wares.Bomb(s, Black, Fire), 11);
        }
        Then(board, 60, 23);
        Thing(board, 79, 27, s => Wares.Chest(s, Red, Gold, White), 17);
        Thing(board, 100, 27, s => Wares.Chest(s, Red, Gold, White), 17);
        for (var x = -11; x <= 11; x++)
        {
            // A parabola that is 7 at the middle and 0 at both ends; x = 5 gives 5.55, cut to 5.
            // The upper arc rises from row 16 to 9, and the lower one sinks half as far, from 37
            // to 40. With an arrowhead at opposite ends, they show two chests changing places.
            var rise = (int)(7 * (1 - x * x / 121f));
            board.Rect(89 + x, 16 - rise, 1, 1, Yellow[4]).Rect(89 + x, 37 + rise / 2, 1, 1, Yellow[4]);
        }
        board.Letters(98, 13, "#.#\n###\n.#.", ('#', Yellow[4])).Letters(77, 35, ".#.\n###\n#.#", ('#', Yellow[4]));
    }

    static void Riding(Picture board)
    {
        board.Rect(4, 38, 104, 1, Steel[3]).Rect(4, 39, 104, 1, Steel[1]);
        for (var x = 6; x < 106; x += 7)
            board.Rect(x, 40, 4, 2, Leather[3]);
        Thing(board, 16, 29, Cart, 17);
        Thing(board, 52, 32, s => s.Egg(V(0, 0, 0), V(0.3f, 0.22f, 0.2f), Stone), 14);
        Thing(board, 52, 12, Cart, 17);
        // Drawn after the rails and sleepers, this black box covers all four of their rows and
        // makes a gap in the track.
        board.Rect(84, 38, 14, 4, Black[0]);
        // Five marks climb from row 30 to row 14, and 104 - x mirrors them, so that the cart's
        // path leads over the stone at column 52 and down again.
        for (var x = 27; x < 44; x += 4)
            board.Rect(x, 30 - (x - 27), 2, 1, Yellow[4]).Rect(104 - x, 30 - (x - 27), 2, 1, Yellow[4]);
        for (var i = 0; i < 3; i++)
            Thing(board, 76 + i * 12, 12, s => Wares.Gem(s, 1, Green), 9);
    }

    static Picture Curtain() =>
        new Picture(176, 150).Paint(
            (x, y) =>
            {
                // The inner sine shifts the phase, which makes the folds uneven in width. The fold
                // depends on x alone, so the folds hang straight down.
                var fold = Sin(x * 0.44f + 0.9f * Sin(x * 0.13f));
                var hem = 142 + 3 * Sin(x * 0.44f);
                if (y > hem)
                    return Ink.None;
                // The last four pixels above the wavy hem are gold. At x = 0 the hem is 142, so
                // rows 139 to 142 are gold and everything below stays empty.
                if (y > hem - 4)
                    return Gold[fold > 0 ? 4 : 2];
                return Red[
                    fold > 0.72f ? 4
                    : fold > -0.1f ? 3
                    : fold > -0.75f ? 2
                    : 1
                ];
            }
        );

    /// <summary>
    /// The first match wins, so the bright top edge beats the seam that row 0 would otherwise get.
    /// Boards are 12 rows high. Joints repeat every 61 pixels and shift from board to board: at 0,
    /// 61 and 122 in the first, at 24, 85 and 146 in the second.
    /// </summary>
    static Picture Boards() =>
        new Picture(176, 60).Paint(
            (x, y) =>
                y < 2 ? Wood[5]
                : (int)y % 12 == 0 ? Leather[1]
                : ((int)x + (int)y / 12 * 37) % 61 == 0 ? Leather[1]
                : Wood[(int)y / 12 % 2 == 0 ? 3 : 2]
        );

    /// <summary>The index of the wheel's segment at this position; the five segments run clockwise from the top.</summary>
    static int SegmentAt(float x, float y) => (int)((Atan2(x, -y) / Tau + 1) % 1 * Segments) % Segments;

    static Picture Wheel()
    {
        var wheel = new Picture(136, 136)
            .Oval(68, 68, 68, 68, Black[0])
            .Oval(68, 68, 67, 67, Gold[2])
            .Oval(68, 67, 66, 66, Gold[4])
            .Oval(68, 68, 65, 65, Black[0]);
        // Pixels 0 to 135 have their middle at 67.5. This dark disc remains visible as lines
        // between the segments, which keep 1.2 pixels away from each edge.
        wheel.Where((x, y) => Within(x - 67.5f, y - 67.5f, Rim), Black[1]);
        for (var i = 0; i < Segments; i++)
        {
            var segment = i;
            wheel.Where((x, y) => Covers(x - 67.5f, y - 67.5f, segment, 1.2f), segmentRamps[i][2]);
            wheel.Where((x, y) => Covers(x - 67.5f, y - 67.5f, segment, 1.2f) && Sqrt(Pow(x - 67.5f, 2) + Pow(y - 67.5f, 2)) > Rim - 4, segmentRamps[i][3]);
        }
        // Twenty studs are 18 degrees apart, four to a segment. The number must stay even for the
        // two colours to alternate all the way round.
        for (var i = 0; i < 20; i++)
        {
            var (x, y) = (67.5f + 65.5f * Sin(i * Tau / 20), 67.5f - 65.5f * Cos(i * Tau / 20));
            wheel.Oval(x + 0.5f, y + 0.5f, 2, 2, i % 2 == 0 ? Yellow[5] : Red[3]);
        }
        return wheel
            .Oval(68, 68, Hub, Hub, Black[0])
            .Oval(68, 68, Hub - 1, Hub - 1, Gold[2])
            .Oval(68, 67.5f, Hub - 2.5f, Hub - 2.5f, Gold[4])
            .Oval(67, 66, 4, 4, Gold[5]);
    }

    static Picture Lit(int segment)
    {
        var light = new Picture(136, 136);
        // The gap is smaller than the wheel's 1.2, so the light spreads over part of the dark
        // lines. Size and centre must match those in Wheel.
        light.Where((x, y) => Covers(x - 67.5f, y - 67.5f, segment, 0.4f), segmentRamps[segment][4]);
        // Pixels that pass the narrow gap but fail the wide one form a white strip along the two
        // straight edges; the rim and hub get none.
        light.Where((x, y) => Covers(x - 67.5f, y - 67.5f, segment, 0.4f) && !Covers(x - 67.5f, y - 67.5f, segment, 2.2f), White[5]);
        return light;
    }

    static bool Within(float x, float y, float radius) => x * x + y * y < radius * radius;

    /// <param name="gap">The number of pixels left free along the segment's straight edges.</param>
    static bool Covers(float x, float y, int segment, float gap)
    {
        // The segment must be checked as well, because the distances below have no sign and would
        // also accept pixels on the far side of an edge.
        if (!Within(x, y, Rim) || Within(x, y, Hub) || SegmentAt(x, y) != segment)
            return false;
        return Edge(segment) > gap && Edge(segment + 1) > gap;

        // The distance from the line through the centre along this edge. For (10, -40) in segment
        // 0 it is 10 to the first edge and about 35 to the second, so the pixel is covered.
        float Edge(int edge) => Abs(x * Cos(edge * Tau / Segments) + y * Sin(edge * Tau / Segments));
    }
}
