/*
 * Models the monuments, graves and remains along a last stretch of road. Pieces registers every
 * model by name with its builder. Builders that take t are animated, and those that take a Chance
 * vary from copy to copy. Several first add what must stay level and only then replace s by a
 * tilted frame, so the order of their lines matters.
 */
using static System.MathF;
using static Emberway.Forge.GroundRamps;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The last mile: a king's monuments, and the graves of those who built them.</summary>
public sealed class Barrows : Scenery
{
    protected override int Height => 160;
    protected override int PivotY => 128;

    protected override void Pieces()
    {
        Stand("king", 16, King);
        Stand("sword", 10, Sword);
        Stand("obelisk", 12, Obelisk);
        Stand("brazier", 9, 4, Brazier);
        // The banner comes from Courts; the lambda only fixes its colour and passes the time on.
        Stand("black_banner", 6, 4, (s, t) => Courts.Standard(s, Velvet, t));
        Several("grave", 4, 8, Grave);
        Several("shards", 2, 9, Shards);
        Stand("railing", 8, Railing);
        Stand("ribs", 16, Ribs);
    }

    static void King(Solids s)
    {
        s.Box(V(0, 0.16f, 0), V(0.4f, 0.17f, 0.32f), OldStone, 0.03f);
        s.Part().Drum(V(0, 0.32f, -0.04f), V(0, 1.35f, -0.04f), 0.33f, 0.22f, OldStone).Lit(0.1f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            s.Part().Egg(V(side * 0.27f, 1.35f, 0), V(0.15f, 0.12f, 0.15f), OldStone).Lit(0.15f);
            // Both arms run inwards to x 0.06 at the front, so the hands meet just above the
            // sword's guard.
            s.Cone(V(side * 0.3f, 1.25f, 0.04f), V(side * 0.06f, 1.06f, 0.3f), 0.08f, 0.07f, OldStone).Lit(0.15f);
            s.Pixels(V(side * 0.06f, 1.6f, 0.18f), Fire[3], 2, 1, 0.2f);
        }
        // The blade points downwards and ends at 0.34, just above the plinth's top at 0.33.
        s.Part().Blade(V(0, 0.98f, 0.35f), V(0, 0.34f, 0.35f), V(0, 0, 1), 0.07f, 0.04f, Steel).Lit(0.1f);
        s.Cone(V(-0.17f, 0.98f, 0.35f), V(0.17f, 0.98f, 0.35f), 0.03f, 0.03f, Gold);
        s.Part().Egg(V(0, 1.6f, 0), V(0.16f, 0.19f, 0.16f), OldStone).Lit(0.2f);
        s.Cone(V(0, 1.5f, 0.12f), V(0, 1.3f, 0.22f), 0.1f, 0.03f, OldStone).Lit(0.25f);
        // The crown is a little narrower in depth than in width and set back by 0.03, to suit the
        // head below it.
        for (var i = 0; i < 6; i++)
            s.Cone(
                    V(Cos(i * Tau / 6) * 0.14f, 1.78f, Sin(i * Tau / 6) * 0.12f - 0.03f),
                    V(Cos(i * Tau / 6) * 0.19f, 1.98f, Sin(i * Tau / 6) * 0.16f - 0.03f),
                    0.055f,
                    0.015f,
                    Gold
                )
                .Lit(0.1f);
    }

    /// <summary>A giant's sword, driven into the ground.</summary>
    static void Sword(Solids s)
    {
        // The rubble goes in before s is tilted, so it lies flat while the whole sword leans by 11
        // degrees.
        Ruins.Rubble(s, 4);
        s = s.Part().At(V(0, 0, 0), Turn(0, 0, -11));
        s.Blade(V(0, 0, 0), V(0, 1.45f, 0), V(0, 0, 1), 0.15f, 0.19f, Steel, 0.07f).Lit(0.08f);
        s.Part().Box(V(0, 1.5f, 0), V(0.44f, 0.065f, 0.08f), Gold, 0.04f);
        s.Part().Drum(V(0, 1.56f, 0), V(0, 2, 0), 0.06f, 0.055f, Velvet).Lit(0.2f);
        s.Part().Ball(V(0, 2.06f, 0), 0.11f, Gold);
        // Four marks from height 0.45 to 1.2, all on the blade, which ends at 1.45, and just in
        // front of its face.
        for (var i = 0; i < 4; i++)
            s.Pixels(V(0, 0.45f + i * 0.25f, 0.08f), Fire[3], 2, 3, 0.2f);
    }

    static void Obelisk(Solids s)
    {
        s.Box(V(0, 0.1f, 0), V(0.32f, 0.1f, 0.28f), OldStone, 0.02f);
        s.Part().Blade(V(0, 0.2f, 0), V(0, 1.55f, 0), V(0, 0, 1), 0.26f, 0.18f, OldStone, 0.26f).Lit(0.08f);
        // The gold tip begins with the shaft's upper width of 0.18, so there is no step between
        // them.
        s.Blade(V(0, 1.55f, 0), V(0, 1.9f, 0), V(0, 0, 1), 0.18f, 0.01f, Gold, 0.18f);
        // The signs alternate: even ones are 3 by 2 in the darker tone, odd ones 1 by 3 in the
        // lighter.
        for (var i = 0; i < 5; i++)
            s.Pixels(V(0, 0.45f + i * 0.21f, 0.25f), Fire[2 + i % 2], 3 - i % 2 * 2, 2 + i % 2, 0.3f);
    }

    static void Brazier(Solids s, float t)
    {
        s.Box(V(0, 0.07f, 0), V(0.2f, 0.07f, 0.2f), OldStone, 0.02f);
        s.Part().Drum(V(0, 0.1f, 0), V(0, 0.5f, 0), 0.13f, 0.1f, OldStone).Lit(0.1f);
        s.Part().Drum(V(0, 0.5f, 0), V(0, 0.68f, 0), 0.12f, 0.26f, Gold).Lit(-0.1f);
        // The embers have radius 0.21 in a bowl that opens to 0.26, which leaves a gold rim around
        // them.
        s.Drum(V(0, 0.68f, 0), V(0, 0.69f, 0), 0.21f, 0.21f, Fire).Glow(1);
        Lights.Flame(s, V(0, 0.76f, 0), 0.25f, t);
    }

    static void Grave(Solids s, Chance chance)
    {
        // The mound is added before the tilt, so only the marker above it leans.
        s.Egg(V(0, 0, 0.22f), V(0.19f, 0.07f, 0.26f), Basalt);
        s = s.Part().At(V(0, 0, 0), Turn(0, chance.Between(-15, 15), chance.Between(-12, 12)));
        // A low throw gives a cross with a ring and returns early; otherwise a headstone follows.
        if (chance.Throw() < 0.4f)
        {
            s.Box(V(0, 0.34f, 0), V(0.06f, 0.36f, 0.05f), OldStone, 0.02f).Lit(0.25f);
            s.Hoop(V(0, 0.56f, 0), 0.14f, 0.04f, OldStone, Turn(90)).Lit(0.25f);
            return;
        }
        s.Box(V(0, 0.2f, 0), V(0.18f, 0.22f, 0.05f), OldStone, 0.02f).Lit(0.25f);
        // This disc faces forward, and its radius equals the slab's 0.18, so it rounds off the
        // stone's top without a ledge.
        s.Drum(V(0, 0.4f, -0.05f), V(0, 0.4f, 0.05f), 0.18f, 0.18f, OldStone).Lit(0.25f);
        s.Pixels(V(0, 0.36f, 0.06f), OldStone[1], 6, 1, 0.1f);
        s.Pixels(V(0, 0.24f, 0.06f), OldStone[1], 4, 1, 0.1f);
    }

    static void Shards(Solids s, Chance chance)
    {
        // The middle shard stands straight, 0.6 to 0.85 high. Its neighbours are 0.3 shorter,
        // stand 0.1 further forward and lean outwards.
        for (var i = -1; i <= 1; i++)
        {
            var foot = V(i * 0.14f, 0, Abs(i) * 0.1f);
            s.Part()
                .Blade(foot, foot + V(i * 0.14f, chance.Between(0.6f, 0.85f) - Abs(i) * 0.3f, 0), V(0, 0, 1), 0.13f, 0.02f, Fire, 0.1f)
                .Lit(-0.12f)
                .NoShadow();
        }
    }

    static void Railing(Solids s)
    {
        s.Cone(V(-0.25f, 0.42f, 0), V(0.25f, 0.42f, 0), 0.02f, 0.02f, OldStone).Lit(0.1f);
        // Bars stand a sixth apart, and the rail runs half that distance past the outer ones, so
        // railings set 0.5 apart join evenly. The division must stay in floats, or all bars would
        // stand at 0.
        for (var i = -1; i <= 1; i++)
        {
            s.Cone(V(i / 6f, 0, 0), V(i / 6f, 0.56f, 0), 0.02f, 0.02f, OldStone).Lit(0.1f);
            s.Cone(V(i / 6f, 0.58f, 0), V(i / 6f, 0.7f, 0), 0.035f, 0.01f, Gold);
        }
    }

    /// <summary>The ribs of an animal larger than a horse.</summary>
    static void Ribs(Solids s)
    {
        for (var i = 0; i < 4; i++)
        {
            // The second pair is the largest: the sizes are 0.86, 1, 0.86 and 0.72.
            var (z, size) = (-0.6f + i * 0.4f, 1 - Abs(i - 1) * 0.14f);
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                s.Part().Cone(V(side * 0.25f, 0, z), V(side * 0.42f * size, 0.36f * size, z), 0.055f, 0.05f, Bone);
                // Starts exactly where the lower half ends, so both must change together; from
                // there the rib bends back in.
                s.Cone(V(side * 0.42f * size, 0.36f * size, z), V(side * 0.17f, 0.8f * size, z), 0.05f, 0.015f, Bone);
            }
        }
    }
}
