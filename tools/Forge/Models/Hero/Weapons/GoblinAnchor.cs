/*
 * Builds an anchor along the y axis, with a ring below the grip, a copper crossbar and two
 * mirrored arms at the top.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>An old ship's anchor, used as an axe.</summary>
public sealed class GoblinAnchor() : Weapon(95, WeaponKind.Axe)
{
    protected override Ramp Edge => Steel;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.16f, 0), V(0, 0.46f, 0), 0.032f, 0.036f, DarkSteel);
        s.Part().Hoop(V(0, -0.2f, 0), 0.05f, 0.018f, DarkSteel, Turn(90));
        foreach (var side in (int[])[-1, 1])
        {
            s.Part().Cone(V(0, 0.46f, 0), V(side * 0.15f, 0.4f, 0), 0.04f, 0.036f, DarkSteel);
            // Goes on from the arm's end and drops from y 0.4 to 0.26, so the points bend back
            // towards the grip.
            s.Cone(V(side * 0.15f, 0.4f, 0), V(side * 0.2f, 0.26f, 0), 0.04f, 0.01f, Steel);
        }
        s.Part().Cone(V(-0.09f, 0.04f, 0), V(0.09f, 0.04f, 0), 0.026f, 0.026f, Copper);
    }
}
