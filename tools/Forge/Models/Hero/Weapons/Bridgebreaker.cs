/*
 * Builds a hammer along the y axis, with a stone block, a steel striking face and two metal bands.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A stone from a broken bridge, used as a hammer.</summary>
public sealed class Bridgebreaker() : Weapon(22, WeaponKind.Axe)
{
    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.18f, 0), V(0, 0.46f, 0), 0.032f, 0.034f, DarkLeather);
        s.Part().Box(V(0.05f, 0.38f, 0), V(0.17f, 0.1f, 0.06f), Stone, 0.02f);
        s.Part().Blade(V(0.2f, 0.38f, 0), V(0.27f, 0.38f, 0), V(0, 0, 1), 0.13f, 0.15f, Steel, 0.03f);
        // The bands are taller than the stone and 0.02 further forward, so they stand out from it.
        foreach (var x in (ReadOnlySpan<float>)[-0.06f, 0.12f])
            s.Part().Box(V(x, 0.38f, 0.02f), V(0.02f, 0.11f, 0.06f), DarkSteel, 0.005f);
    }
}
