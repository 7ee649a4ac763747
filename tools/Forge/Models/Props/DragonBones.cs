/*
 * Animates three kinds of bones and rocks that push up through the soil, stand and sink back. Kind
 * makes the appear, idle and death animations for a builder, which gets a value up: 0 is buried
 * and 1 is fully out. The builders merely shift a finished shape up or down, and Soil hides what
 * lies below the ground and rings the spot with clods.
 */
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Bones that break out of the ground when the last dragon or the necromancer calls them.</summary>
public sealed class DragonBones : Prop
{
    protected override int Height => 112;
    protected override int PivotY => 88;

    protected override void Plan()
    {
        Kind("spike", (s, up) => Spike(s, up));
        Kind("rib", (s, up) => Ribs(s, up));
        Kind("quake", (s, up) => Crack(s, up));
    }

    /// <summary>The ground moves as a warning, and then the bones come out within two frames.</summary>
    void Kind(string name, Action<Solids, float> build)
    {
        // Up creeps to 0.08, shoots to 1.15 and settles at 1. For the spike this means 1.38 below
        // its place, then 0.225 above it, then at rest. The long first steps hold the warning and
        // the short fourth makes the burst sudden.
        Once(name + "_appear", 6, 4, (s, t) =>
            {
                build(s, Ease.Keys(t, (0, 0), (0.5f, 0.08f), (0.8f, 1.15f), (1, 1)));
                Soil(s, t);
            })
            .Steps(9, 9, 8, 3, 4, 5);
        Loop(name + "_idle", 1, 10, (s, _) =>
        {
            build(s, 1);
            Soil(s, 1);
        });
        // Runs the rise backwards in a straight line, without the overshoot.
        Once(name + "_death", 6, 4, (s, t) =>
            {
                build(s, 1 - t);
                Soil(s, 1 - t);
            })
            .Hold();
    }

    static void Soil(Solids s, float t)
    {
        // The top of this box is at y = 0, so the buried part of a shape is hidden.
        s.Hide(ground => ground.Box(V(0, -2, 0), V(2, 2, 2), Leather));
        for (var i = 0; i < 8; i++)
        {
            // 0.785 is about an eighth of a full turn, so eight clods close the ring.
            var (sin, cos) = MathF.SinCos(i * 0.785f);
            // Clods start at 0.3 of their size and are full from t = 0.7. The remainder i % 3
            // gives three sizes, and the smallest are stone.
            s.Part().Ball(V(0.27f * sin, 0, 0.22f * cos), (0.06f + 0.03f * (i % 3)) * MathF.Min(1, 0.3f + t), i % 3 == 0 ? Stone : DarkLeather);
        }
    }

    static void Spike(Solids s, float up)
    {
        // The shift of 1.5 has to exceed the tip's height of 1.35, or the point would show at up =
        // 0. Ribs and Crack follow the same rule with 0.9 over 0.78 and 0.6 over 0.56.
        var bone = s.At(V(0, 1.5f * (up - 1), 0));
        bone.Cone(V(0, -0.2f, 0), V(0.04f, 0.6f, 0), 0.17f, 0.13f, Bone);
        bone.Cone(V(0.04f, 0.6f, 0), V(-0.06f, 1.35f, 0), 0.13f, 0.012f, Bone);
        bone.Part().Cone(V(0.1f, 0.25f, 0.04f), V(0.34f, 0.62f, 0.04f), 0.07f, 0.012f, Bone);
        bone.Part().Cone(V(-0.08f, 0.45f, 0.06f), V(-0.28f, 0.8f, 0.06f), 0.06f, 0.012f, Bone);
        bone.Part().Hoop(V(0.02f, 0.4f, 0), 0.15f, 0.03f, Purple);
    }

    static void Ribs(Solids s, float up)
    {
        var bones = s.At(V(0, 0.9f * (up - 1), 0));
        foreach (var side in (int[])[-1, 1])
        {
            bones.Part().Cone(V(side * 0.26f, -0.1f, 0), V(side * 0.32f, 0.4f, 0), 0.075f, 0.065f, Bone);
            bones.Cone(V(side * 0.32f, 0.4f, 0), V(side * 0.05f, 0.78f, 0), 0.065f, 0.015f, Bone);
        }
        bones.Part().Ball(V(0, 0.02f, 0.06f), 0.11f, Bone);
    }

    static void Crack(Solids s, float up)
    {
        var rocks = s.At(V(0, 0.6f * (up - 1), 0));
        rocks.Part().Cone(V(-0.14f, -0.1f, 0), V(-0.2f, 0.56f, 0), 0.13f, 0.02f, Stone);
        rocks.Part().Cone(V(0.12f, -0.1f, 0.04f), V(0.22f, 0.44f, 0.04f), 0.12f, 0.02f, Stone);
        rocks.Part().Cone(V(0, -0.1f, 0.1f), V(0.02f, 0.34f, 0.14f), 0.1f, 0.02f, Stone);
        rocks.Part().Ball(V(0, 0.08f, 0.02f), 0.12f, Venom).Glow(4);
    }
}
