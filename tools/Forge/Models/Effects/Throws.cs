/*
 * Registers solid objects that spin once around the z axis per loop. Plan hands each builder to
 * Tumbles, which passes it a Solids already turned for the time t, and t itself for parts that
 * move on their own. Since the spin goes around the origin, each builder arranges its parts around
 * that point.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Things that only monsters throw.</summary>
public sealed class Throws : Effect
{
    protected override void Plan()
    {
        Tumbles("ham", 40, (solids, _) =>
        {
            solids.Egg(V(0.06f, 0, 0), V(0.3f, 0.22f, 0.2f), RedSkin).Lit(0.05f);
            solids.Part().Cone(V(-0.2f, 0, 0), V(-0.42f, 0, 0), 0.055f, 0.05f, Bone);
            solids.Ball(V(-0.44f, 0.06f, 0), 0.07f, Bone);
            solids.Ball(V(-0.44f, -0.06f, 0), 0.07f, Bone);
        });
        Tumbles("thrown_goblin", 56, (solids, t) =>
        {
            solids.Ball(V(0, 0.08f, 0), 0.25f, GreenSkin);
            solids.Egg(V(0, -0.24f, 0), V(0.2f, 0.2f, 0.17f), Leather);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                // The sine runs through two full cycles per loop, so the tips flap twice per spin
                // and still end where they began.
                solids.Part().Cone(V(side * 0.2f, 0.14f, 0), V(side * 0.62f, 0.24f + 0.06f * Sin(t * 4 * PI), 0), 0.09f, 0.015f, GreenSkin);
                // Adding the side shifts the phase by one radian either way, so the two limbs
                // flail out of step instead of mirroring each other.
                solids.Cone(V(side * 0.16f, -0.2f, 0), V(side * 0.44f, -0.12f + 0.1f * Sin(t * 4 * PI + side), 0), 0.06f, 0.05f, GreenSkin);
                solids.Cone(V(side * 0.1f, -0.38f, 0), V(side * 0.2f, -0.6f, 0), 0.07f, 0.06f, GreenSkin);
                solids.Pixels(V(side * 0.09f, 0.12f, 0.24f), Bone[5], 2, 2);
            }
        });
        Tumbles("crystal", 36, (solids, _) =>
        {
            // Two tapering drums share their widest end, radius 0.17 at y = -0.05, and together
            // form a crystal with a long and a short point.
            solids.Drum(V(0, -0.05f, 0), V(0, 0.42f, 0), 0.17f, 0.01f, Arcane).Lit(0.1f);
            solids.Drum(V(0, -0.34f, 0), V(0, -0.05f, 0), 0.01f, 0.17f, Arcane);
        });
    }

    /// <summary>A solid object that tumbles in flight.</summary>
    void Tumbles(string name, int size, Action<Solids, float> build) =>
        Endless(name, 8, 3, size, (s, t) => s.Model(solids => build(solids.At(V(0, 0, 0), Turn(0, 0, 360 * t)), t), 0));
}
