/*
 * Registers four loops of six frames, each 20 by 20 pixels. Secrets passes a model to Thing in a
 * lambda, and the frame's t animates it: most are moved or tilted through At before they are
 * built, while Lamp takes t itself and changes its glass.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.SceneryRamps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>What the player has found of a run's secrets: freed animals, lamps put out, broken pillars, a hammer.</summary>
public sealed partial class UIAnims
{
    void Secrets()
    {
        Loop("secret_hare", 6, 20, 20, (s, t) => Thing(s, solids => WoodenThings.Hare(solids.At(V(0, -0.26f + 0.07f * Ease.Hop(t), 0), null, 1.2f))));
        Loop("secret_lamp", 6, 20, 20, (s, t) => Thing(s, solids => Lamp(solids, t)));
        Loop("secret_pillar", 6, 20, 20, (s, t) => Thing(s, solids => BrokenPillar(solids.At(V(0, -0.27f, 0), Turn(0, 0, 3 * Ease.Wave(t))))));
        Loop("secret_hammer", 6, 20, 20, (s, t) => Thing(s, solids => Hammer(solids.At(V(-0.04f, -0.24f, 0), Turn(0, 0, -20 + 16 * Ease.Wave(t))))));
    }

    static void Lamp(Solids s, float t)
    {
        // With t at 0, 1/6 ... 5/6, frames 0 to 2 get glowing Fire glass and frames 3 to 5 dark
        // Navy glass, as 0.5 itself fails the test.
        var glass = s.Drum(V(0, -0.17f, 0), V(0, 0.1f, 0), 0.14f, 0.12f, t < 0.5f ? Fire : Navy);
        if (t < 0.5f)
            glass.Glow(4);
        s.Part().Drum(V(0, 0.1f, 0), V(0, 0.2f, 0), 0.17f, 0.05f, DarkSteel);
        s.Part().Drum(V(0, -0.24f, 0), V(0, -0.17f, 0), 0.16f, 0.16f, DarkSteel);
    }

    static void BrokenPillar(Solids s)
    {
        s.Box(V(0, 0.04f, 0), V(0.22f, 0.05f, 0.15f), OldStone, 0.01f);
        s.Part().Drum(V(0, 0.09f, 0), V(0, 0.27f, 0), 0.14f, 0.14f, OldStone);
        s.Part().Drum(V(0.02f, 0.28f, 0), V(0.05f, 0.44f, 0), 0.14f, 0.13f, OldStone).Lit(0.05f);
        s.Part().Box(V(0.02f, 0.49f, 0), V(0.07f, 0.05f, 0.06f), OldStone, 0.02f, Turn(0, 0, 25));
    }

    static void Hammer(Solids s)
    {
        // The handle starts at the origin, so the turn given to At swings the head while the foot
        // stays in place.
        s.Cone(V(0, 0, 0), V(0, 0.4f, 0), 0.035f, 0.035f, Wood);
        s.Part().Box(V(0, 0.44f, 0), V(0.19f, 0.09f, 0.09f), Steel, 0.02f);
    }
}
