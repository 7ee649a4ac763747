/*
 * Draws the relic icons with ids 0 to 25. Each Relic call gives an id, a function that builds the
 * model and a lean in degrees, and Relic renders it through Wares.Icon under a name made from the
 * id. Most models are put together in place from simple solids; Spectacles and Weathercock have
 * methods of their own, and the last six reuse Wares. In the models y points up and larger z lies
 * nearer to the viewer, so details are given a larger z than what they lie on.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The icons of the relics.</summary>
public sealed class Relics : Atlas
{
    protected override void Plan()
    {
        Relic(
            0,
            s =>
            {
                // The spike widens upwards from 0.01 to 0.045 and ends at y = 0.16, exactly where
                // the head begins, so moving one means moving the other.
                s.Cone(V(0, -0.28f, 0), V(0, 0.16f, 0), 0.01f, 0.045f, DarkSteel);
                s.Part().Drum(V(0, 0.16f, 0), V(0, 0.22f, 0), 0.12f, 0.1f, Steel);
                s.Part().Ball(V(0, 0.24f, 0.03f), 0.045f, Red).Glow(4);
            },
            35
        );
        Relic(
            1,
            s =>
            {
                s.Cone(V(0, -0.28f, 0), V(0, 0.2f, 0), 0.04f, 0.026f, Wood);
                s.Part().Ball(V(0, 0.23f, 0), 0.075f, Bone);
                s.Part().Hoop(V(0, -0.1f, 0), 0.04f, 0.02f, Red);
            },
            -40
        );
        Relic(
            2,
            s =>
            {
                s.Egg(V(0.03f, 0.18f, 0), V(0.09f, 0.13f, 0.05f), Steel);
                // The handle is bent: both cones meet at (-0.04, -0.08) with the radius 0.026, so
                // the bend has neither gap nor step. The second then widens to 0.04 at the end.
                s.Cone(V(0.02f, 0.08f, 0), V(-0.04f, -0.08f, 0), 0.026f, 0.026f, Steel);
                s.Cone(V(-0.04f, -0.08f, 0), V(0.05f, -0.29f, 0), 0.026f, 0.04f, Steel);
            },
            -30
        );
        Relic(
            3,
            s =>
            {
                // The y of each tuple also serves as z, so the upper piece at 0.09 lies in front
                // of the lower two at -0.07. The third number raises the light from piece to
                // piece, which keeps three shapes of one ramp apart.
                foreach (var (x, y, lit) in new[] { (-0.1f, -0.07f, 0f), (0.1f, -0.07f, 0.1f), (0f, 0.09f, 0.2f) })
                    s.Part().Box(V(x, y, y), V(0.1f, 0.12f, 0.03f), Navy, 0.03f).Lit(lit);
                s.Part().Egg(V(-0.03f, 0.2f, 0.14f), V(0.09f, 0.03f, 0.03f), Leaf);
            },
            8
        );
        Relic(
            4,
            s =>
            {
                s.Egg(V(0, 0, -0.03f), V(0.19f, 0.28f, 0.04f), DarkSteel);
                // Each gem has its own ramp and sits in one quarter of the dark plate. The centres
                // are 0.14 apart across and the gems 0.065 in half width, which leaves a thin dark
                // line between them.
                foreach (var (x, y, ramp) in new[] { (-0.07f, 0.09f, Red), (0.07f, 0.09f, Yellow), (-0.07f, -0.08f, Blue), (0.07f, -0.08f, Green) })
                    s.Part().Egg(V(x, y, 0.03f), V(0.065f, 0.085f, 0.02f), ramp).Glow(4);
            },
            0
        );
        Relic(
            5,
            s =>
            {
                // The two values mirror one leg. Each leg is two cones that meet at x = ±0.14, y =
                // -0.05 with the same radius of 0.035, and the ball below the loop covers the
                // place where both legs meet at the top.
                foreach (var x in (ReadOnlySpan<float>)[-1, 1])
                {
                    s.Cone(V(0, 0.15f, 0), V(x * 0.14f, -0.05f, 0), 0.045f, 0.035f, Bone).Melt(0.02f);
                    s.Cone(V(x * 0.14f, -0.05f, 0), V(x * 0.13f, -0.25f, 0), 0.035f, 0.045f, Bone);
                }
                s.Ball(V(0, 0.2f, 0), 0.06f, Bone);
                s.Part().Hoop(V(0, 0.13f, 0), 0.05f, 0.02f, Green);
            },
            0
        );
        Relic(6, Spectacles, -8);
        Relic(
            7,
            s =>
            {
                s.Cone(V(-0.06f, 0.22f, 0), V(-0.05f, -0.1f, 0), 0.12f, 0.11f, Leather);
                s.Egg(V(0.07f, -0.17f, 0), V(0.21f, 0.1f, 0.12f), Leather);
                // The white trim lies around the top of the shaft, which ends at y = 0.22 with a
                // radius of 0.12. It takes the same x of -0.06 and has to move with the shaft.
                s.Part().Hoop(V(-0.06f, 0.23f, 0), 0.115f, 0.04f, White);
                s.Part().Box(V(0.04f, -0.26f, 0), V(0.22f, 0.03f, 0.11f), Black, 0.01f);
            },
            0
        );
        Relic(
            8,
            s =>
            {
                // One cell in the middle and six around it. The neighbours are 0.18 away above and
                // below and about 0.184 at the corners, so the ring is nearly even, and cells of
                // radius 0.1 overlap slightly and leave no holes.
                foreach (var (x, y) in new[] { (0f, 0f), (0.16f, 0.09f), (-0.16f, 0.09f), (0.16f, -0.09f), (-0.16f, -0.09f), (0f, 0.18f), (0f, -0.18f) })
                {
                    s.Part().Drum(V(x, y, -0.04f), V(x, y, 0.04f), 0.1f, 0.1f, Gold);
                    // The filling starts at z = 0.04, where the cell ends, and is narrower, 0.055
                    // against 0.1, so a gold rim stays visible around it.
                    s.Part().Drum(V(x, y, 0.04f), V(x, y, 0.06f), 0.055f, 0.055f, Orange).Lit(-0.3f);
                }
            },
            0
        );
        Relic(
            9,
            s =>
            {
                s.Ball(V(0.08f, -0.03f, 0), 0.14f, Steel);
                s.Cone(V(0.05f, 0.06f, 0), V(-0.24f, 0.08f, 0), 0.05f, 0.045f, Steel);
                // The black slot lies on top of the mouthpiece, whose upper edge is at about y =
                // 0.12 there; further down it would vanish inside the steel.
                s.Part().Box(V(-0.06f, 0.13f, 0.02f), V(0.03f, 0.02f, 0.05f), Black, 0.005f);
                s.Part().Hoop(V(0.2f, 0.13f, 0), 0.055f, 0.018f, Red, Turn(90));
            },
            12
        );
        Relic(
            10,
            s =>
            {
                s.Cone(V(0, 0.28f, 0), V(0, -0.1f, 0), 0.026f, 0.035f, DarkSteel);
                // The ball's centre is 0.06 below the end of the rod, less than its radius of
                // 0.13, so the rod's end is buried in it and no gap shows.
                s.Ball(V(0, -0.16f, 0), 0.13f, Copper);
                s.Part().Hoop(V(0, 0.27f, 0), 0.05f, 0.02f, Gold, Turn(90));
            },
            24
        );
        Relic(
            11,
            s =>
            {
                s.Egg(V(0, 0.02f, 0), V(0.17f, 0.21f, 0.15f), Orange);
                // The glowing core is pushed forward to z = 0.12, so that it comes out through the
                // front of the orange body, which is 0.15 deep.
                s.Part().Egg(V(0, -0.01f, 0.12f), V(0.08f, 0.11f, 0.05f), Fire).Glow(5);
                s.Part().Drum(V(0, -0.26f, 0), V(0, -0.17f, 0), 0.17f, 0.14f, Wood);
            },
            0
        );
        Relic(
            12,
            s =>
            {
                s.Egg(V(0, 0, 0), V(0.25f, 0.17f, 0.16f), Navy);
                s.Part().Cone(V(-0.16f, 0.06f, 0.13f), V(0.16f, -0.05f, 0.13f), 0.026f, 0.026f, Ice).Glow(5);
                s.Cone(V(-0.12f, -0.04f, 0.15f), V(0.05f, -0.1f, 0.13f), 0.018f, 0.018f, Ice).Glow(4);
            },
            8
        );
        Relic(13, Weathercock, 0);
        Relic(
            14,
            s =>
            {
                s.Egg(V(0, -0.08f, 0), V(0.15f, 0.14f, 0.1f), BrownFur);
                // Five claws fan out from the paw: their roots are 0.06 apart and their tips 0.09.
                // The absolute value of i lowers the outer ones, so the tips are at y = 0.22 in
                // the middle, then 0.175, then 0.13 at the sides.
                for (var i = -2; i <= 2; i++)
                    s.Part().Cone(V(i * 0.06f, 0.02f - MathF.Abs(i) * 0.02f, 0.03f), V(i * 0.09f, 0.22f - MathF.Abs(i) * 0.045f, 0.05f), 0.036f, 0.006f, Bone);
                s.Part().Hoop(V(0, -0.2f, 0), 0.08f, 0.035f, Red);
            },
            0
        );
        Relic(
            15,
            s =>
            {
                Wares.Bowl(s, Wood, Black, Black);
                // The two gold pieces lie at -0.07 and 0.08, a little uneven, near the rim of the
                // bowl. The nod of 24 given below tips the model so that they can be seen.
                foreach (var x in (ReadOnlySpan<float>)[-0.07f, 0.08f])
                    s.Part().Egg(V(x, 0.1f, 0.16f), V(0.065f, 0.04f, 0.04f), Gold).Lit(0.2f);
            },
            0,
            24
        );
        Relic(
            16,
            s =>
            {
                s.Box(V(0, -0.03f, 0), V(0.13f, 0.13f, 0.06f), Red, 0.05f);
                // Four fingers from left to right. The first and the last end at y = 0.19 and the
                // middle two at 0.24, and the tips stand slightly wider apart than the roots,
                // 0.073 against 0.067.
                for (var i = 0; i < 4; i++)
                    s.Part().Cone(V(-0.1f + i * 0.067f, 0.08f, 0.02f), V(-0.11f + i * 0.073f, 0.24f - (i is 0 or 3 ? 0.05f : 0), 0.02f), 0.036f, 0.032f, Red);
                s.Part().Cone(V(0.12f, -0.05f, 0.04f), V(0.22f, 0.07f, 0.04f), 0.04f, 0.036f, Red);
                s.Part().Box(V(0, -0.21f, 0), V(0.15f, 0.06f, 0.08f), Gold, 0.02f);
            },
            -10
        );
        Relic(
            17,
            s =>
            {
                s.Ball(V(0, 0.05f, 0), 0.2f, Ice);
                // The tree stands at z = 0.16, near the front of the ball of radius 0.2, because
                // deeper inside the ball would hide it. The snowflakes are pixels at z = 0.3 for
                // the same reason.
                s.Part().Cone(V(0, -0.04f, 0.16f), V(0, 0.14f, 0.15f), 0.09f, 0.003f, Pine);
                s.Part().Drum(V(0, -0.27f, 0), V(0, -0.14f, 0), 0.2f, 0.15f, Red);
                s.Pixels(V(-0.11f, 0.15f, 0.3f), Ink.White, 2, 2, 0.5f);
                s.Pixels(V(0.1f, 0.05f, 0.3f), Ink.White, 1, 1, 0.5f);
                s.Pixels(V(-0.1f, -0.01f, 0.3f), Ink.White, 1, 1, 0.5f);
            },
            0
        );
        Relic(
            18,
            s =>
            {
                s.Cone(V(0, 0.25f, 0), V(0, 0, 0), 0.075f, 0.09f, Wood);
                // Each root starts at a fifth of its final x, so the roots leave the trunk close
                // together and spread downwards: the first goes from x = -0.04 to -0.2. Melt
                // blends them into the trunk.
                foreach (var (x, y) in new[] { (-0.2f, -0.2f), (-0.05f, -0.28f), (0.09f, -0.26f), (0.22f, -0.16f) })
                    s.Cone(V(x * 0.2f, 0, 0), V(x, y, 0), 0.06f, 0.012f, Wood).Melt(0.02f);
                s.Part().Blade(V(0.05f, 0.16f, 0.06f), V(0.22f, 0.24f, 0.06f), V(0, 0, 1), 0.055f, 0.004f, Leaf);
            },
            0
        );
        Relic(
            19,
            s =>
            {
                s.Cone(V(0, -0.14f, 0), V(0, 0.04f, 0), 0.09f, 0.08f, Bone);
                s.Part().Drum(V(0, -0.27f, 0), V(0, -0.22f, 0), 0.2f, 0.16f, Gold);
                s.Part().Egg(V(0, 0.2f, 0), V(0.055f, 0.11f, 0.05f), Fire).Glow(4);
                // A smaller flame lies 0.05 in front of the larger one and glows at 5 instead of
                // 4, which gives the fire a bright core.
                s.Part().Egg(V(0, 0.17f, 0.05f), V(0.026f, 0.06f, 0.02f), Fire).Glow(5);
                s.Part().Ball(V(0.08f, -0.02f, 0.03f), 0.03f, Bone);
            },
            0
        );
        Relic(20, s => Wares.Bag(s, Wood, Red), 0);
        Relic(21, s => Wares.Key(s, DarkSteel, Red), 35);
        // The default position and the null turn leave the drop where it is, so only the scale of
        // 1.3 applies.
        Relic(22, s => Wares.Drop(s.At(default, null, 1.3f), Blue), 0);
        Relic(23, s => Wares.Coin(s, 0, 1.5f), 0);
        Relic(24, s => Wares.Orb(s, 0.2f, Green), 0);
        Relic(25, s => Wares.Medal(s, Steel, Blue, sign => Wares.Star(sign, 0.1f, Gold)), 0);
    }

    /// <summary>
    /// The lean has no default, so each relic states it even when it is 0. The nod is 0 unless
    /// given, as only the bowl needs it.
    /// </summary>
    void Relic(int id, Action<Solids> build, float lean, float nod = 0) => Sprite($"relic_icon_{id}", () => Wares.Icon(build, lean, 0, nod));

    static void Spectacles(Solids s)
    {
        foreach (var x in (ReadOnlySpan<float>)[-0.15f, 0.15f])
        {
            s.Part().Drum(V(x, 0, -0.01f), V(x, 0, 0.01f), 0.1f, 0.1f, Ice);
            s.Part().Hoop(V(x, 0, 0.02f), 0.105f, 0.026f, Gold, Turn(90));
        }
        // The bridge runs from x = -0.05 to 0.05, which are the inner edges of lenses with centres
        // at ±0.15 and a radius of 0.1. Moving the lenses means changing these ends too.
        s.Part().Cone(V(-0.05f, 0.02f, 0.03f), V(0.05f, 0.02f, 0.03f), 0.018f, 0.018f, Gold);
        // A thin black line across the right lens looks like a crack; at z = 0.05 it lies in front
        // of both glass and frame.
        s.Part().Cone(V(0.1f, 0.07f, 0.05f), V(0.19f, -0.06f, 0.05f), 0.008f, 0.008f, Black);
    }

    static void Weathercock(Solids s)
    {
        // The pole ends at y = -0.05, just inside the body, whose lowest point is at -0.06, so the
        // bird stands on it without a gap.
        s.Cone(V(0, -0.3f, 0), V(0, -0.05f, 0), 0.018f, 0.018f, DarkSteel);
        s.Part().Cone(V(-0.22f, -0.15f, 0), V(0.22f, -0.15f, 0), 0.014f, 0.014f, DarkSteel);
        s.Part().Egg(V(0, 0.04f, 0), V(0.15f, 0.1f, 0.05f), Gold);
        // The neck starts inside the body and is melted into it; the comb and the beak that follow
        // are placed around its upper end at (0.13, 0.19).
        s.Cone(V(0.08f, 0.06f, 0), V(0.13f, 0.19f, 0), 0.055f, 0.045f, Gold).Melt(0.02f);
        s.Part().Blade(V(-0.08f, 0.05f, 0), V(-0.25f, 0.2f, 0), V(0, 0, 1), 0.06f, 0.09f, Gold);
        s.Part().Ball(V(0.14f, 0.25f, 0), 0.035f, Red);
        s.Part().Cone(V(0.17f, 0.18f, 0), V(0.25f, 0.17f, 0), 0.026f, 0.004f, Orange);
    }
}
