/*
 * Builds an axe with two rough stone slabs on one side, a dark spike on the other and two green
 * growths.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An axe of rock that has grown instead of being forged.</summary>
public sealed class MountainsDue() : Weapon(24, WeaponKind.Axe)
{
    protected override Ramp Edge => Stone;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.18f, 0), V(0, 0.48f, 0), 0.032f, 0.034f, Wood);
        // The slabs start 0.06 apart in height at the shaft and end 0.16 apart, one sloping down
        // and one up, which makes the edge uneven.
        s.Part().Blade(V(0, 0.36f, 0), V(0.25f, 0.3f, 0), V(0, 0, 1), 0.08f, 0.1f, Stone, 0.06f);
        s.Blade(V(0, 0.42f, 0), V(0.24f, 0.46f, 0), V(0, 0, 1), 0.09f, 0.08f, Stone, 0.06f);
        s.Part().Blade(V(-0.02f, 0.4f, 0), V(-0.18f, 0.46f, 0), V(0, 0, 1), 0.07f, 0.01f, DarkSteel, 0.05f);
        s.Part().Drum(V(0.07f, 0.4f, 0.04f), V(0.09f, 0.52f, 0.04f), 0.035f, 0.006f, Green).Lit(0.15f);
        s.Drum(V(0.13f, 0.38f, 0.04f), V(0.17f, 0.47f, 0.04f), 0.03f, 0.006f, Green).Lit(0.15f);
    }
}
