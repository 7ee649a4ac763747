/*
 * Animates a fairground host whose movements are all functions of the time t. Plan pairs each
 * animation with a pose and a face, and the pose methods start from Pose.Stand and replace only
 * the limbs that act. Build turns the pose into joint positions through a Rig, clothes them with
 * shapes and passes the face on to Head. Welcome goes through the same Build but is public and
 * static, so it can be drawn without this figure's Plan.
 */
using static System.MathF;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The impatient host of the fairground games: a tall hat, a white moustache, and a whistle on a string.</summary>
public sealed class Ludvig : Figure
{
    const int LaughSound = 5013;
    const int AngrySound = 5014;
    const int CheerSound = 5027;
    const int WhistleSound = 5001;

    /// <summary>
    /// Build uses these proportions for every pose, so a change here moves the joints in all
    /// animations and in Welcome.
    /// </summary>
    static readonly Stature Portly = new() { Shoulder = 0.18f, Torso = 0.25f };

    protected override string Folder => "minigames";
    protected override int Width => 64;
    protected override int Height => 80;
    protected override int PivotY => 66;

    protected override void Plan()
    {
        Loop("idle", 8, 8, (s, t) => Build(s, Pose.Stand(t) with { LeftHand = V(0.5f, -0.35f, 0.45f) }, Face.Calm)).Still();
        Once("cheer", 12, 5, (s, t) => Build(s, Cheering(t), Face.Open)).Plays(1, CheerSound).Still();
        // The whistle is in the mouth only between t 0.2 and 0.8, the span in which Whistling
        // holds the hand fully raised; keep the two in step.
        Once("whistle", 12, 5, (s, t) => Build(s, Whistling(t), t is > 0.2f and < 0.8f ? Face.Whistling : Face.Calm)).Plays(3, WhistleSound).Still();
        Once("laugh", 14, 5, (s, t) => Build(s, Laughing(t), Face.Open)).Plays(1, LaughSound).Still();
        Once("angry", 12, 4, (s, t) => Build(s, Stamping(t), Face.Angry)).Plays(1, AngrySound).Still();
    }

    /// <summary>Ludvig bows and points at the stage; used by the interface.</summary>
    public static void Welcome(Solids s, float t) =>
        Build(
            s,
            Pose.Stand(t) with
            {
                Chest = V(4 + 4 * Ease.Wave(t), 0, 0),
                RightHand = V(0.95f, 0.25f + 0.12f * Ease.Wave(t), 0.3f),
                LeftHand = V(0.45f, -0.4f, 0.45f),
            },
            Face.Calm
        );

    /// <summary>
    /// The face changes only what Head draws: eyes, brows, mouth and whistle. It has no effect on
    /// the pose.
    /// </summary>
    enum Face
    {
        Calm,
        Open,
        Whistling,
        Angry,
    }

    /// <summary>Ludvig waves the hat up and down in the air.</summary>
    static Pose Cheering(float t)
    {
        // Two hops, highest at t 0.25 and 0.75, run under a single raising of the arms. Both hands
        // go from y -0.8 to 1, but the hat stays on, since Head draws it.
        var hop = Abs(Sin(t * 2 * PI));
        var up = Min(1, 5 * t) * Min(1, 5 * (1 - t));
        return Pose.Stand(0) with { Hips = V(0, 0.45f * hop, 0), RightHand = V(0.35f, -0.8f + 1.8f * up, 0.1f), LeftHand = V(0.35f, -0.8f + 1.8f * up, 0.1f) };
    }

    static Pose Whistling(float t)
    {
        // This rises from 0 to 1 by t 0.2, holds until 0.8 and falls back to 0 at the end; t 0.1
        // and 0.9 both give 0.5. At 0 the left hand is where the idle animation has it, which
        // softens the change between the two.
        var up = Min(1, 5 * t) * Min(1, 5 * (1 - t));
        return Pose.Stand(0) with
        {
            Chest = V(-9 * up, 0, 0),
            RightHand = Mix(V(0.28f, -0.8f, 0.2f), V(-0.35f, 0.45f, 0.95f), up),
            LeftHand = Mix(V(0.5f, -0.35f, 0.45f), V(0.75f, 0.75f, 0), up),
        };
    }

    /// <summary>Ludvig laughs and holds his belly.</summary>
    static Pose Laughing(float t) =>
        Pose.Stand(0) with
        {
            Hips = V(0, 0.08f * Abs(Sin(t * 6 * PI)), 0),
            Chest = V(-14 + 9 * Abs(Sin(t * 6 * PI)), 0, 0),
            Head = V(-12, 0, 5 * Sin(t * 6 * PI)),
            RightHand = V(-0.1f, -0.6f, 0.6f),
            LeftHand = V(-0.1f, -0.6f, 0.6f),
        };

    /// <summary>Ludvig shakes both fists and stamps with one foot after the other.</summary>
    static Pose Stamping(float t)
    {
        // The two halves of one sine wave drive the two sides, so one value is 0 whenever the
        // other is above it. At t 0.125 the left fist and foot are at their highest, at 0.375 the
        // right ones, and each side stamps twice in a run.
        var left = Max(0, Sin(t * 4 * PI));
        var right = Max(0, -Sin(t * 4 * PI));
        return Pose.Stand(0) with
        {
            Chest = V(10, 0, 6 * Sin(t * 4 * PI)),
            RightHand = V(0.4f, -0.1f + 0.5f * right, 0.6f),
            LeftHand = V(0.4f, -0.1f + 0.5f * left, 0.6f),
            RightFoot = V(0, 0.35f * right, 0.1f),
            LeftFoot = V(0, 0.35f * left, 0.1f),
        };
    }

    static void Build(Solids s, Pose pose, Face face)
    {
        var rig = new Rig(Portly, pose);
        // A limb is drawn as root to joint and joint to end, with the same radius at the joint, so
        // knees and elbows stay closed however they bend.
        foreach (var leg in (Limb[])[rig.RightLeg, rig.LeftLeg])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.09f, 0.075f, White);
            s.Cone(leg.Joint, leg.End, 0.075f, 0.06f, White);
            s.Part().Cone(leg.End + V(0, 0.09f, 0), leg.End, 0.075f, 0.065f, Black);
            s.Egg(leg.End + V(0, 0, 0.05f), V(0.075f, 0.05f, 0.12f), Black);
        }
        // A tailcoat over a round belly, with a row of golden buttons.
        s.Part().Cone(rig.Hips + V(0, 0.02f, -0.05f), rig.Hips + V(0, -0.2f, -0.1f), 0.17f, 0.19f, Red).Lit(-0.1f);
        s.Cone(rig.Hips, rig.Chest, 0.185f, 0.17f, Red);
        // This is the way from the middle of the body to its front, as long as the body's radius
        // at the hips. It turns with the chest, so the buttons stay on the surface when he leans.
        var belly = V(0, 0, 0.185f).Turned(rig.ChestTurn);
        for (var i = 0; i < 3; i++)
            s.Pixels(Mix(rig.Hips, rig.Chest, 0.1f + i * 0.35f) + belly, Gold[4], 2, 1, 0.15f);
        foreach (var arm in (Limb[])[rig.RightArm, rig.LeftArm])
        {
            s.Part().Cone(arm.Root, arm.Joint, 0.075f, 0.065f, Red);
            s.Cone(arm.Joint, arm.End, 0.065f, 0.06f, Red);
            s.Part().Ball(arm.End, 0.065f, White);
        }
        // The head is built around its own centre in a turned frame, so hat, moustache and whistle
        // follow each nod.
        Head(s.Part().At(s.Snap(rig.Head), rig.HeadTurn), face);
    }

    static void Head(Solids head, Face face)
    {
        head.Egg(V(0, 0, 0), V(0.2f, 0.19f, 0.18f), Skin);
        foreach (var side in (int[])[-1, 1])
        {
            // An open face has wide, flat eyes of 2 by 1 pixels; the others have upright ones of 1
            // by 2.
            head.Pixels(V(side * 0.08f, 0.02f, 0.18f), Ink.Black, face == Face.Open ? 2 : 1, face == Face.Open ? 1 : 2, 0.1f);
            if (face == Face.Angry)
                head.Pixels(V(side * 0.07f, 0.07f, 0.18f), Ink.Black, 2, 1, 0.1f);
            head.Part().Cone(V(side * 0.02f, -0.06f, 0.18f), V(side * 0.2f, -0.01f, 0.14f), 0.045f, 0.012f, WhiteHair);
        }
        // A calm face gets no mouth at all, and a whistling one gets the golden whistle in its
        // place.
        if (face is Face.Open or Face.Angry)
            head.Pixels(V(0, -0.13f, 0.17f), Red[1], 3, 2, 0.15f);
        if (face == Face.Whistling)
            head.Part().Cone(V(0, -0.1f, 0.18f), V(0, -0.12f, 0.3f), 0.035f, 0.045f, Gold);
        head.Part().Drum(V(0, 0.12f, 0), V(0, 0.15f, 0), 0.28f, 0.28f, Black);
        // The crown stands on the top of the brim at y 0.15 and widens from 0.17 to 0.2, so moving
        // the brim means moving the crown and the band too.
        head.Part().Drum(V(0, 0.15f, 0), V(0, 0.46f, -0.02f), 0.17f, 0.2f, Black);
        head.Part().Hoop(V(0, 0.2f, 0), 0.175f, 0.03f, Red);
    }
}
