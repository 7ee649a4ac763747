/*
 * Draws a small snouted figure with a spear, and lends its body to the other kobolds. Plan pairs a
 * pose for each moment with Build, which lets Unarmed turn the pose into a Rig and draw everything
 * but the weapon. Unarmed returns that rig, so the caller can fix its own props to the hands.
 * KoboldSage and KoboldSapper call Unarmed too, so a change to it shows in their clips.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A small monster that digs, hauls, and pokes at everybody who is taller.</summary>
public sealed class Kobold : Monster
{
    public override int Number => 14;

    /// <summary>
    /// Unarmed builds its rig from these proportions, so they also shape the sage and the sapper,
    /// whose hat and bomb have fixed sizes of their own.
    /// </summary>
    internal static readonly Stature Slight = new()
    {
        HipHeight = 0.24f,
        Torso = 0.2f,
        Neck = 0.2f,
        Shoulder = 0.13f,
        Arm = 0.25f,
        ChinUp = 22,
    };

    protected override void Plan()
    {
        Variation((Kobolds.Hide, GreenSkin), (Blue, Orange));
        Variation((Kobolds.Hide, PurpleSkin), (Blue, Black));
        Fallen();
        Loop("idle", 6, 8, (s, t) => Build(s, Ready(Pose.Stand(t)), Wave(t, -0.2f)));
        Loop("walk", 8, 4, (s, t) => Build(s, Ready(Pose.Walk(t, 0.9f)), Wave(t * 2, 0.1f)));
        // The ears share the key times of Poke: they drop while the arm draws back and shoot up
        // with the thrust. In Kobolds.Head, -1.5 puts the ear tips at 0.14 and 2 puts them at
        // 0.42.
        Once("meleeattack", 6, 4, (s, t) => Build(s, Poke(t), Keys(t, (0, 0), (0.4f, -1.5f), (0.6f, 2), (1, 0)), 0.8f))
            .Steps(4, 4, 20, 3, 7, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.SmallSwipe)
            .Lunges(3, 0, -0.3f)
            .Lunges(4, 0, -0.18f);
        Once("surprise", 4, 6, (s, t) =>
                Build(s, Pose.Stand(0) with { Hips = V(0, 0.8f * Hop(t), 0), RightHand = V(1, 0.5f, 0.2f), LeftHand = V(1, 0.5f, 0.2f) }, 2, 1)
            )
            .Plays(0, MonsterNoise.Startled);
        Loop("fun_idle", 8, 7, (s, t) => Build(s, Goblin.Dance(t), Wave(t * 2), 0.6f));
        // The ears sink from 2 to -3 during the fall, and the eyes go dark from t = 0.3.
        Once("death", 6, 4, (s, t) => Build(s, Falling(t), 2 - 5 * t, 1, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    /// <summary>
    /// Replaces only the right hand and the grip, so the hips, feet and left hand keep the motion
    /// of the pose passed in.
    /// </summary>
    internal static Pose Ready(Pose pose) => pose with { RightHand = V(0.45f, -0.35f, 0.5f), Grip = V(0.05f, 0.9f, 0.35f) };

    /// <summary>
    /// The first and last keys are the same pose, so the thrust starts and ends at rest. Between
    /// 0.4 and 0.6 the chest twists from -40 to 30 and the hips move from -0.3 to 0.5, which puts
    /// the whole body behind the spear.
    /// </summary>
    static Pose Poke(float t) =>
        Pose.Keys(
            t,
            (0, Ready(Pose.Stand(0))),
            (
                0.4f,
                new Pose
                {
                    Chest = V(-8, -40, 0),
                    Head = V(0, 30, 0),
                    RightHand = V(0.6f, -0.1f, -0.3f),
                    LeftHand = V(0.3f, -0.2f, 0.8f),
                    Grip = V(-0.1f, -0.2f, 1),
                    Hips = V(0, -0.05f, -0.3f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(30, 30, 0),
                    Head = V(-16, -24, 0),
                    RightHand = V(-0.1f, -0.3f, 1.2f),
                    LeftHand = V(0.7f, -0.2f, -0.5f),
                    Grip = V(0, -0.35f, 1),
                    Hips = V(0, -0.2f, 0.5f),
                    RightFoot = V(0, 0, 0.6f),
                }
            ),
            (1, Ready(Pose.Stand(0)))
        );

    static void Build(Solids s, Pose pose, float ears, float mouth = 0, bool awake = true)
    {
        var rig = Unarmed(s, pose, ears, mouth, awake);
        var fist = rig.RightArm.End;
        s.Part().Cone(fist - rig.Grip * 0.26f, fist + rig.Grip * 0.42f, 0.026f, 0.022f, Wood);
        // The point starts at 0.4, slightly before the shaft ends at 0.42, so no gap shows between
        // them.
        s.Part().Cone(fist + rig.Grip * 0.4f, fist + rig.Grip * 0.62f, 0.06f, 0.008f, Steel);
    }

    internal static Rig Unarmed(Solids s, Pose pose, float ears, float mouth, bool awake)
    {
        var rig = new Rig(Slight, pose);
        Legs(s, rig, 0.06f, Kobolds.Hide);
        // The offsets are turned with the body, so the tail stays attached when the figure falls
        // over. Its end swings sideways with the ears, by 0.24 when they are at 2.
        s.Part().Cone(rig.Hips + V(0, 0.02f, -0.08f).Turned(rig.Body), rig.Hips + V(0.12f * ears, 0.06f, -0.34f).Turned(rig.Body), 0.07f, 0.02f, Kobolds.Hide);
        s.Part().Cone(rig.Hips, rig.Chest, 0.14f, 0.11f, Blue);
        s.Part().Hoop(rig.Hips + V(0, 0.05f, 0), 0.13f, 0.028f, Leather, rig.Body);
        Arm(s, rig.RightArm, 0.048f, Kobolds.Hide);
        Arm(s, rig.LeftArm, 0.048f, Kobolds.Hide);
        Kobolds.Head(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), mouth, ears, awake);
        return rig;
    }
}
