/*
 * Draws a goblin with a club from a pose and an ear position. Plan's clips make a Pose for the
 * time t and pass it to Build. Build first has Unarmed draw the goblin, then uses the Rig that
 * comes back to put the club in the right fist. The drawing without the club and the dance are
 * open to the rest of the assembly, so changes to them can reach beyond this class.
 */
using static Emberway.Forge.Ease;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>A small goblin with large ears and a large nose, and a club that is too big for it.</summary>
public sealed class Goblin : Monster
{
    public override int Number => 0;

    /// <summary>
    /// Number 145 uses the same colour swaps as the first variation in Plan. The two lists are
    /// written out separately, so a change to one does not reach the other.
    /// </summary>
    public override IEnumerable<(int Number, (Ramp From, Ramp To)[] Colours)> Kin => [(145, [(GreenSkin, BlueSkin), (Leather, Purple)])];

    /// <summary>
    /// These proportions go both to the Rig in Unarmed and to the Smear of the attack. Both need
    /// the same ones, or the smear would leave the path of the arm.
    /// </summary>
    static readonly Stature Small = new()
    {
        HipHeight = 0.22f,
        Torso = 0.18f,
        Neck = 0.2f,
        Shoulder = 0.15f,
        Arm = 0.24f,
        ChinUp = 24,
    };

    protected override void Plan()
    {
        Variation((GreenSkin, BlueSkin), (Leather, Purple));
        Variation((GreenSkin, RedSkin), (Leather, DarkLeather), (Wood, Steel));
        Fallen();
        Loop("idle", 6, 9, (s, t) => Build(s, Ready(Pose.Stand(t)), Wave(t, -0.2f)));
        Loop("walk", 8, 5, (s, t) => Build(s, Ready(Pose.Walk(t, 0.8f)), Wave(t * 2, 0.1f)));
        Once("meleeattack", 6, 4, (s, t) =>
            {
                Build(s, Strike(t), Keys(t, (0, 0), (0.4f, 1.5f), (0.6f, -2), (1, 0)));
                // The smear takes the same pose function as the figure. Its times, 0.4 and 0.6,
                // lie within the swing between Strike's keys at 0.35 and 0.6, so move them
                // together.
                Smear(s, Small, Strike, t, 0.4f, 0.6f, 0.36f);
            })
            .Steps(4, 4, 20, 3, 6, 6)
            .Strikes(3, warns: 2)
            .Plays(3, MonsterNoise.Swipe)
            .Lunges(3, 0, -0.25f)
            .Lunges(4, 0, -0.15f);
        Once("surprise", 4, 6, (s, t) =>
                Build(s, Pose.Stand(0) with { Hips = V(0, 0.8f * Hop(t), 0), RightHand = V(1, 0.5f, 0.2f), LeftHand = V(1, 0.5f, 0.2f) }, 2)
            )
            .Plays(0, MonsterNoise.Startled);
        // In the dance each foot's lift is cut off at 0, so they take turns: with Wave at 1 the
        // right foot is at 0.5 and the left at 0, and at -1 it is the other way round. The head
        // tilts against the chest.
        Loop("fun_idle", 8, 7, (s, t) => Build(s, Dance(t), Wave(t * 2)));
        // The ears sink steadily from 2 to -3, and the eyes close from t = 0.3.
        Once("death", 6, 4, (s, t) => Build(s, Falling(t), 2 - 5 * t, t < 0.3f)).Steps(4, 4, 4, 4, 4, 20);
    }

    /// <summary>
    /// Only the right hand is replaced, to hold the club forward; legs, hips and left hand keep the
    /// motion of the pose passed in.
    /// </summary>
    static Pose Ready(Pose pose) => pose with { RightHand = V(0.5f, -0.3f, 0.5f) };

    /// <summary>The goblin dances when it believes that nobody is watching.</summary>
    internal static Pose Dance(float t) =>
        Pose.Stand(t) with
        {
            Hips = V(0.35f * Wave(t), 0.25f * MathF.Abs(Wave(t)), 0),
            Chest = V(0, 0, -14 * Wave(t)),
            Head = V(0, 0, 16 * Wave(t)),
            RightHand = V(0.8f, 0.5f + 0.4f * Wave(t), 0.2f),
            LeftHand = V(0.8f, 0.5f - 0.4f * Wave(t), 0.2f),
            RightFoot = V(0, Math.Max(0, 0.5f * Wave(t)), 0),
            LeftFoot = V(0, Math.Max(0, -0.5f * Wave(t)), 0),
        };

    /// <summary>
    /// The blow starts and ends in the ready stance, so it joins on to idle without a jump. Between
    /// 0.35 and 0.6 the chest goes from leaning back to bending forward, and Grip swings the club
    /// from behind to the front.
    /// </summary>
    static Pose Strike(float t) =>
        Pose.Keys(
            t,
            (0, Ready(Pose.Stand(0))),
            (
                0.35f,
                new Pose
                {
                    Chest = V(-18, -30, 0),
                    RightHand = V(0.6f, 0.9f, -0.3f),
                    LeftHand = V(0.6f, 0, 0.6f),
                    Grip = V(0.3f, 0.8f, -0.8f),
                    Hips = V(0, 0.1f, -0.1f),
                }
            ),
            (
                0.6f,
                new Pose
                {
                    Chest = V(38, 35, 0),
                    RightHand = V(-0.2f, -0.4f, 1),
                    LeftHand = V(0.8f, -0.3f, -0.5f),
                    Grip = V(-0.3f, -0.5f, 1),
                    Hips = V(0, -0.25f, 0.5f),
                    RightFoot = V(0, 0, 0.5f),
                }
            ),
            (1, Ready(Pose.Stand(0)))
        );

    internal static void Build(Solids s, Pose pose, float ears, bool awake = true)
    {
        var rig = Unarmed(s, pose, ears, awake);
        var fist = rig.RightArm.End;
        // The club lies along Grip, from a little behind the fist to well in front of it, and
        // widens from 0.035 to 0.095 towards the far end.
        s.Part().Cone(fist - rig.Grip * 0.08f, fist + rig.Grip * 0.34f, 0.035f, 0.095f, Wood);
    }

    /// <summary>
    /// Returns the rig it drew with, so that the caller can add things to the hands without working
    /// out the pose again.
    /// </summary>
    internal static Rig Unarmed(Solids s, Pose pose, float ears, bool awake = true)
    {
        var rig = new Rig(Small, pose);
        Legs(s, rig, 0.07f, GreenSkin);
        s.Part().Cone(rig.Hips, rig.Chest, 0.16f, 0.12f, Leather);
        s.Part().Hoop(rig.Hips + V(0, 0.05f, 0), 0.14f, 0.03f, DarkLeather, rig.Body);
        Arm(s, rig.RightArm, 0.053f, GreenSkin);
        Arm(s, rig.LeftArm, 0.053f, GreenSkin);

        var head = s.Part().At(s.Snap(rig.Head), rig.HeadTurn);
        head.Egg(V(0, 0, 0), V(0.22f, 0.17f, 0.18f), GreenSkin);
        foreach (var side in (int[])[-1, 1])
        {
            // The ears value moves only the tip: 1.5 puts it at 0.145 and -2 at 0.04, while the
            // root stays in place.
            head.Cone(V(side * 0.17f, 0.03f, -0.03f), V(side * 0.42f, 0.1f + 0.03f * ears, -0.08f), 0.075f, 0.015f, GreenSkin);
            if (awake)
                head.Pixels(V(side * 0.095f, 0.02f, 0.16f), Gold[5], 2, 2, 0.1f);
            // The dark brow is drawn even when the eyes are not, so it alone marks a sleeping or
            // fallen goblin's eye.
            head.Pixels(V(side * 0.1f, 0.07f, 0.15f), Ink.Black, 3, 1, 0.12f);
            if (awake)
                head.Pixels(V(side * 0.075f, 0.02f, 0.17f), Red[2], 1, 2, 0.12f);
        }
        head.Pixels(V(0, -0.1f, 0.15f), Ink.Black, 7, 1, 0.12f);
        // The tooth stands outside the loop over the sides, so there is just one, slightly in
        // front of the mouth line.
        head.Pixels(V(0.08f, -0.085f, 0.16f), Ink.White, 1, 2, 0.14f);
        head.Cone(V(0, -0.02f, 0.16f), V(0, -0.03f, 0.25f), 0.04f, 0.025f, GreenSkin);
        return rig;
    }
}
