using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The chest of a raid, and the coins of the chest game.</summary>
public sealed class Hoards : Effect
{
    protected override void Plan()
    {
        Variation((Wood, Purple), (Gold, Steel));
        Variation((Wood, Red));
        Endless("chest", 1, 10, 56, 56, 12, (s, _) => s.Model(solids => Chest(solids)));
        Endless("coin", 8, 4, 24, 24, 4, (s, t) =>
            s.Model(solids => solids.Egg(V(0, 0.22f, 0), V(Max(0.035f, 0.19f * Abs(Cos(t * PI))), 0.19f, 0.05f), Gold), 0)
        );
    }

    static void Chest(Solids s)
    {
        s.Box(V(0, 0.22f, 0), V(0.5f, 0.22f, 0.32f), Wood, 0.03f);
        foreach (var x in (ReadOnlySpan<float>)[-0.4f, 0.4f])
            s.Part().Box(V(x, 0.22f, 0.02f), V(0.06f, 0.23f, 0.33f), Gold);
        var lid = s.At(V(0, 0.44f, -0.32f));
        lid.Part().Drum(V(-0.5f, 0, 0.32f), V(0.5f, 0, 0.32f), 0.3f, 0.3f, Wood);
        foreach (var x in (ReadOnlySpan<float>)[-0.4f, 0.4f])
            lid.Part().Drum(V(x - 0.06f, 0, 0.32f), V(x + 0.06f, 0, 0.32f), 0.32f, 0.32f, Gold);
        s.Part().Box(V(0, 0.4f, 0.35f), V(0.08f, 0.1f, 0.04f), Steel);
    }
}
