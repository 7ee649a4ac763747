/*
 * Draws small airborne sprites as pixel art on a 16 by 16 canvas with its pivot at 8, 8. Plan
 * registers each animation with a function that turns the time t into a picture. Pixel, Dot, Glow
 * and Burst make these pictures and start from a new Picture on each call, so frames share no
 * state. Shapes are rows of text whose letters are mapped to inks.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Small things in the air: tumbling petals and leaves, seeds, rain, insects, and dust in the light.</summary>
public sealed class Drifting : Figure
{
    const int Frames = 8;

    /// <summary>
    /// The wings go up, level, down and level again, so the second and fourth pictures are the
    /// same. The index (int)(t * 4) needs t to stay below 1.
    /// </summary>
    static readonly string[] Gull =
    [
        "kg.......gk\n.gww...wwg.\n...wwwww...\n.....w.....",
        "...........\nkgwww.wwwgk\n....www....\n.....w.....",
        "...........\n...wwwww...\n.gww.w.wwg.\nkg...w...gk",
        "...........\nkgwww.wwwgk\n....www....\n.....w.....",
    ];

    protected override string Folder => "air";
    protected override int Width => 16;
    protected override int Height => 16;
    protected override int PivotX => 8;
    protected override int PivotY => 8;

    protected override void Plan()
    {
        Tumbling("petal", Pink);
        Tumbling("white_petal", White);
        Tumbling("leaf", Leaf);
        Tumbling("autumn_leaf", Orange);
        Loop("seed_idle", 4, 10, t => Pixel("..w..\n.www.\nw.w.w\n..b..\n..b..", (int)(t * 4) % 2, 0, ('w', White[5]), ('b', Leather[3])));
        Butterfly("butterfly", Yellow);
        Butterfly("blue_butterfly", Blue);
        Firefly();
        Tumbling("chaff", Yellow);
        Tumbling("ling", Purple);
        Loop("rain_idle", 1, 10, _ => Pixel("..w\n..w\n.w.\n.w.\n.b.\nb..\nb..", 0, 0, ('w', White[3]), ('b', White[2])));
        Loop("snow_idle", 4, 12, t => Pixel(t < 0.5f ? "ww\nww" : ".w.\nwww\n.w.", 0, 0, ('w', White[5])));
        Loop("gust_idle", 4, 6, t =>
            Pixel(
                t < 0.5f ? "..........ww..\n............w.\nbbwwwwwwwwww.." : "...........ww.\n.............w\n.bbbwwwwwwwww.",
                0,
                0,
                ('w', White[4]),
                ('b', White[2])
            )
        );
        Loop("gull_idle", 4, 8, t => Pixel(Gull[(int)(t * 4)], 0, 0, ('w', White[5]), ('g', White[3]), ('k', Black[2])));
        Loop("dragonfly_idle", 2, 2, t =>
            Pixel(t < 0.5f ? "ww.b.ww\n..wbw..\n...b...\n...b..." : "...b...\nwwwbwww\n...b...\n...b...", 0, 0, ('w', White[4]), ('b', Blue[4]))
        );
        Loop("ember_idle", 6, 6, t => Dot(
                t < 0.6f ? 2 : 1,
                Orange[
                    t < 0.3f ? 5
                    : t < 0.7f ? 4
                    : 3
                ]
            ));
        Loop("mote_idle", 6, 9, t => Dot(t is > 0.3f and < 0.7f ? 2 : 1, Yellow[5]));
        Loop("ash_idle", 4, 10, t => Dot(t < 0.5f ? 2 : 1, Black[4]));
    }

    /// <summary>A tumbling leaf or petal, seen from its flat side, its edge and its back in turn.</summary>
    void Tumbling(string name, Ramp ramp)
    {
        // Frames must equal the number of shapes, because t * Frames is the index. The empty
        // second row of the fourth shape counts in the centring and puts its edge at row 7 instead
        // of 8.
        string[] shapes = [".aa.\naaab\n.bb.", ".aa\naab\n.b.", "aa\nab", "aaa\n...", ".bb\nbba\n.b.", "bbb.\nbbba\n.aa.", "bb\nab", "..a\n.ab\nab."];
        Loop(name + "_idle", Frames, 6, t => Pixel(shapes[(int)(t * Frames)], 0, 0, ('a', ramp[4]), ('b', ramp[3])));
    }

    void Butterfly(string name, Ramp ramp)
    {
        string[] wings = ["ab.ba\naabaa\n.a.a.", ".aba.\n.aba.\n.a.a.", "..b..\n..b..\n..b..", ".aba.\n.aba.\n.a.a."];
        // Dividing the frame number by two holds each height for two frames: 0 and 1 stay level, 2
        // and 3 are a pixel lower.
        Loop(name + "_idle", 4, 4, t => Pixel(wings[(int)(t * 4)], 0, (int)(t * 4) / 2 % 2, ('a', ramp[4]), ('b', Black[1])));
        Once(name + "_die", 4, 3, t => Burst(t, ramp));
    }

    /// <summary>A firefly that glows and fades again.</summary>
    void Firefly()
    {
        Once("firefly_start", 4, 6, t => Dot(t < 0.5f ? 0 : 1, Venom[3]));
        Loop("firefly_idle", 10, 6, t => Glow(0.5f + 0.5f * Ease.Wave(t)));
        Once("firefly_die", 4, 3, t => Burst(t, Venom));
    }

    Picture Glow(float bright)
    {
        var picture = new Picture(Width, Height);
        // The halo covers pixels 6 to 9 and has to be drawn first, as the core at 7 and 8 lies on
        // top of it.
        if (bright > 0.55f)
            picture.Letters(6, 6, ".a..\naaaa\naaaa\n..a.", ('a', Venom[3]));
        return picture.Letters(7, 7, "ab\nba", ('a', bright > 0.3f ? Venom[5] : Venom[3]), ('b', bright > 0.7f ? Venom[5] : Venom[4]));
    }

    Picture Burst(float t, Ramp ramp)
    {
        var picture = new Picture(Width, Height);
        // The four sparks start one pixel from the centre and move out a pixel for each fifth of
        // t; at t = 1 they would be 6 away, at 2 and 14, still inside the canvas.
        var far = 1 + (int)(t * 5);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, 0), (1, 0), (0, -1), (0, 1)])
            picture[8 + x * far, 8 + y * far] = ramp[t < 0.6f ? 5 : 4];
        return picture;
    }

    Picture Pixel(string rows, int x, int y, params (char, Ink)[] inks)
    {
        var lines = rows.Split('\n');
        // Only the first row's length is measured, so the rows of a shape need equal lengths to be
        // centred. Odd sizes round down: the gull, 11 by 4, starts at 8 - 5 = 3 and 8 - 2 = 6.
        return new Picture(Width, Height).Letters(8 - lines[0].Length / 2 + x, 8 - lines.Length / 2 + y, rows, inks);
    }

    Picture Dot(int size, Ink ink) => new Picture(Width, Height).Rect(8 - size / 2, 8 - size / 2, size, size, ink);
}
