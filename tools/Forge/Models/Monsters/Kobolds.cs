using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The features that all kobolds share: a long snout, large ears and goggles.</summary>
public static class Kobolds
{
    public static readonly Ramp Hide = new("kobold hide", 0x52243a, 0x94463a, 0xcf7a3e, 0xf0ac5c, 0xffdf9c);

    /// <summary>A head about a third of a unit wide, facing z.</summary>
    /// <param name="pixels">Converts the size of exact pixels, for a head that is built at another scale.</param>
    public static void Head(Solids head, float mouth, float ears, bool awake = true, Func<int, int>? pixels = null)
    {
        int Size(int count) => pixels?.Invoke(count) ?? count;
        head.Egg(V(0, 0.04f, 0), V(0.19f, 0.16f, 0.17f), Hide);
        head.Cone(V(0, 0, 0.1f), V(0, -0.03f, 0.3f), 0.1f, 0.065f, Hide).Melt(0.03f);
        head.Pixels(V(0, 0.02f, 0.36f), Ink.Black, Size(2), 1, 0.2f);
        if (mouth > 0.1f)
            head.Part().Cone(V(0, -0.09f - 0.03f * mouth, 0.12f), V(0, -0.1f - 0.05f * mouth, 0.24f), 0.05f + 0.03f * mouth, 0.04f, Red).Lit(-0.3f);
        foreach (var side in (int[])[-1, 1])
        {
            head.Part().Cone(V(side * 0.13f, 0.12f, -0.02f), V(side * 0.36f, 0.26f + 0.08f * ears, -0.1f), 0.08f, 0.012f, Hide);
            head.Cone(V(side * 0.17f, 0.13f, 0.03f), V(side * 0.31f, 0.22f + 0.07f * ears, -0.04f), 0.035f, 0.01f, Red).Lit(-0.1f);
            head.Part().Drum(V(side * 0.09f, 0.09f, 0.12f), V(side * 0.1f, 0.1f, 0.2f), 0.075f, 0.07f, Copper);
            head.Pixels(V(side * 0.1f, 0.1f, 0.21f), awake ? Ice[4] : Ink.Black, Size(2), Size(2), 0.2f);
        }
    }
}
