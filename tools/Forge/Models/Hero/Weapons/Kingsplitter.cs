/*
 * Builds an axe with a large blade on one side, a smaller one on the other, and a crown above
 * them.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An axe with a small crown on top.</summary>
public sealed class Kingsplitter() : Weapon(25, WeaponKind.Axe)
{
    protected override Ramp Edge => Gold;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.18f, 0), V(0, 0.52f, 0), 0.03f, 0.03f, Purple);
        s.Part().Blade(V(0.01f, 0.38f, 0), V(0.24f, 0.38f, 0), V(0, 0, 1), 0.07f, 0.19f, Gold, 0.04f);
        s.Blade(V(-0.01f, 0.38f, 0), V(-0.18f, 0.38f, 0), V(0, 0, 1), 0.07f, 0.12f, Gold, 0.04f);
        // The white strip lies 0.01 in front of the gold and reaches 0.01 past its end, so it
        // shows as a sharp edge.
        s.Part().Blade(V(0.2f, 0.38f, 0.01f), V(0.25f, 0.38f, 0.01f), V(0, 0, 1), 0.17f, 0.19f, White, 0.04f);
        s.Part().Drum(V(0, 0.48f, 0), V(0, 0.53f, 0), 0.05f, 0.06f, Gold);
        // The factor 1.3 makes the outer points lean outwards, from 0.05 to 0.065, while the
        // middle one stays upright.
        foreach (var x in (ReadOnlySpan<float>)[-0.05f, 0, 0.05f])
            s.Cone(V(x, 0.53f, 0), V(x * 1.3f, 0.6f, 0), 0.02f, 0.01f, Gold);
        s.Part().Ball(V(0, 0.38f, 0.05f), 0.045f, Red).Lit(0.15f);
    }
}
