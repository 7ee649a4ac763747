/*
 * Models two cottages and a well. Both cottages come from one method that differs only in the
 * roof's ramp; it takes walls, beams, door and window from HouseParts and adds flowers and a
 * chimney. The well is built here from single shapes.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The houses of the village at the road's beginning, and its well.</summary>
public sealed class Cottages : Scenery
{
    protected override void Pieces()
    {
        Stand("cottage_tiled", 26, s => Cottage(s, Tiles));
        Stand("cottage_thatched", 26, s => Cottage(s, Straw));
        Stand("well", 13, Well);
    }

    static void Cottage(Solids s, Ramp roof)
    {
        // Everything fixed to the front wall takes its depth from this value, so house, timber,
        // door and flowers move together.
        const float front = 0.45f;
        HouseParts.House(s, V(0.6f, 0.72f, front), Plaster, roof);
        s.Part();
        HouseParts.Beam(s, V(-0.56f, 0.7f, front), V(0.56f, 0.7f, front));
        HouseParts.Beam(s, V(0, 0.7f, front), V(0, 1.24f, front));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            HouseParts.Beam(s, V(side * 0.57f, 0, front), V(side * 0.57f, 0.7f, front));
        HouseParts.Door(s, V(0.25f, 0.02f, front));
        HouseParts.Window(s, V(-0.24f, 0.42f, front));
        s.Part().Egg(V(-0.24f, 0.2f, front + 0.06f), V(0.18f, 0.07f, 0.07f), Leaf);
        for (var i = -1; i <= 1; i++)
            s.Pixels(V(-0.24f + i * 0.1f, 0.25f, front + 0.12f), Tiles[4], 2, 2, 0.2f);
        s.Part().Box(V(0.32f, 1.3f, -0.15f), V(0.1f, 0.26f, 0.1f), OldStone, 0.02f).NoShadow();
        // The soot lies at 1.57, just above the chimney's top at 1.56.
        s.Pixels(V(0.32f, 1.57f, -0.15f), Ink.Black, 4, 2, 0.2f);
    }

    static void Well(Solids s)
    {
        // Twenty stones form two rings of ten. Whole-number division gives 0 or 1 for the ring, so
        // stone 10 sits 0.14 higher and half a step, 18 degrees, further round, like brickwork.
        for (var i = 0; i < 20; i++)
        {
            var angle = (i + i / 10 * 0.5f) * Tau / 10;
            s.Part()
                .Box(V(Cos(angle) * 0.27f, 0.07f + i / 10 * 0.14f, Sin(angle) * 0.27f), V(0.06f, 0.07f, 0.085f), OldStone, 0.02f, Turn(0, -angle * 180 / PI));
        }
        // The water ends at 0.2, below the upper ring's edge, so the stones enclose it.
        s.Drum(V(0, 0, 0), V(0, 0.2f, 0), 0.22f, 0.22f, Slate).Glow(1);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Cone(V(side * 0.3f, 0.2f, 0), V(side * 0.3f, 0.95f, 0), 0.035f, 0.035f, Bark);
            // The two roof halves tilt by 40 degrees in opposite directions and meet in a ridge.
            s.Part().Box(V(0, 1.02f, side * 0.11f), V(0.4f, 0.025f, 0.16f), Tiles, 0.01f, Turn(side * 40)).NoShadow();
        }
        // The axle reaches past the right post only, to 0.38, where it serves as a handle.
        s.Part().Cone(V(-0.3f, 0.7f, 0), V(0.38f, 0.7f, 0), 0.03f, 0.03f, Bark);
        s.Part().Drum(V(0, 0.42f, 0), V(0, 0.56f, 0), 0.06f, 0.08f, Straw);
    }
}
