/*
 * Builds village garden plants, a fence and a beehive. Pieces borrows the shapes of cherries and
 * gooseberries from Oaks.Tree and Bushes.Bush, giving each a seed from its Chance, and draws the
 * rest with the builders below. One Flowers builder serves four colours.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The villagers' gardens: trees in blossom, gooseberries and beehives.</summary>
public sealed class Gardens : Scenery
{
    protected override void Pieces()
    {
        Several("cherry", 3, 19, (s, chance) => Oaks.Tree(s, chance.Seed(), 0.8f, Blossom));
        Several("gooseberry", 2, 11, (s, chance) => Bushes.Bush(s, chance.Seed(), 1.1f, Ivy, YoungLeaf));
        // The loop variables are new in each round, so each lambda keeps its own colour.
        foreach (var (name, colour) in (ReadOnlySpan<(string, Ramp)>)[("red", Red), ("yellow", Yellow), ("blue", Blue), ("white", Birch)])
            Several("flowers_" + name, 2, 0, (s, chance) => Flowers(s, chance, colour));
        Stand("picket", 9, Picket);
        Stand("hive", 8, Hive);
    }

    static void Flowers(Solids s, Chance chance, Ramp colour)
    {
        var turn = chance.Between(0, 6);
        for (var i = 0; i < 4; i++)
            s.Egg(V(Cos(turn + i * 1.6f) * 0.11f, 0.04f, Sin(turn + i * 1.6f) * 0.08f), V(0.1f, 0.06f, 0.08f), Ivy).Lit(0.1f).NoShadow();
        for (var i = 0; i < 2; i++)
        {
            // The two heads stand on opposite sides, and the one further back is 0.14 higher, so
            // the front one doesn't hide it.
            var head = s.Snap(V(Cos(turn + i * PI) * 0.12f, 0.14f + i * 0.14f, 0.12f - i * 0.18f));
            s.Part();
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, 0), (1, 0), (0, -1), (0, 1)])
                s.Ball(head + V(x * 0.0625f, y * 0.08f, 0), 0.058f, colour).Lit(0.2f).NoShadow();
            // Yellow petals get a red heart because a yellow one would hardly stand out.
            s.Pixels(head + V(0, 0, 0.01f), colour == Yellow ? Red[3] : Yellow[4], 2, 2, 0.2f);
        }
    }

    static void Picket(Solids s)
    {
        s.Cone(V(-0.25f, 0.24f, -0.03f), V(0.25f, 0.24f, -0.03f), 0.03f, 0.03f, Birch).Lit(-0.1f);
        // Pickets 1/6 apart on a rail of 0.5 let the rhythm continue when sections stand 0.5
        // apart.
        for (var i = -1; i <= 1; i++)
        {
            s.Part().Box(V(i / 6f, 0.19f, 0), V(0.045f, 0.19f, 0.015f), Birch, 0.01f).Lit(0.25f);
            s.Cone(V(i / 6f, 0.36f, 0), V(i / 6f, 0.45f, 0), 0.04f, 0.01f, Birch).Lit(0.25f);
        }
    }

    static void Hive(Solids s)
    {
        s.Box(V(0, 0.1f, 0), V(0.21f, 0.1f, 0.16f), Bark, 0.01f);
        // The square makes the dome round off: the radii are 0.2, 0.188, 0.152 and 0.092. Rings
        // 0.15 high at steps of 0.1 overlap.
        for (var i = 0; i < 4; i++)
            s.Part().Egg(V(0, 0.27f + i * 0.1f, 0), V(0.2f - i * i * 0.012f, 0.075f, 0.2f - i * i * 0.012f), Straw);
        s.Pixels(V(0, 0.27f, 0.2f), Ink.Black, 3, 2, 0.2f);
    }
}
