/*
 * Builds four roadside sprites out of solids: a rail piece, a lone post, a signpost and a heap of
 * hay. Pieces registers each one with Stand under its sprite name and hands over the method that
 * models it. Rail and Signpost both get their upright from Post, so a change to Post shows in
 * three of the four sprites.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Fences beside the road, each piece as wide as a tile, and things that people leave there.</summary>
public sealed class Fences : Scenery
{
    protected override int Width => 64;
    protected override int Height => 72;
    protected override int PivotY => 52;

    protected override void Pieces()
    {
        Stand("across", 9, s => Rail(s, V(-0.25f, 0, 0), V(0.25f, 0, 0)));
        Stand("post", 4, s => Post(s, V(0, 0, 0), 0.5f));
        Stand("signpost", 5, Signpost);
        Stand("hay", 13, Hay);
    }

    static void Post(Solids s, System.Numerics.Vector3 at, float high)
    {
        s.Part().Cone(at, at + V(0, high, 0), 0.055f, 0.05f, Bark);
        s.Egg(at + V(0, high + 0.02f, 0), V(0.07f, 0.03f, 0.07f), Wood).Lit(0.1f);
    }

    static void Rail(Solids s, System.Numerics.Vector3 from, System.Numerics.Vector3 to)
    {
        // The rails run the full length, but the only post stands halfway, so pieces set side by
        // side join their rails without doubling a post.
        s.Cone(from + V(0, 0.17f, 0), to + V(0, 0.17f, 0), 0.032f, 0.032f, Wood);
        s.Part().Cone(from + V(0, 0.35f, 0), to + V(0, 0.35f, 0), 0.035f, 0.035f, Wood);
        Post(s, Mix(from, to, 0.5f), 0.46f);
    }

    internal static void Signpost(Solids s)
    {
        Post(s, V(0, 0, 0), 0.85f);
        s.Part().Box(V(0.08f, 0.68f, 0.06f), V(0.24f, 0.075f, 0.03f), Wood, 0.01f, Turn(0, 12, 2));
        s.Part().Box(V(-0.06f, 0.49f, 0.07f), V(0.2f, 0.065f, 0.03f), Wood, 0.01f, Turn(0, -14, -3));
    }

    internal static void Hay(Solids s)
    {
        s.Egg(V(0, 0.16f, 0), V(0.36f, 0.28f, 0.3f), BlondHair);
        s.Part().Egg(V(0, 0.36f, 0), V(0.24f, 0.2f, 0.2f), BlondHair).Melt(0.06f);
        // Straws step from x -0.3 to 0.285. Height repeats after five straws and brightness after
        // three, so no two of the 14 share both: straw 7 starts at height 0.24 with light 0.1.
        for (var i = 0; i < 14; i++)
            s.Cone(V(-0.3f + i * 0.045f, 0.08f + i % 5 * 0.08f, 0.26f), V(-0.26f + i * 0.045f, 0.14f + i % 5 * 0.08f, 0.27f), 0.012f, 0.008f, BlondHair)
                .Lit(i % 3 * 0.1f)
                .NoShadow();
    }
}
