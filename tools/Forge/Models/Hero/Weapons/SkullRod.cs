/*
 * Builds a short rod with a horned skull whose eyes are lit pixels.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A rod with a skull on top.</summary>
public sealed class SkullRod() : Weapon(11, WeaponKind.Rod)
{
    protected override Ramp Edge => Arcane;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.14f, 0), V(0, 0.3f, 0), 0.028f, 0.028f, DarkLeather);
        s.Part().Ball(V(0, 0.39f, 0), 0.095f, Bone);
        // The jaw is centred near the bottom of the skull, 0.39 - 0.095 = 0.295, and belongs to
        // the same part, so the two read as one bone.
        s.Box(V(0, 0.3f, 0.02f), V(0.05f, 0.035f, 0.05f), Bone);
        s.Pixels(V(-0.035f, 0.38f, 0.09f), Arcane[4], 1, 2, 0.1f);
        s.Pixels(V(0.04f, 0.38f, 0.09f), Arcane[4], 1, 2, 0.1f);
        s.Part().Cone(V(-0.06f, 0.46f, 0), V(-0.12f, 0.55f, 0), 0.03f, 0.012f, Purple);
        s.Cone(V(0.06f, 0.46f, 0), V(0.12f, 0.55f, 0), 0.03f, 0.012f, Purple);
    }
}
