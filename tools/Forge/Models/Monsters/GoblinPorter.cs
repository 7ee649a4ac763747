using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A goblin who carries a dish overhead instead of a club, and throws it.</summary>
public sealed class GoblinPorter : Figure
{
    protected override string Folder => "monsters";

    protected override void Plan()
    {
        Loop("walk", 8, 4, (s, t) => Goblin.Unarmed(s, Pose.Walk(t, 0.9f), Wave(2 * t)));
        foreach (var (name, load) in new (string, Action<Solids>)[] { ("grapes", Grapes), ("ham", Ham), ("bomb", s => Wares.Bomb(s, DarkSteel, Gold)) })
        {
            Loop($"walk_{name}", 8, 5, (s, t) => Carry(s, Raised(Pose.Walk(t, 0.7f)), Wave(2 * t), load, V(0.03f * Wave(t), 0, 0)));
            Once($"toss_{name}", 6, 6, (s, t) => Carry(s, Toss(t), 2 * Wave(t), t < 0.5f ? load : null, V(0, 0, 0))).On(3, "ACTION");
        }
    }

    static Pose Raised(Pose pose) => pose with { RightHand = V(0.6f, 1, 0.3f), LeftHand = V(0.6f, 1, 0.3f) };

    static Pose Toss(float t) =>
        Pose.Keys(
            t,
            (0, Raised(Pose.Stand(0))),
            (0.4f, Raised(new Pose { Hips = V(0, -0.4f, 0), Chest = V(-18, 0, 0) })),
            (0.6f, Raised(new Pose { Hips = V(0, 0.6f, 0.2f), Chest = V(15, 0, 0) })),
            (1, Pose.Stand(0))
        );

    static void Carry(Solids s, Pose pose, float ears, Action<Solids>? load, Vector3 sway)
    {
        var rig = Goblin.Unarmed(s, pose, ears);
        load?.Invoke(s.Part().At(rig.Head + V(0, 0.42f, 0) + sway));
    }

    static void Grapes(Solids s)
    {
        for (var row = 0; row < 3; row++)
        {
            for (var i = 0; i < 3 - row; i++)
                s.Part().Ball(V((i - 1 + row / 2f) * 0.15f, row * 0.14f - 0.12f, 0.04f), 0.09f, Purple);
        }
        s.Part().Egg(V(0.1f, 0.27f, 0), V(0.1f, 0.05f, 0.05f), GreenSkin);
    }

    static void Ham(Solids s)
    {
        s.Cone(V(-0.12f, -0.04f, 0), V(0.12f, 0, 0), 0.18f, 0.09f, RedSkin);
        s.Part().Cone(V(0.18f, 0.01f, 0), V(0.35f, 0.05f, 0), 0.035f, 0.055f, Bone);
    }
}
