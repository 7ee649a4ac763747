/*
 * Builds the wares that need a size, a state or a moment in time, and turns any builder into an
 * icon. Icon wraps the builder in a turned frame and hands it to Camera.Fit; it takes lean, turn
 * and nod, but passes them to Turn in the reverse order. The builders add shapes to the Solids
 * they get and keep no state, so the same arguments describe the same model. Some swap s for a
 * scaled frame first, while Orb, Star and Shard multiply their measures themselves.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Models that are used both in the bag and on the road, built around their middle.</summary>
public static partial class Wares
{
    const int IconSize = 24;

    /// <summary>Draws the model as large as an icon allows.</summary>
    public static Picture Icon(Action<Solids> build, float lean = 0, float turn = 0, float nod = 0) =>
        Camera.Fit(IconSize, 0, 0, s => build(s.At(Vector3.Zero, Turn(nod, turn, lean))));

    public static void Heart(Solids s, float size)
    {
        // The heart is built from about y 0.01 to 0.32, and this shift brings its middle back to
        // the origin. The shift is multiplied by size because it is measured in the caller's
        // frame, outside the scaling: size 0.5 moves it by 0.08.
        s = s.At(V(0, -0.16f * size, 0), null, size);
        foreach (var x in (ReadOnlySpan<float>)[-0.075f, 0.075f])
        {
            s.Ball(V(x, 0.22f, 0), 0.1f, Red).Melt(0.03f);
            s.Cone(V(x * 0.9f, 0.18f, 0), V(0, 0.03f, 0), 0.09f, 0.02f, Red).Melt(0.03f);
        }
        // The width is a number of pixels, not a length, so it is chosen by size: 1 below 0.9 and
        // 2 from there on.
        s.Pixels(V(-0.09f, 0.26f, 0.12f), Ink.White, size < 0.9f ? 1 : 2, 1, 0.3f);
    }

    /// <summary>A ball of power with a light in it.</summary>
    public static void Orb(Solids s, float radius, Ramp ramp)
    {
        s.Ball(V(0, 0, 0), radius, ramp);
        s.Part().Ball(V(-radius * 0.2f, radius * 0.15f, radius), radius * 0.42f, ramp).Glow(4);
        s.Pixels(V(-radius * 0.35f, radius * 0.45f, radius * 1.4f), Ink.White, 1, 1, 0.5f);
    }

    public static void Star(Solids s, float radius, Ramp ramp, int points = 5, float waist = 0.44f)
    {
        for (var i = 0; i < points; i++)
        {
            // The points share the circle evenly, starting straight up; with 5 points they stand
            // at 0, 72, 144, 216 and 288 degrees. With 0 points nothing is drawn.
            var angle = MathF.Tau * i / points;
            s.Blade(V(0, 0, 0), V(MathF.Sin(angle) * radius, MathF.Cos(angle) * radius, 0), V(0, 0, 1), radius * waist, 0.004f, ramp, 0.05f).Lit(0.12f);
        }
    }

    public static void Bolt(Solids s, float size, Ramp ramp)
    {
        s = s.At(Vector3.Zero, null, size);
        s.Blade(V(0.07f, 0.22f, 0), V(-0.05f, 0, 0), V(0, 0, 1), 0.05f, 0.08f, ramp);
        // This half starts 0.1 to the right of where the upper one ends, and slightly in front of
        // it, which makes the kink of the bolt.
        s.Blade(V(0.05f, 0.02f, 0.01f), V(-0.07f, -0.22f, 0.01f), V(0, 0, 1), 0.08f, 0.004f, ramp);
    }

    public static void Gem(Solids s, float size, Ramp ramp)
    {
        s = s.At(Vector3.Zero, null, size);
        s.Drum(V(0, -0.15f, 0), V(0, 0.04f, 0), 0.015f, 0.15f, ramp);
        // The crown starts at the height and radius where the lower cone ends, 0.04 and 0.15, so
        // both lines must change together.
        s.Part().Drum(V(0, 0.04f, 0), V(0, 0.12f, 0), 0.15f, 0.09f, ramp).Lit(0.12f);
        s.Pixels(V(-0.05f, 0.05f, 0.16f), Ink.White, 1, 1, 0.3f);
    }

    public static void Shard(Solids s, float size, Ramp ramp)
    {
        // Length and waist grow with size but the tips stay at 0.01, so large shards remain sharp.
        // Scaling the frame would thicken the tips as well.
        s.Drum(V(0, 0, 0), V(0, 0.17f * size, 0), 0.09f * size, 0.01f, ramp).Lit(0.08f);
        s.Drum(V(0, -0.17f * size, 0), V(0, 0, 0), 0.01f, 0.09f * size, ramp);
    }

    public static void Coin(Solids s, float t, float size = 1)
    {
        s = s.At(Vector3.Zero, null, size);
        // The coin spins by changing its width: 0.13 at t 0, the least width of 0.035 at t 0.5,
        // and 0.13 again at t 1, so whole steps of t join up. The lower limit keeps it visible
        // edge-on.
        var wide = Math.Max(0.035f, 0.13f * MathF.Abs(MathF.Cos(t * MathF.PI)));
        s.Egg(V(0, 0, 0), V(wide, 0.13f, 0.05f), Gold).Lit(0.05f);
        // The inner face is left out when the coin is nearly edge-on; at t 0.25 the width is 0.092
        // and it shows, at 0.3 it is 0.076 and it does not.
        if (wide > 0.08f)
            s.Part().Egg(V(0, 0, 0.04f), V(wide * 0.5f, 0.075f, 0.02f), Gold).Lit(-0.22f);
    }

    /// <summary>A potion bottle; better potions have rounder and more ornate bottles.</summary>
    public static void Flask(Solids s, Ramp liquid, int quality)
    {
        // Qualities 1, 2 and 3 give a belly of 0.12, 0.14 and 0.16. The neck, cork and ornaments
        // are placed from belly and neck, so they move along with it.
        var belly = 0.1f + 0.02f * quality;
        var neck = belly * 0.8f;
        s.Egg(V(0, -0.06f, 0), V(belly, belly * (quality == 1 ? 1.15f : 0.95f), belly), liquid);
        s.Cone(V(0, neck - 0.06f, 0), V(0, neck + 0.05f, 0), 0.042f, 0.042f, Steel);
        s.Drum(V(0, neck + 0.045f, 0), V(0, neck + 0.075f, 0), 0.062f, 0.062f, Steel);
        s.Part().Cone(V(0, neck + 0.08f, 0), V(0, neck + 0.13f, 0), 0.032f, 0.038f, Wood);
        // The ornaments add up: quality 2 brings the collar, and quality 3 keeps it and adds the
        // foot and wings.
        if (quality >= 2)
            s.Part().Hoop(V(0, neck - 0.065f, 0), 0.058f, 0.022f, Gold);
        if (quality >= 3)
        {
            s.Part().Drum(V(0, -0.06f - belly, 0), V(0, -0.02f - belly, 0), 0.11f, 0.08f, Gold);
            foreach (var x in (ReadOnlySpan<float>)[-1, 1])
                s.Part().Blade(V(x * belly * 0.8f, -0.02f, 0.04f), V(x * (belly + 0.09f), 0.13f, 0.04f), V(0, 0, 1), 0.05f, 0.004f, Gold);
        }
        s.Pixels(V(-belly * 0.45f, -0.02f, belly), Ink.White, 2, 1, 0.3f);
        s.Pixels(V(-belly * 0.55f, -0.05f, belly), Ink.White, 1, 1, 0.3f);
    }

    public static void Bomb(Solids s, Ramp ramp, Ramp spark)
    {
        s.Ball(V(0, -0.05f, 0), 0.19f, ramp);
        s.Part().Drum(V(0.09f, 0.09f, 0), V(0.13f, 0.15f, 0), 0.06f, 0.06f, Steel);
        s.Part().Cone(V(0.13f, 0.15f, 0), V(0.2f, 0.22f, 0), 0.018f, 0.018f, Leather);
        s.Part().Ball(V(0.21f, 0.24f, 0.02f), 0.045f, spark).Glow(5);
        s.Pixels(V(-0.1f, 0.05f, 0.2f), ramp[5], 3, 1, 0.3f);
        s.Pixels(V(-0.12f, 0.02f, 0.2f), ramp[5], 1, 2, 0.3f);
    }

    /// <summary>A chest; its lid goes from 0 (shut) to 1 (fully open).</summary>
    public static void Chest(Solids s, Ramp body, Ramp bands, Ramp jewel, float lid = 0, Ramp? inside = null)
    {
        s.Box(V(0, -0.09f, 0), V(0.24f, 0.1f, 0.15f), body, 0.02f);
        foreach (var x in (ReadOnlySpan<float>)[-0.19f, 0.19f])
            s.Part().Box(V(x, -0.09f, 0.02f), V(0.045f, 0.115f, 0.15f), bands, 0.015f);
        // Past the half the lid is no longer turned but drawn as an upright panel at the back,
        // with five balls of content in front. At exactly 0.5 it is still the hinged lid below.
        // The inside colour matters only here, and null means Gold.
        if (lid > 0.5f)
        {
            s.Part().Box(V(0, 0.13f, -0.14f), V(0.24f, 0.09f, 0.02f), bands, 0.03f);
            s.Part().Box(V(0, 0.125f, -0.11f), V(0.18f, 0.055f, 0.01f), body).Glow(1);
            for (var i = 0; i < 5; i++)
                s.Part().Ball(V(-0.13f + i * 0.065f, 0.04f + 0.03f * (i % 2), 0.04f), 0.05f, inside ?? Gold).Lit(0.2f);
        }
        else
        {
            // The frame sits on the hinge at the back, and the lid is drawn 0.12 in front of it,
            // so turning swings the front edge up. At lid 0.5 that is 40 degrees and a lift of
            // 0.035.
            var top = s.At(V(0, 0.02f + 0.07f * lid, -0.12f), Turn(-80 * lid));
            top.Part().Drum(V(-0.24f, 0, 0.12f), V(0.24f, 0, 0.12f), 0.125f, 0.125f, body);
            foreach (var x in (ReadOnlySpan<float>)[-0.19f, 0.19f])
                top.Part().Drum(V(x - 0.045f, 0, 0.12f), V(x + 0.045f, 0, 0.12f), 0.14f, 0.14f, bands);
            if (lid < 0.1f)
                s.Part().Box(V(0, 0.01f, 0), V(0.255f, 0.014f, 0.16f), bands, 0.005f).Lit(-0.1f);
        }
        // The lock drops by 0.05 once the lid is past 0.1, so it stays on the body instead of
        // hanging in the opening.
        s.Part().Box(V(0, lid > 0.1f ? -0.05f : 0, 0.17f), V(0.05f, 0.055f, 0.02f), bands, 0.01f);
        s.Part().Ball(V(0, lid > 0.1f ? -0.05f : 0, 0.2f), 0.03f, jewel).Glow(4);
    }
}
