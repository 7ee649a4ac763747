/*
 * Draws a small framed flag for each language as a sprite named icon_flag_ plus the language. Flag
 * makes an empty cloth, lets the given function paint on it, and stamps it one pixel inside a dark
 * plate. The painters change the cloth in place, so their results aren't used.
 */
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The flags beside the game's languages.</summary>
public sealed partial class UI
{
    /// <summary>
    /// The size of the cloth without its frame. Upright, Union and Taegeuk also use fixed positions
    /// that fit 16 by 11, so a new size means changing them too.
    /// </summary>
    const int FlagWide = 16;
    const int FlagHigh = 11;

    void Flags()
    {
        Flag("english", Union);
        Flag("chinese", flag =>
            flag.Rect(0, 0, FlagWide, FlagHigh, 0xd83a34)
                .Letters(2, 2, "  s  \nsssss\n sss \n s s ", ('s', 0xfcd84a))
                .Rect(8, 2, 1, 1, 0xfcd84a)
                .Rect(9, 4, 1, 1, 0xfcd84a)
                .Rect(8, 6, 1, 1, 0xfcd84a)
        );
        Flag("korean", Taegeuk);
        Flag("japanese", flag => flag.Rect(0, 0, FlagWide, FlagHigh, 0xfffcec).Oval(8, 5.5f, 3.1f, 3.1f, 0xd83a4a));
        Flag("german", flag => flag.Steps(0, 0, FlagWide, FlagHigh, 0x2a2438, 0xd83a34, 0xf9ce48));
        // Yellow is listed twice to take two of the four bands, double the share of either red.
        Flag("spanish", flag => flag.Steps(0, 0, FlagWide, FlagHigh, 0xd83a34, 0xf9ce48, 0xf9ce48, 0xd83a34).Rect(3, 4, 3, 3, 0xb8543c));
        Flag("french", flag => Upright(flag, 0x3c5cb4, 0xfffcec, 0xd83a4a));
        Flag("italian", flag => Upright(flag, 0x38a24a, 0xfffcec, 0xd83a4a));
        Flag("portuguese", flag =>
            flag.Rect(0, 0, FlagWide, FlagHigh, 0xd83a34).Rect(0, 0, 6, FlagHigh, 0x2a8048).Oval(6, 5.5f, 2.6f, 2.6f, 0xf9ce48).Rect(5, 4, 2, 3, 0xfffcec)
        );
        Flag("russian", flag => flag.Steps(0, 0, FlagWide, FlagHigh, 0xfffcec, 0x3c5cb4, 0xd83a4a));
    }

    void Flag(string language, Action<Picture> draw) => Sprite("icon_flag_" + language, () =>
        {
            var cloth = new Picture(FlagWide, FlagHigh);
            draw(cloth);
            return new Picture(FlagWide + 2, FlagHigh + 2).Plate(0, 0, FlagWide + 2, FlagHigh + 2, 1, Leather[0]).Stamp(cloth, 1, 1);
        });

    /// <summary>
    /// The widths 5, 6 and 5 add up to 16, with the odd pixel in the middle stripe.
    /// </summary>
    static void Upright(Picture flag, Ink left, Ink middle, Ink right) =>
        flag.Rect(0, 0, 5, FlagHigh, left).Rect(5, 0, 6, FlagHigh, middle).Rect(11, 0, 5, FlagHigh, right);

    static void Union(Picture flag)
    {
        flag.Rect(0, 0, FlagWide, FlagHigh, 0x34509c);
        // The white diagonals are shifted one pixel to either side and the red one comes last,
        // which leaves it a white edge on both sides. The upright cross then covers the middle.
        foreach (var (shift, ink) in new (int, Ink)[] { (-1, 0xfffcec), (1, 0xfffcec), (0, 0xd83a4a) })
            flag.Line(shift, 0, 15 + shift, 10, ink).Line(15 + shift, 0, shift, 10, ink);
        flag.Rect(6, 0, 4, FlagHigh, 0xfffcec).Rect(0, 4, FlagWide, 3, 0xfffcec).Rect(7, 0, 2, FlagHigh, 0xd83a4a).Rect(0, 5, FlagWide, 1, 0xd83a4a);
    }

    static void Taegeuk(Picture flag)
    {
        flag.Rect(0, 0, FlagWide, FlagHigh, 0xfffcec)
            .Where((x, y) => (x - 8) * (x - 8) + (y - 5.5f) * (y - 5.5f) < 10 && y < 5.5f + (x < 8 ? 1 : -1), 0xd83a4a)
            .Where((x, y) => (x - 8) * (x - 8) + (y - 5.5f) * (y - 5.5f) < 10 && y >= 5.5f + (x < 8 ? 1 : -1), 0x34509c);
        // Each corner mark is two pixels square, a dark row over a lighter one, and one pixel from
        // the cloth's edges.
        foreach (var (x, y) in new[] { (1, 1), (13, 1), (1, 8), (13, 8) })
            flag.Rect(x, y, 2, 1, 0x2a2438).Rect(x, y + 1, 2, 1, 0x82799a);
    }
}
