/*
 * Builds a staff from the bottom up, with a copper shaft and dish, a bone-coloured candle and a
 * glowing flame.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A staff with a candle that no wind has blown out yet.</summary>
public sealed class CandlemakersPride() : Weapon(19, WeaponKind.Staff)
{
    protected override Ramp Edge => Fire;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.34f, 0), 0.026f, 0.026f, Copper);
        // Each piece begins where the one below ends, at 0.34 and then 0.37, so a change in height
        // moves everything above it.
        s.Part().Drum(V(0, 0.34f, 0), V(0, 0.37f, 0), 0.09f, 0.11f, Copper);
        s.Part().Drum(V(0, 0.37f, 0), V(0, 0.54f, 0), 0.055f, 0.05f, Bone);
        s.Cone(V(0.04f, 0.52f, 0.03f), V(0.045f, 0.45f, 0.03f), 0.016f, 0.022f, Bone).Lit(0.15f);
        s.Part().Egg(V(0, 0.61f, 0), V(0.04f, 0.055f, 0.04f), Fire).Glow(4);
        s.Cone(V(0, 0.63f, 0), V(0.01f, 0.72f, 0), 0.03f, 0.005f, Fire).Glow(5);
    }
}
