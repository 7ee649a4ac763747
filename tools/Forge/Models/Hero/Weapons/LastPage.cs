/*
 * Builds a black staff that carries a tilted red book with a pale page and a glowing ball.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A staff with the last page of a magic book.</summary>
public sealed class LastPage() : Weapon(92, WeaponKind.Staff)
{
    protected override Ramp Edge => Arcane;

    protected override void Forge(Solids s)
    {
        s.Cone(V(0, -0.36f, 0), V(0, 0.36f, 0), 0.028f, 0.026f, Black);
        s.Part().Box(V(0, 0.5f, 0), V(0.1f, 0.13f, 0.03f), Red, 0.02f, Turn(0, 0, 8));
        // The page shares the cover's centre and tilt but is smaller and further forward, which
        // leaves a red border. Turn both together.
        s.Part().Box(V(0, 0.5f, 0.03f), V(0.075f, 0.1f, 0.02f), Bone, 0.01f, Turn(0, 0, 8));
        s.Part().Ball(V(0, 0.52f, 0.07f), 0.035f, Venom).Glow(5);
        foreach (var side in (int[])[-1, 1])
            s.Part().Cone(V(side * 0.04f, 0.36f, 0), V(side * 0.14f, 0.42f, 0), 0.025f, 0.01f, Bone);
    }
}
