/*
 * Builds collectable objects, each with an idle loop and a short death clip. Coins and emeralds
 * animate themselves from t; the others are fixed shapes that Still makes hover and glint. Find
 * turns the same builder into the death clip, so a changed shape shows up in both. One shadow
 * sprite serves them all and doesn't follow the hover.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Things on the road that the hero collects: they turn or glitter, and disappear in a sparkle.</summary>
public sealed class Finds : Prop
{
    protected override int Width => 48;
    protected override int Height => 56;
    protected override int PivotY => 40;

    protected override void Plan()
    {
        Loop("coin_idle", 8, 5, (s, t) => Coin(s, t, Gold));
        Find("coin", (s, t) => Coin(s, t, Gold), Gold);
        Loop("emerald_idle", 8, 5, Emerald);
        Find("emerald", Emerald, Green);
        Still("coin_bag", s => Bag(s, 1.1f, Leather, Gold), Gold);
        Still("xp_bag", s => Bag(s, 0.85f, Blue, Ice), Ice);
        Still("large_xp_bag", s => Bag(s, 1.15f, Blue, Ice), Ice);
        Still("gem", Gem, Ice);
        Still("wrench", Wrench, Yellow);
        Still("axe", Axe, Steel);
        Still("book", Book, Pink);
        Still("key", Key, Gold);
        Sprite("shadow", () => new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY }.Oval(PivotX + 1, PivotY + 1, 6, 2.5f, Ink.Black));
    }

    /// <summary>A find that hovers slightly, with an occasional glint.</summary>
    void Still(string name, Action<Solids> build, Ramp glint)
    {
        Loop(name + "_idle", 8, 7, (s, t) =>
        {
            build(s.At(V(0, 0.04f + 0.03f * Ease.Wave(t), 0)));
            // The glint shows only in the first 0.3 of the loop and slides right and down, from x
            // -0.08 towards 0.1, at a depth of 0.4 in front of the object.
            if (t < 0.3f)
                s.Pixels(V(-0.08f + t * 0.6f, 0.36f - t * 0.5f, 0.4f), glint[5], 2, 2, 1);
        });
        Find(name, (s, _) => build(s), glint);
    }

    void Find(string name, Action<Solids, float> build, Ramp glint) => Once(name + "_death", 6, 3, (s, t) =>
        {
            // In the first half the object rises and shrinks towards 0.65 of its size, while t * 2
            // runs its own animation through once in that time. After that only the sparkles are
            // left.
            if (t < 0.5f)
                build(s.At(V(0, 0.5f * Ease.Out(t), 0), null, 1 - t * 0.7f), t * 2);
            for (var i = 0; i < 6; i++)
            {
                var angle = i * Tau / 6 + 0.5f;
                var at = V(Cos(angle) * 0.34f * Ease.Out(t), 0.3f + Sin(angle) * 0.28f * Ease.Out(t), 0.2f);
                s.Part().Ball(at, 0.05f * (1 - t * 0.8f), glint).Glow(t < 0.5f ? 5 : 4);
            }
        });

    /// <summary>A turning emerald with six sides.</summary>
    static void Emerald(Solids s, float t)
    {
        // Six sides repeat every 60 degrees, so a sixth of a turn brings the outline back to where
        // the loop began.
        var turned = s.At(V(0, 0.26f, 0), Turn(0, 60 * t));
        for (var i = 0; i < 6; i++)
        {
            var corner = V(0.11f * Cos(i * Tau / 6), 0, 0.11f * Sin(i * Tau / 6));
            turned.Cone(V(0, 0.13f, 0), corner + V(0, 0.04f, 0), 0.05f, 0.055f, Green).Lit(i % 2 == 0 ? 0.22f : 0);
            turned.Cone(corner + V(0, 0.04f, 0), V(0, -0.17f, 0), 0.055f, 0.012f, Green).Lit(i % 2 == 0 ? 0.05f : -0.12f);
        }
        s.Pixels(V(-0.06f, 0.36f, 0.2f), Ink.White, t < 0.3f ? 2 : 1, 1, 1);
    }

    static void Wrench(Solids s)
    {
        s.Cone(V(-0.12f, 0.08f, 0), V(0.1f, 0.34f, 0), 0.045f, 0.045f, Steel);
        // The third number is 1 or -1 and mirrors the two jaws: the upper one opens up and to the
        // right, the lower one down and to the left.
        foreach (var (x, y, turn) in ((float, float, float)[])[(0.14f, 0.4f, 1), (-0.16f, 0.03f, -1)])
        {
            s.Part().Cone(V(x, y, 0), V(x - 0.03f * turn, y + 0.11f * turn, 0.02f), 0.055f, 0.035f, Steel);
            s.Cone(V(x, y, 0), V(x + 0.1f * turn, y - 0.01f * turn, 0.02f), 0.055f, 0.035f, Steel);
        }
    }

    static void Coin(Solids s, float t, Ramp ramp)
    {
        // The cosine narrows the coin to its edge at t = 0.5 and widens it again towards 1, half a
        // turn in which both faces look alike. The lower limit of 0.035 keeps the edge visible.
        var wide = Math.Max(0.035f, 0.15f * Abs(Cos(t * PI)));
        s.Egg(V(0, 0.2f, 0), V(wide, 0.15f, 0.05f), ramp).Lit(0.05f);
        if (wide > 0.09f)
            s.Part().Egg(V(0, 0.2f, 0.04f), V(wide * 0.5f, 0.085f, 0.02f), ramp).Lit(-0.22f);
    }

    static void Bag(Solids s, float size, Ramp cloth, Ramp inside)
    {
        s = s.At(V(0, 0, 0), null, size);
        s.Egg(V(0, 0.13f, 0), V(0.18f, 0.14f, 0.15f), cloth);
        s.Part().Cone(V(0, 0.24f, 0), V(0, 0.33f, 0), 0.05f, 0.1f, cloth);
        s.Hoop(V(0, 0.25f, 0), 0.062f, 0.018f, Gold).NoShadow();
        for (var i = 0; i < 3; i++)
            s.Part().Ball(V(-0.05f + i * 0.05f, 0.36f, 0.02f * i), 0.038f, inside).Lit(0.1f);
    }

    static void Gem(Solids s)
    {
        // The radius grows from 0.01 to 0.19, so the gem stands on its point; the second drum
        // narrows again to form the flat top.
        s.Drum(V(0, 0, 0), V(0, 0.36f, 0), 0.01f, 0.19f, Blue).Lit(0.2f);
        s.Part().Drum(V(0, 0.36f, 0), V(0, 0.43f, 0), 0.19f, 0.11f, Ice);
        s.Pixels(V(-0.07f, 0.36f, 0.19f), Ink.White, 2, 1, 0.3f);
    }

    static void Axe(Solids s)
    {
        s.Cone(V(0.1f, 0.02f, 0), V(-0.08f, 0.42f, 0), 0.025f, 0.025f, Leather);
        s.Part().Blade(V(-0.03f, 0.34f, 0.02f), V(0.16f, 0.4f, 0.02f), V(0, 0, 1), 0.05f, 0.12f, Steel);
    }

    static void Book(Solids s)
    {
        s.Box(V(0, 0.18f, 0), V(0.15f, 0.17f, 0.045f), Purple, 0.015f, Turn(-10, 14, 6));
        s.Part().Box(V(0.02f, 0.18f, 0.05f), V(0.05f, 0.06f, 0.01f), Gold, 0.01f, Turn(-10, 14, 6));
    }

    static void Key(Solids s)
    {
        // Turn(90) stands the ring upright; the hoop around a bag's neck lies flat without it.
        s.Hoop(V(0, 0.33f, 0), 0.075f, 0.026f, Gold, Turn(90));
        s.Cone(V(0, 0.25f, 0), V(0, 0.03f, 0), 0.026f, 0.026f, Gold);
        s.Cone(V(0, 0.07f, 0), V(0.08f, 0.07f, 0), 0.022f, 0.022f, Gold);
        s.Cone(V(0, 0.14f, 0), V(0.06f, 0.14f, 0), 0.022f, 0.022f, Gold);
    }
}
