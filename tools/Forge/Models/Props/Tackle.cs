using static System.MathF;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>Fishing tackle: the rod, the float, and everything else that an angler holds or throws.</summary>
public sealed class Tackle : Prop
{
    const int RodLength = 42;

    /// <summary>The rod's angle when the hero holds it, in degrees to the right.</summary>
    const float Rest = 10;

    /// <summary>The distance in pixels from the hero's middle to the right hand.</summary>
    const int Hand = 7;

    protected override void Plan()
    {
        foreach (var (rod, reel) in new[] { (DarkSteel, Steel), (White, Navy), (Gold, Red), (Ice, Purple) })
            Variation((Wood, rod), (Leather, reel));
        Once("rod_cast", 11, 3, t =>
            Rod(
                Keys(t, (0, Rest), (0.4f, 84), (0.5f, 80), (0.7f, -22), (0.85f, 16), (1, Rest)),
                Keys(t, (0, 0), (0.45f, -0.3f), (0.6f, -0.8f), (0.75f, 0.4f), (1, 0)),
                1
            )
        );

        Loop("bobber_float", 8, 8, t => Afloat(1.2f * Wave(t), 0, 9 + 4 * t, 0.55f * (1 - t)));
        Loop("bobber_airborne", 4, 3, t => new Stage(40, 40).Picture.Stamp(Float(90 * (int)(4 * t)), 0, 0));
        Once("bobber_land", 9, 3, t => Splash(t, 1).Stamp(Afloat(-7 * Hop(Min(1, 1.6f * t)), 0, 6 + 14 * t, 1 - t), 0, 0));
        Once("bobber_nibble", 10, 3, t => Afloat(-4 * Abs(Sin(2 * PI * t)), 8 * Wave(t), 6 + 12 * t, 1 - t));
        Once("bobber_bite", 14, 3, t => Splash(Min(1, 1.4f * t), 1.5f).Stamp(Afloat(-14 * Min(1, 5 * t), 0, 7 + 16 * t, 1.2f * (1 - t)), 0, 0));
        Loop("bobber_hooked_fight", 8, 3, t => Splash(t, 0.9f).Stamp(Afloat(-5 - 2 * Wave(2 * t), 28 * Wave(t), 6 + 12 * t, 1.1f * (1 - t)), 0, 0));
        Loop("bobber_hooked_nofight", 8, 6, t => Afloat(-5 + Wave(t), 10, 6 + 8 * t, 0.8f * (1 - t)));
        Once("bobber_pullIn", 6, 3, t => Splash(t, 0.8f).Stamp(Float(0), 0, (int)(-8 * t)));
        Once("bobber_reelInStart", 4, 3, t => Afloat(0, 26 * t, 8, 0.7f * t));
        Loop("bobber_reelInLoop", 6, 4, t => Wake(t).Stamp(Afloat(0.8f * Wave(t), 26, 0, 0), 0, 0));
        Once("bobber_reelInEnd", 4, 3, t => Afloat(0, 26 * (1 - t), 8 + 4 * t, 0.7f * (1 - t)));
        foreach (var (size, name) in new[] { (2, "small"), (3, "medium"), (4, "large") })
            Loop($"bobber_shadow_{name}", 1, 60, _ => new Picture(16, 8).Oval(8, 4, size, size / 2f + 0.4f, Black[0]));
        Loop("aim", 8, 5, t => new Stage(56, 32).Ring(0, 0, 16 - 5 * t, 1.6f, 0.5f + 0.6f * t, 0.5f).Ring(0, 0, 5, 1.8f, 1.1f, 0.5f).Burn(Yellow, 3).Picture);
        for (var i = 0; i <= 4; i++)
        {
            var bend = i / 4f;
            Sprite($"rod_{i}", () => Rod(Rest, bend, 1));
        }
    }

    /// <summary>The rod; its lower end is in the hero's hand.</summary>
    /// <param name="lean">The rod's angle in degrees to the right.</param>
    /// <param name="bend">How far the tip bends to the right.</param>
    static Picture Rod(float lean, float bend, float length)
    {
        var picture = new Picture(112, 72) { PivotX = 56, PivotY = 62 };
        var (sin, cos) = SinCos(lean * PI / 180);
        (float X, float Y) last = (0, 0);
        for (var i = 0; i <= 60; i++)
        {
            var up = i / 60f;
            var aside = 27 * bend * up * up * up;
            var along = RodLength * length * up - 15 * Abs(bend) * up * up * up;
            var (x, y) = (aside * cos + along * sin, along * cos - aside * sin);
            // The dark side is drawn first, so that the light side covers it.
            if (up < 0.75f)
                picture.Line(At(last.X + 1).X, At(0, last.Y).Y, At(x + 1).X, At(0, y).Y, up < 0.2f ? Leather[1] : Wood[1]);
            picture.Line(
                At(last.X).X,
                At(0, last.Y).Y,
                At(x).X,
                At(0, y).Y,
                up < 0.2f ? Leather[3]
                    : up > 0.9f ? Wood[5]
                    : Wood[4]
            );
            last = (x, y);
        }
        var reel = At(6 * sin + 2, 6 * cos);
        return picture.Oval(reel.X, reel.Y, 2.6f, 2.6f, Leather[1]).Oval(reel.X, reel.Y, 1.6f, 1.6f, Leather[5]);

        (int X, int Y) At(float x, float y = 0) => ((int)Round(56 + Hand + x), (int)Round(62 - y));
    }

    /// <summary>The whole float in the air, rotated in steps of 90 degrees.</summary>
    static Picture Float(int turn)
    {
        var (dx, dy) = turn switch
        {
            90 => (1, 0),
            180 => (0, 1),
            270 => (-1, 0),
            _ => (0, -1),
        };
        return Body(new Picture(40, 40), 20, 20, dx, dy);
    }

    /// <summary>The float: a red cap, a white belly and a stick through both.</summary>
    static Picture Body(Picture picture, float x, float y, float dx, float dy)
    {
        picture.Line((int)(x - 5 * dx), (int)(y - 5 * dy), (int)(x + 7 * dx), (int)(y + 7 * dy), Black[1]);
        picture.Oval(x + 0.5f, y + 0.5f, 4.6f, 4.6f, Black[0]);
        return picture.Paint(
            (i, j) =>
            {
                var (a, b) = (i - x - 0.5f, j - y - 0.5f);
                if (a * a + b * b > 12.5f)
                    return null;
                var lit =
                    a + b < -2 ? 5
                    : a + b > 2.5f ? 3
                    : 4;
                return a * dx + b * dy > 0.2f ? Red[lit - 1] : White[lit];
            }
        );
    }

    /// <param name="rise">How many pixels the float lies higher in the water than usual.</param>
    /// <param name="lean">The float's angle in degrees to the right.</param>
    /// <param name="ring">The radius of the ripple around the float.</param>
    public static Picture Afloat(float rise, float lean, float ring, float hot)
    {
        var stage = new Stage(40, 40);
        if (hot > 0)
            stage.Ring(0, 0, ring, 1.4f, 1.1f * hot, 0.5f).Burn(Ice, 3);
        var (sin, cos) = SinCos(lean * PI / 180);
        var body = Body(new Picture(40, 40), 20, 18 - Round(rise), sin, -cos);
        // Removes the part under water.
        body.Where((_, y) => y > 21, Ink.None);
        body.Where((x, y) => y is > 20 and < 21 && !body[(int)x, 20].IsNone, Ice[4]);
        return stage.Picture.Stamp(body, 0, 0);
    }

    static Picture Splash(float t, float size) => new Stage(40, 40).Sparks(Ice, 0.1f + 0.8f * t, 3, 7, 2, 13 * size, 3, 6, 30, 150).Picture;

    /// <summary>Two waves that spread behind the float, which moves downwards.</summary>
    static Picture Wake(float t)
    {
        var stage = new Stage(40, 40);
        for (var i = 0; i < 2; i++)
        {
            var far = (t + i / 2f) % 1;
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                stage.Stroke(side * (3 + 7 * far), 1 + 10 * far, side * (6 + 7 * far), 4 + 10 * far, 1.3f, 0.6f, 1.2f * (1 - far));
        }
        return stage.Burn(Ice, 3).Picture;
    }
}
