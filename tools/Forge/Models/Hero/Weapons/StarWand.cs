/*
 * Builds a white wand with a golden star and a pink ribbon.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

public sealed class StarWand() : Weapon(10, WeaponKind.Rod)
{
    protected override Ramp Edge => Gold;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.12f, 0), V(0, 0.3f, 0), 0.026f, 0.03f, White);
        s.Part();
        for (var i = 0; i < 5; i++)
        {
            // Five points stand 72 degrees apart, starting straight up: i = 0 ends at (0, 0.51), i
            // = 1 near (-0.114, 0.427).
            var angle = MathF.PI * (0.5f + 0.4f * i);
            s.Cone(V(0, 0.39f, 0), V(0.12f * MathF.Cos(angle), 0.39f + 0.12f * MathF.Sin(angle), 0), 0.06f, 0.018f, Gold);
        }
        s.Part().Cone(V(0, 0.27f, 0.01f), V(0.07f, 0.17f, 0), 0.03f, 0.015f, Pink);
    }
}
