/*
 * Builds a disused mill and the things around it. Pieces registers four builders, none of which
 * takes a time or a Chance, so each gives one fixed shape. Door, house and wheel come from
 * HouseParts; the builders here choose where those go and add what is special to them.
 */
using System.Numerics;
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The mill that has stood still for years, and what the miller left lying about.</summary>
public sealed class Mills : Scenery
{
    protected override int Height => 160;
    protected override int PivotY => 128;

    protected override void Pieces()
    {
        Stand("windmill", 25, Windmill);
        Stand("barn", 28, Barn);
        Stand("sacks", 11, Sacks);
        Stand("cart", 19, Cart);
    }

    static void Windmill(Solids s)
    {
        s.Drum(V(0, 0, 0), V(0, 0.3f, 0), 0.62f, 0.6f, OldStone);
        s.Part().Drum(V(0, 0.3f, 0), V(0, 1.7f, 0), 0.56f, 0.4f, Plaster).Lit(0.05f);
        // Four rings make a stepped cap. Each starts 0.02 below the top of the last and is 0.02
        // wider there, for example 0.40 over 0.38, which leaves a small ledge.
        for (var i = 0; i < 4; i++)
            s.Part().Drum(V(0, 1.7f + i * 0.16f, 0), V(0, 1.88f + i * 0.16f, 0), 0.52f - i * 0.12f, 0.38f - i * 0.12f, Tiles).NoShadow();
        HouseParts.Door(s, V(0, 0.04f, 0.6f));
        var hub = V(0, 1.75f, 0.62f);
        for (var i = 0; i < 4; i++)
        {
            // Each sail gets its own space at the hub with x along the arm, so one set of measures
            // serves all four. The 38 degrees set the angle at which the sails have stopped.
            var sail = s.Part().At(hub, Turn(-20, 0, 38 + i * 90));
            sail.Cone(V(0, 0, 0), V(1.08f, 0, 0), 0.035f, 0.025f, Bark).NoShadow();
            // The cloth lies at z -0.03, behind the arm and ribs, so the lattice shows on top of
            // it.
            sail.Box(V(0.68f, 0.13f, -0.03f), V(0.38f, 0.12f, 0.01f), Birch, 0.005f).Lit(0.25f).NoShadow();
            for (var rib = 0; rib < 4; rib++)
                sail.Cone(V(0.32f + rib * 0.24f, 0, 0), V(0.32f + rib * 0.24f, 0.26f, 0), 0.016f, 0.016f, Bark).NoShadow();
        }
        s.Part().Ball(hub + V(0, 0, 0.05f), 0.09f, Tiles);
    }

    static void Barn(Solids s)
    {
        // Half the depth of the house is also the z of its front wall, so door, boards and hatch
        // follow when it changes.
        const float front = 0.5f;
        HouseParts.House(s, V(0.68f, 0.75f, front), Tiles, Straw);
        s.Part().Box(V(0, 0.3f, front), V(0.3f, 0.3f, 0.02f), Tiles, 0.005f).Lit(-0.2f);
        s.Part();
        // The mirrored diagonals cross to form an X, and each pass also adds one upright of the
        // door's frame.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Cone(V(side * 0.3f, 0.02f, front + 0.03f), V(side * -0.3f, 0.6f, front + 0.03f), 0.025f, 0.025f, Birch).Glow(4);
            s.Cone(V(side * 0.3f, 0, front + 0.03f), V(side * 0.3f, 0.6f, front + 0.03f), 0.025f, 0.025f, Birch).Glow(4);
        }
        s.Cone(V(-0.3f, 0.6f, front + 0.03f), V(0.3f, 0.6f, front + 0.03f), 0.025f, 0.025f, Birch).Glow(4);
        s.Pixels(V(0, 0.95f, front + 0.02f), Ink.Black, 6, 5, 0.2f);
    }

    static void Sacks(Solids s)
    {
        // The back sack comes first and two stand before it; all parts are placed from foot, so a
        // sack moves by changing one point.
        foreach (var foot in (ReadOnlySpan<Vector3>)[V(0, 0, -0.16f), V(-0.17f, 0, 0.1f), V(0.18f, 0, 0.12f)])
        {
            s.Part().Egg(foot + V(0, 0.17f, 0), V(0.16f, 0.2f, 0.14f), Plaster);
            s.Cone(foot + V(0, 0.34f, 0), foot + V(0.02f, 0.44f, 0), 0.04f, 0.065f, Plaster);
            s.Pixels(foot + V(0, 0.35f, 0.07f), Tiles[2], 3, 1, 0.2f);
        }
    }

    static void Cart(Solids s)
    {
        s.Box(V(0, 0.36f, 0), V(0.45f, 0.11f, 0.25f), Wood, 0.01f);
        s.Part().Cone(V(0.4f, 0.3f, 0.15f), V(0.78f, 0.04f, 0.15f), 0.03f, 0.025f, Bark);
        // Three heaps overlap to form one load that is 0.05 lower at both ends.
        for (var i = -1; i <= 1; i++)
            s.Part().Egg(V(i * 0.22f, 0.58f - Abs(i) * 0.05f, 0), V(0.24f, 0.2f, 0.24f), Straw).Melt(0.05f);
        // Only the near wheel is built. Its z of 0.3 clears the cart's side at 0.25, and a hub at
        // 0.23 with radius 0.21 brings the rim to the ground.
        HouseParts.Wheel(s, V(-0.08f, 0.23f, 0.3f), 0.21f);
    }
}
