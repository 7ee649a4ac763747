/*
 * Draws a kobold holding a bomb with a burning fuse. Plan supplies the pose, the mouth and the
 * bomb's scale. Build draws the body through Kobold.Unarmed and then puts the bomb between the two
 * fists, so moving the hands is enough to move the bomb.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A kobold who carries explosives and lights them.</summary>
public sealed class KoboldSapper : Monster
{
    public override int Number => 15;

    protected override void Plan()
    {
        Variation((Blue, Red));
        Variation((Blue, Green));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, Carry(Pose.Stand(t)), t, 0));
        Loop("walk", 8, 3, (s, t) => Build(s, Carry(Pose.Walk(t, 1.1f)), t, 0.5f));
        // The hands given here replace those of Carry and lift the bomb overhead, while the hips
        // shake and hop. The bomb swells from 1 towards 1.5 until the strike on the last frame, 8.
        Once("meleeattack", 9, 5, (s, t) =>
                Build(
                    s,
                    Carry(Pose.Stand(t)) with
                    {
                        Hips = V(0.06f * Wave(t * 4), 0.3f * Hop(t), 0),
                        RightHand = V(0, 0.9f, 0.2f),
                        LeftHand = V(0, 0.9f, 0.2f),
                    },
                    t,
                    1,
                    1 + 0.5f * t
                )
            )
            .Steps(8, 6, 5, 5, 5, 4, 4, 6, 4)
            .Strikes(8, warns: 3, "Kamikaze")
            .Plays(0, MonsterNoise.Startled);
        Once("surprise", 4, 6, (s, t) => Build(s, Carry(Pose.Stand(0)) with { Hips = V(0, 0.8f * Hop(t), 0) }, t, 1)).Plays(0, MonsterNoise.Startled);
        // A scale of 0 leaves out the bomb, so only the body falls.
        Once("death", 6, 4, (s, t) => Build(s, Falling(t), t, 1, 0, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    static Pose Carry(Pose pose) => pose with { RightHand = V(-0.15f, -0.1f, 0.75f), LeftHand = V(-0.15f, -0.1f, 0.75f) };

    static void Build(Solids s, Pose pose, float t, float mouth, float bomb = 1, bool awake = true)
    {
        var rig = Kobold.Unarmed(s, pose, Wave(t * 2), mouth, awake);
        if (bomb <= 0)
            return;
        // The offsets below are multiplied by bomb, so cap and fuse stay attached as it swells: at
        // 1.5 the radius is 0.255.
        var at = (rig.RightArm.End + rig.LeftArm.End) / 2 + V(0, 0.1f, 0.04f);
        s.Part().Ball(at, 0.17f * bomb, Black);
        s.Part().Drum(at + V(0.05f, 0.13f, 0) * bomb, at + V(0.07f, 0.2f, 0) * bomb, 0.05f, 0.05f, DarkSteel);
        s.Part().Cone(at + V(0.07f, 0.2f, 0) * bomb, at + V(0.14f, 0.3f, 0) * bomb, 0.015f, 0.015f, Leather);
        // The glow switches between 4 and 5, for example 5 at t = 0.2 and 4 at t = 0.3. The
        // spark's own radius does not grow with the bomb.
        s.Part().Ball(at + V(0.14f, 0.31f, 0.02f) * bomb, 0.045f + 0.025f * MathF.Abs(Wave(t * 3)), Fire).Glow(4 + (int)(t * 7) % 2);
    }
}
