using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Broad trees whose crowns consist of heaps of leaves with outlines between them.</summary>
public sealed class Oaks : Scenery
{
    protected override void Pieces()
    {
        for (var i = 0; i < 4; i++)
        {
            var seed = i;
            Stand($"oak_{i}", 24, s => Tree(s, seed + 3, 1, Leaf));
            Stand($"young_{i}", 17, s => Tree(s, seed + 21, 0.72f, YoungLeaf));
            Sprite($"crown_{i}", s => Crown(s, seed + 40));
        }
    }

    /// <summary>The crown of a tree whose trunk is outside the screen: it hangs over the road's edge and is darker than the others.</summary>
    static void Crown(Solids s, int seed)
    {
        var chance = new Chance(seed);
        Heaps(s, chance, Leaf, 7, 0.72f, 0.3f, 0.32f, -0.3f);
        Heaps(s, chance, Leaf, 5, 0.42f, 0.56f, 0.34f, -0.2f);
        Heaps(s, chance, Leaf, 2, 0.18f, 0.8f, 0.3f, -0.12f);
    }

    internal static void Tree(Solids s, int seed, float size, Ramp leaf)
    {
        var chance = new Chance(seed);
        s = s.At(V(0, 0, 0), null, size);
        Trunk(s, chance);
        // Heaps are drawn from back to front and from the bottom up, so that there is an outline wherever one covers another.
        Heaps(s, chance, leaf, 5, 0.50f, 0.86f, 0.27f, -0.16f);
        Heaps(s, chance, leaf, 6, 0.40f, 1.12f, 0.28f, -0.07f);
        Heaps(s, chance, leaf, 4, 0.22f, 1.40f, 0.26f, 0);
    }

    static void Trunk(Solids s, Chance chance)
    {
        s.Cone(V(0, 0.02f, 0), V(0.02f, 0.75f, 0), 0.13f, 0.10f, Bark);
        for (var i = 0; i < 5; i++)
        {
            var angle = i * 1.257f + chance.Between(0.2f, 0.7f);
            s.Cone(V(0, 0.1f, 0), V(Cos(angle) * 0.25f, 0.01f, Sin(angle) * 0.25f), 0.07f, 0.03f, Bark).Melt(0.05f);
        }
    }

    static void Heaps(Solids s, Chance chance, Ramp leaf, int count, float out_, float high, float size, float light)
    {
        var turn = chance.Between(0, 2);
        for (var i = 0; i < count; i++)
        {
            var angle = turn + i * Tau / count;
            var centre = V(Cos(angle) * out_, high + chance.Between(-0.06f, 0.06f), Sin(angle) * out_);
            s.Part();
            Heap(s, chance, leaf, centre, size * chance.Between(0.85f, 1.1f), light);
        }
    }

    /// <summary>A heap is a big ball with small ones around its lit side, which gives it a leafy edge.</summary>
    static void Heap(Solids s, Chance chance, Ramp leaf, System.Numerics.Vector3 centre, float size, float light)
    {
        s.Egg(centre, V(size, size * 0.82f, size), leaf).Lit(light).Melt(0.03f);
        for (var i = 0; i < 6; i++)
        {
            var angle = i * 1.05f + chance.Between(0, 0.6f);
            var at = centre + V(Cos(angle) * size * 0.78f, chance.Between(-0.05f, 0.10f), Sin(angle) * size * 0.78f);
            s.Ball(at, size * chance.Between(0.34f, 0.46f), leaf).Lit(light + chance.Between(-0.05f, 0.08f)).Melt(0.03f);
        }
        for (var i = 0; i < 5; i++)
            Leaflet(s, chance, leaf, centre, size);
    }

    /// <summary>A few pixels on the side that the viewer sees: a dark gap with a lit leaf above it.</summary>
    static void Leaflet(Solids s, Chance chance, Ramp leaf, System.Numerics.Vector3 centre, float size)
    {
        var side = chance.Between(-0.7f, 0.7f);
        var up = chance.Between(0.1f, 0.9f);
        var at = centre + V(side, up * 0.82f, Sqrt(Math.Max(0, 1 - side * side - up * up))) * (size * 1.05f);
        s.Pixels(at, leaf[chance.Throw() < 0.5f ? 2 : 3], 2, 1, 0.12f);
        s.Pixels(at + V(-0.03f, 0.03f, 0.02f), leaf[5], 1, 1, 0.12f);
    }
}
