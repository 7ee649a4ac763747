/*
 * Draws two still pictures for the shooting range: a wooden rail built from boxes, and the end of
 * an arrow painted letter by letter from a 9 by 9 grid.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The rail on which the targets of the shooting range slide.</summary>
public sealed class Range : Figure
{
    const float Half = 2.9f;

    protected override string Folder => "minigames";
    protected override int Width => 200;
    protected override int Height => 40;
    protected override int PivotY => 26;

    protected override void Plan()
    {
        Loop("track", 1, 10, (s, _) => Track(s)).Still();
        Loop("arrow_on_pile", 1, 10, _ => Tail()).Still();
    }

    /// <summary>An arrow on the pile, seen from its feathered end.</summary>
    static Picture Tail() =>
        new Picture(9, 9).Letters(
            0,
            0,
            """
            ...###...
            ..#wrw#..
            .#w.r.w#.
            #ww.r.ww#
            #rrrbrrr#
            #ww.r.ww#
            .#w.r.w#.
            ..#wrw#..
            ...###...
            """,
            ('#', Black[0]),
            ('w', White[5]),
            ('r', Red[4]),
            ('b', Wood[3]),
            ('.', White[3])
        );

    static void Track(Solids s)
    {
        s.Box(V(0, 0.1f, 0), V(Half, 0.1f, 0.16f), Wood);
        s.Part().Box(V(0, 0.22f, 0.02f), V(Half, 0.025f, 0.05f), Steel);
        // Counting starts 0.2 inside the left end: x runs -2.7, -2.2 and so on to 2.8, which gives
        // twelve straps, and the next value, 3.3, lies past Half. Another Half or step also
        // changes the gap at the right end, now 0.1.
        for (var x = -Half + 0.2f; x <= Half; x += 0.5f)
        {
            s.Part().Box(V(x, 0.1f, 0.17f), V(0.03f, 0.09f, 0.01f), DarkLeather);
            s.Pixels(V(x, 0.14f, 0.2f), Gold[4], 1, 1, 0.1f);
        }
    }
}
