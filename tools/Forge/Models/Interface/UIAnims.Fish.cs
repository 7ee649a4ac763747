using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The fish that was caught keeps swimming while it is shown.</summary>
public sealed partial class UIAnims
{
    void Fish()
    {
        for (var i = 0; i < Catch.Count; i++)
        {
            var kind = i;
            Loop($"fish_{i}", 8, 120, 64, (s, t) => Thing(s, solids => Catch.Draw(solids.At(V(0.1f, 0, 0), null, 1.4f), kind, t)));
        }
    }
}
