/*
 * Builds a sword with a two-piece yellow blade and a fan of golden rays behind an orange ball.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A sword with the rising sun behind its guard.</summary>
public sealed class Dawnbringer() : Weapon(15, WeaponKind.Sword)
{
    protected override Ramp Edge => Gold;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.12f, 0), V(0, 0.46f, 0), V(0, 0, 1), 0.055f, 0.065f, Yellow).Lit(0.15f);
        s.Blade(V(0, 0.46f, 0), V(0, 0.62f, 0), V(0, 0, 1), 0.065f, 0.005f, Yellow).Lit(0.2f);
        s.Part();
        // The angle is measured from straight up, in steps of 0.8 radians. The middle ray ends at
        // (0, 0.19), and the outer ones at 1.6 radians lie almost flat.
        for (var i = -2; i <= 2; i++)
            s.Cone(V(0, 0.06f, 0), V(0.13f * MathF.Sin(i * 0.8f), 0.06f + 0.13f * MathF.Cos(i * 0.8f), 0), 0.03f, 0.01f, Gold);
        s.Part().Ball(V(0, 0.06f, 0.03f), 0.06f, Orange).Lit(0.15f);
        s.Cone(V(0, -0.11f, 0), V(0, 0.02f, 0), 0.028f, 0.028f, White);
        s.Ball(V(0, -0.13f, 0), 0.034f, Gold);
    }
}
