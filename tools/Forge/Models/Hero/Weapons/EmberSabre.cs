/*
 * Builds a sabre from two blade pieces, a dark guard, a grip and a red pommel.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A broad, curved blade, still hot from the forge.</summary>
public sealed class EmberSabre() : Weapon(1, WeaponKind.Sword)
{
    protected override Ramp Edge => Fire;

    protected override void Forge(Solids s)
    {
        s.Blade(V(0, 0.05f, 0), V(0.015f, 0.3f, 0), V(0, 0, 1), 0.055f, 0.075f, Fire);
        // Starts at the point and width where the first piece ends, then swings back past x 0,
        // which makes the curve.
        s.Blade(V(0.015f, 0.3f, 0), V(-0.06f, 0.58f, 0), V(0, 0, 1), 0.075f, 0.005f, Fire);
        s.Part().Egg(V(0, 0.05f, 0), V(0.09f, 0.035f, 0.04f), DarkSteel);
        s.Cone(V(0, -0.1f, 0), V(0, 0.04f, 0), 0.03f, 0.028f, DarkLeather);
        s.Ball(V(0, -0.12f, 0), 0.04f, Red);
    }
}
