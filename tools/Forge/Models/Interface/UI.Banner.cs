/*
 * Draws the three parts of the banner as separate sprites, each in its own way. The sword is a
 * solid model rendered on a Stage, the ribbon is flat shapes, and the shield is a flat picture
 * with a rendered flame stamped on it. The shield depends most on order: nested plates first, then
 * tints that look for the plates' colours, then studs and flame.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Two swords and a shield that cross the screen before a dangerous place.</summary>
public sealed partial class UI
{
    /// <summary>
    /// The picture is larger than the sword in it, so that the sword has left the screen after it has moved by the picture's length.
    /// </summary>
    const int SwordRoom = 176;

    void Banner()
    {
        Sprite("banner_sword", () => new Stage(SwordRoom, SwordRoom).Model(s => GreatSword(s.At(V(0, 0, 0), Turn(0, 0, 45), 1.4f)), 0).Picture);
        Sprite("banner_shield", Shield);
        Sprite("banner_ribbon", Ribbon);
    }

    /// <summary>
    /// The sword is built upright along y, from the pommel at about -1.73 to the tip at 1.9.
    /// Banner's placement turns it by 45 degrees and enlarges it, so sizes here are those before
    /// scaling.
    /// </summary>
    static void GreatSword(Solids s)
    {
        s.Blade(V(0, -0.9f, 0), V(0, 1.9f, 0), V(0, 0, 1), 0.3f, 0.12f, Steel);
        s.Part().Box(V(0, 0.3f, 0.07f), V(0.035f, 1.15f, 0.03f), Steel, 0.01f);
        s.Part().Box(V(0, -0.95f, 0.05f), V(0.46f, 0.09f, 0.1f), Gold, 0.05f);
        foreach (var x in (ReadOnlySpan<float>)[-0.48f, 0.48f])
            s.Part().Ball(V(x, -0.92f, 0.05f), 0.13f, Gold);
        s.Part().Cone(V(0, -1, 0), V(0, -1.5f, 0), 0.09f, 0.09f, Leather);
        s.Part().Ball(V(0, -1.58f, 0), 0.15f, Gold);
        s.Part().Ball(V(0, -0.94f, 0.16f), 0.09f, Red);
    }

    static Picture Shield()
    {
        var shield = new Picture(62, 70);
        Plate(0, Black[0]);
        Plate(1, Gold[2]);
        Plate(2, Gold[4]);
        Plate(5, Gold[2]);
        Plate(6, Black[1]);
        Plate(7, Navy[3]);
        // The shield's left half is lit.
        Tint(Navy[3], Navy[4], (x, y) => x < 31);
        // Tints build on each other, since each one matches the colour left by the last. A point
        // at (10, 30) goes from Navy[3] to [4] and then [5], while (50, 30) misses both steps and
        // is darkened to [2].
        Tint(Navy[4], Navy[5], (x, y) => x < 12 || y < 12);
        Tint(Navy[3], Navy[2], (x, y) => x > 46 || y > 44);
        Tint(Gold[4], Gold[3], (x, y) => x + y > 70);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(3, 4), (55, 4), (4, 34), (54, 34), (29, 62)])
            shield.Oval(x + 2, y + 2, 2.2f, 2.2f, Gold[5]).Oval(x + 2.5f, y + 2.5f, 1.2f, 1.2f, Gold[3]);
        // The flame comes after the tints, which would recolour any matching pixel in it. At x 14
        // its width of 34 is centred on the shield's middle, 31.
        var fire = new Stage(34, 44);
        Ember(fire, 0.15f, 1.1f);
        return shield.Stamp(fire.Picture, 14, 10);

        void Tint(Ink from, Ink to, Func<float, float, bool> where) => shield.Where((x, y) => shield[(int)x, (int)y] == from && where(x, y), to);

        // A larger rim gives a smaller plate, and what stays visible of the plate below is a
        // border. With rim 5 the tip is at 63.5 and the lower corners are at x 11 and 51.
        void Plate(float rim, Ink ink) =>
            shield.Polygon(
                ink,
                (rim, rim),
                (31, rim + 3),
                (62 - rim, rim),
                (62 - rim, 34),
                (55 - rim * 0.8f, 52),
                (31, 70 - rim * 1.3f),
                (7 + rim * 0.8f, 52),
                (rim, 34)
            );
    }

    /// <summary>A cloth ribbon for a name, with its ends folded behind it.</summary>
    static Picture Ribbon()
    {
        var ribbon = new Picture(166, 34);
        foreach (var left in (ReadOnlySpan<bool>)[true, false])
        {
            // Mirrors an x for the right end: 30 becomes 136. The 166 is the picture's width and
            // must change with it.
            float X(float x) => left ? x : 166 - x;
            ribbon.Polygon(Black[0], (X(0), 8), (X(30), 8), (X(30), 34), (X(0), 34), (X(8), 21));
            ribbon.Polygon(Red[2], (X(2.5f), 9), (X(29), 9), (X(29), 33), (X(2.5f), 33), (X(10), 21));
            ribbon.Polygon(Red[1], (X(18), 9), (X(29), 9), (X(29), 33), (X(18), 28));
        }
        // The band is painted last to hide the inner parts of both ends, which hang out below it.
        return ribbon
            .Rect(17, 0, 132, 28, Black[0])
            .Rect(18, 1, 130, 26, Red[3])
            .Rect(18, 1, 130, 2, Red[5])
            .Rect(18, 3, 130, 8, Red[4])
            .Rect(18, 23, 130, 4, Red[2])
            .Rect(18, 4, 130, 1, Gold[4])
            .Rect(18, 22, 130, 1, Gold[3]);
    }
}
