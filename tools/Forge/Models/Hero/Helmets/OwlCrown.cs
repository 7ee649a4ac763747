using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A crown with the wide-open eyes of an owl.</summary>
public sealed class OwlCrown() : Headgear(309)
{
    protected override void Wear(Solids head, Hero hero, Solids body)
    {
        head.Egg(V(0, 0.035f, -0.03f), V(0.22f, 0.2f, 0.2f), BrownFur);
        foreach (var x in (ReadOnlySpan<float>)[-1, 1])
        {
            head.Part().Ball(V(0.075f * x, 0.135f, 0.14f), 0.062f, Bone);
            head.Part().Ball(V(0.075f * x, 0.14f, 0.18f), 0.036f, Yellow).Glow(4);
            head.Pixels(V(0.075f * x, 0.145f, 0.25f), Black[1], 1, 2, 0.3f);
            head.Part().Cone(V(0.13f * x, 0.19f, 0), V(0.21f * x, 0.35f, -0.02f), 0.05f, 0.008f, BrownFur);
        }
        head.Part().Cone(V(0, 0.12f, 0.19f), V(0, 0.06f, 0.22f), 0.028f, 0.006f, Orange);
    }
}
