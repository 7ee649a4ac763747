/*
 * Draws two stone gateways, one whole and one with a gap, each with a separate shadow sprite. Span
 * registers both sprites, Arch stacks the pillars and sets the curved stones, and Along gives the
 * place and tilt of a point on the curve for stones and ivy alike.
 */
using static System.MathF;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Old gateways that span the whole road.</summary>
public sealed class Arches : Scenery
{
    const float Side = 1.95f;
    const float Spring = 1.35f;

    protected override int Width => 176;

    protected override void Pieces()
    {
        Span("arch", true);
        Span("arch_broken", false);
    }

    void Span(string name, bool whole)
    {
        Sprite(name, s => Arch(s, whole));
        // Size and pivot match the arch's sprite, so both line up when placed at the same point.
        // Only the pillars get a shadow.
        Sprite(name + "_shadow", () => new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY }
                .Oval(PivotX - 60, PivotY, 13, 5, Ink.Black)
                .Oval(PivotX + 66, PivotY, 13, 5, Ink.Black));
    }

    /// <summary>An arch; a broken one has lost its middle.</summary>
    static void Arch(Solids s, bool whole)
    {
        const int stones = 13;
        var chance = new Chance(whole ? 3 : 11);
        for (var i = -1; i <= 1; i += 2)
        {
            s.Part().Box(V(i * Side, 0.08f, 0), V(0.3f, 0.09f, 0.24f), OldStone, 0.02f);
            // The courses are 0.225 apart and 0.22 high, which leaves a thin joint between them.
            for (var course = 0; course < 5; course++)
                s.Part()
                    .Box(V(i * Side + chance.Between(-0.015f, 0.015f), 0.28f + course * 0.225f, 0), V(0.22f, 0.11f, 0.19f), OldStone, 0.02f)
                    .Lit(course % 2 * 0.08f - 0.04f);
            s.Part().Box(V(i * Side, Spring + 0.02f, 0), V(0.29f, 0.06f, 0.23f), OldStone, 0.02f).Lit(0.06f);
        }
        for (var i = 0; i < stones; i++)
        {
            // Leaves out stones 4 to 8, so four remain on each side.
            if (!whole && i is > 3 and < 9)
                continue;
            var at = Along((i + 0.5f) / stones, out var lean);
            s.Part().Box(at, V(0.152f, 0.16f, 0.18f), OldStone, 0.03f, Turn(0, 0, lean)).Lit(chance.Between(-0.08f, 0.08f));
        }
        for (var i = 0; i < 26; i++)
        {
            // On the broken arch the ivy covers parts 0.98 down to 0.755. The gap ends at 9/13,
            // about 0.69, so no ivy hangs in the air.
            var at = Along(whole ? 0.08f + i * 0.015f : 0.98f - i * 0.009f, out _) + V(0, 0.1f, 0.12f);
            s.Egg(at - V(0, chance.Between(0, 0.32f), 0), V(0.085f, 0.065f, 0.07f) * chance.Between(0.8f, 1.3f), Ivy)
                .Lit(chance.Between(-0.05f, 0.15f))
                .NoShadow();
        }
    }

    /// <summary>The position of a stone on the arch: a flat curve on which all stones have the same width.</summary>
    static System.Numerics.Vector3 Along(float part, out float lean)
    {
        const float radius = 2.9f;
        // Half the arch's angle, about 42 degrees. Part 0 and 1 land on the pillars at x -1.95 and
        // 1.95, and part 0.5 is the crown at a height of about 2.24.
        var bow = Asin(Side / radius);
        var angle = bow * (part * 2 - 1);
        lean = -angle * 180 / PI;
        return V(Sin(angle) * radius, Spring + 0.14f + (Cos(angle) - Cos(bow)) * radius, 0);
    }
}
