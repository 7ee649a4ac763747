/*
 * Models Patchtooth from simple solids for a single Moment. Build turns the pose into a Rig, and
 * Legs, Trunk, Head and Arm hang their shapes on its joints, so a pose moves the figure while the
 * literal offsets here set its form. The axe is drawn only while the Moment is Armed, and a trail
 * only when it carries an earlier pose in Swept. These methods keep no state between frames: what
 * changes comes in through the Rig and the Moment. The Axe overload that takes edge and glint
 * knows nothing of the body, so Plan also uses it for the separate "axe" clip.
 */
using System.Numerics;
using static Emberway.Forge.Ramps;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>Patchtooth's body: a huge belly, flour sacks, half a mill, and one tooth.</summary>
public sealed partial class Patchtooth
{
    static readonly Ramp Hide = new("moss skin", 0x16323a, 0x28583e, 0x4a863a, 0x86b646, 0xd8e87c);
    static readonly Ramp Charged = new("charged", 0x5c3a24, 0xa8782c, 0xe8c044, 0xfcec84, 0xfffcdc);
    static readonly Ramp Rage = new("rage", 0x4c1434, 0x962436, 0xe0503a, 0xfc9450, 0xffdc9c);
    static readonly Ramp Sacking = new("sacking", 0x40303e, 0x6e5650, 0xa08664, 0xcdb684, 0xf0e2b4);

    /// <summary>
    /// Build and Sweep both make their Rig from these measures, which keeps the trail on the drawn
    /// blade. They move the joints only; thickness and ornaments are literals in the methods below
    /// and need adjusting by hand.
    /// </summary>
    static readonly Stature Huge = new()
    {
        HipHeight = 0.98f,
        Torso = 1.36f,
        Neck = 0.5f,
        Shoulder = 1.06f,
        Hip = 0.52f,
        Arm = 1.5f,
        ChinUp = 26,
    };

    /// <summary>
    /// Sweep depends on this value without naming it: the blade is modelled 1.3 up the haft, and
    /// 1.3 * 1.15 is about the 1.5 used there. Change one and the trail leaves the blade.
    /// </summary>
    const float AxeSize = 1.15f;

    static void Build(Solids s, Moment now)
    {
        var rig = new Rig(Huge, now.Pose);
        Legs(s, rig);
        Trunk(s, rig, now);
        Head(s.Part().At(s.Snap(rig.Head + V(0, -0.12f, 0.42f).Turned(rig.ChestTurn)), rig.HeadTurn), now);
        Arm(s, rig, rig.LeftArm, 1);
        Arm(s, rig, rig.RightArm, -1);
        if (now.Armed)
            Axe(s, rig, now);
        // A null Swept means no trail. Swipe's hit frame, for example, carries SwipeBack, so its
        // trail runs from that pose to SwipeHit.
        if (now.Swept is { } before)
            s.Trail(Steel, now.Strength, Sweep(before, now.Pose, now.Falls));
    }

    /// <summary>The path of the blade since the previous frame.</summary>
    static (Vector3 Inner, Vector3 Outer)[] Sweep(Pose from, Pose to, bool falls)
    {
        // Fourteen steps give fifteen samples, because both end poses are included. The cast to
        // float below matters: whole-number division would give 0 for each step but the last.
        const int steps = 14;
        return
        [
            .. Enumerable
                .Range(0, steps + 1)
                .Select(step =>
                {
                    var rig = new Rig(Huge, Pose.Mix(from, to, (float)step / steps));
                    var blade = rig.RightArm.End + rig.Grip * 1.5f;
                    // The strip normally lies along the haft. In the chop the grip's x stays near
                    // 0 (0.05, then 0), so such a strip would be a thin line from the front; a
                    // fixed width of 0.7 to each side replaces it.
                    var half = falls ? V(0.7f, 0, 0) : rig.Grip * 0.45f;
                    return (blade - half, blade + half);
                }),
        ];
    }

    static void Legs(Solids s, Rig rig)
    {
        foreach (var (leg, side) in ((Limb, int)[])[(rig.RightLeg, -1), (rig.LeftLeg, 1)])
        {
            s.Part().Cone(leg.Root, leg.Joint, 0.46f, 0.4f, Sacking);
            s.Cone(leg.Joint, leg.End + V(0, 0.2f, 0), 0.4f, 0.32f, Sacking);
            s.Part().Hoop(leg.End + V(0, 0.22f, 0), 0.28f, 0.08f, Leather, rig.Body);
            // Concatenate applies the outward turn first and the body's turn second, so the feet
            // splay relative to the body whichever way it faces.
            var foot = s.Part().At(leg.End, Quaternion.Concatenate(Turn(0, side * 14), rig.Body));
            foot.Egg(V(0, 0, 0.2f), V(0.3f, 0.2f, 0.42f), Hide);
            // The square makes the row of toes curve: the middle one sits at 0.56, the outer two
            // at 0.51.
            foreach (var toe in (int[])[-1, 0, 1])
                foot.Egg(V(toe * 0.19f, -0.02f, 0.56f - 0.05f * toe * toe), V(0.11f, 0.11f, 0.14f), Hide).Lit(0.05f);
        }
    }

    static void Trunk(Solids s, Rig rig, Moment now)
    {
        var belly = s.Part().At(Mix(rig.Hips, rig.Chest, 0.36f), rig.ChestTurn);
        belly.Egg(V(0, 0, 0.16f), V(0.98f, 0.86f, 0.86f), Hide);
        belly.Egg(V(0, 0.72f, -0.05f), V(1.16f, 0.56f, 0.66f), Hide).Melt(0.2f);
        // Pixel counts go through now.Pixels because they don't shrink with the model. At the
        // portrait's 0.42 this 3 by 2 mark becomes 1 by 1, since the result is kept at 1 or more.
        belly.Pixels(V(0, -0.05f, 1.03f), Hide[1], now.Pixels(3), now.Pixels(2), 0.2f);
        // An old scar on the belly, sewn up with rough stitches.
        belly.Pixels(V(-0.42f, 0.16f, 0.92f), Hide[1], now.Pixels(12), 1, 0.3f);
        // The stitches run from -0.55 to -0.28, which centres them on the scar at -0.42. Move both
        // together.
        for (var i = 0; i < 4; i++)
            belly.Pixels(V(-0.55f + 0.09f * i, 0.16f, 0.92f), Hide[0], 1, now.Pixels(4), 0.3f);

        // The belt follows the body's turn and not the chest's, so it stays on the hips when a
        // swipe twists the chest.
        var belt = s.Part().At(rig.Hips + V(0, 0.1f, 0).Turned(rig.Body), rig.Body);
        belt.Hoop(V(0, 0, 0.08f), 0.84f, 0.15f, Leather);
        belt.Part().Cloth(V(0, 0, 1), Sacking, (V(0, -0.05f, 0.98f), 0.42f), (V(0, -0.5f, 0.96f), 0.46f), (V(0, -0.78f, 0.9f), 0.34f));
        belt.Part().Box(V(0.16f, -0.46f, 1f), V(0.15f, 0.14f, 0.04f), Leather, 0.03f, Turn(0, 0, 10));
        belt.Part().Drum(V(0, 0, 0.94f), V(0, 0, 1.1f), 0.36f, 0.36f, Stone);
        belt.Part().Drum(V(0, 0, 1.06f), V(0, 0, 1.13f), 0.1f, 0.1f, DarkSteel);

        var chest = s.Part().At(rig.Chest, rig.ChestTurn);
        chest.Cone(V(0.7f, 0.24f, 0.3f), V(-0.3f, -0.62f, 0.84f), 0.09f, 0.09f, Leather);
        for (var i = -4; i <= 4; i++)
        {
            // Tufts drop with the square of their distance from the middle, from 0.42 at the
            // centre to 0.228 at i = 4, so the fur follows the round shoulders.
            var (x, y) = (0.235f * i, 0.42f - 0.012f * i * i);
            chest.Part().Cone(V(x, y, 0.02f), V(x * 1.18f, y - 0.32f, 0.5f - 0.02f * i * i), 0.24f, 0.06f, BrownFur);
        }
        chest.Part().Egg(V(0, 0.34f, -0.16f), V(1.02f, 0.26f, 0.4f), BrownFur);
    }

    static void Head(Solids head, Moment now)
    {
        head.Egg(V(0, 0.1f, 0), V(0.62f, 0.46f, 0.5f), Hide);
        var jaw = head.At(V(0, -0.26f - 0.14f * now.Mouth, 0.14f), Turn(12 * now.Mouth));
        jaw.Part().Egg(V(0, 0, 0.06f), V(0.68f, 0.27f, 0.44f), Hide).Lit(0.06f);
        // The mouth belongs to the head, not the jaw. It sinks half as far as the jaw (0.07
        // against 0.14) while growing taller, and so keeps the gap filled.
        head.Part().Egg(V(0, -0.12f - 0.07f * now.Mouth, 0.42f), V(0.47f, 0.035f + 0.15f * now.Mouth, 0.14f), Red).Lit(-0.9f);
        jaw.Part().Cone(V(0.3f, 0.06f, 0.46f), V(0.33f, 0.33f, 0.54f), 0.14f, 0.08f, Gold).NoShadow();
        head.Part().Cone(V(0, 0.1f, 0.44f), V(0, -0.06f, 0.66f), 0.12f, 0.17f, Hide).Lit(0.12f);
        head.Part().Cone(V(-0.46f, 0.36f, 0.3f), V(-0.08f, 0.27f, 0.46f), 0.09f, 0.1f, Hide);
        Eyes(head, now);
        foreach (var side in (int[])[-1, 1])
        {
            // Ears is not limited to -1 to 1: the moves use -2 to 3, which puts the tip between
            // 0.38 and 0.98.
            head.Part().Cone(V(side * 0.5f, 0.12f, -0.02f), V(side * 1.3f, 0.62f + 0.12f * now.Ears, -0.2f), 0.22f, 0.03f, Hide);
            head.Cone(V(side * 0.62f, 0.14f, 0.1f), V(side * 1.12f, 0.48f + 0.1f * now.Ears, -0.02f), 0.1f, 0.02f, Hide).Lit(-0.35f);
        }
        // The ring hangs a little under halfway along the ear, so it rises by about half of the
        // tip's 0.12.
        head.Part().Hoop(V(-0.86f, 0.16f + 0.06f * now.Ears, 0.06f), 0.1f, 0.035f, Gold, Turn(70));
        head.Part().Cone(V(0, 0.5f, -0.08f), V(0, 0.7f, -0.14f), 0.13f, 0.11f, Leather);
        foreach (var lean in (float[])[-0.26f, 0, 0.26f])
            head.Part().Cone(V(lean * 0.3f, 0.68f, -0.14f), V(lean * 1.5f, 1.06f - Math.Abs(lean) * 0.6f, -0.3f), 0.12f, 0.02f, Red);
    }

    static void Eyes(Solids head, Moment now)
    {
        head.Pixels(V(-0.27f, 0.13f, 0.47f), Ink.Black, now.Pixels(9), now.Pixels(6), 0.3f);
        if (now.Awake)
        {
            // Each layer of the eye lies slightly further forward than the last, 0.47 to 0.49.
            // When not Awake only the dark socket remains.
            head.Pixels(V(-0.26f, 0.11f, 0.48f), Gold[5], now.Pixels(6), now.Pixels(4), 0.32f);
            head.Pixels(V(-0.22f, 0.1f, 0.49f), Ink.Black, now.Pixels(2), now.Pixels(3), 0.34f);
        }
        head.Part().Egg(V(0.28f, 0.16f, 0.4f), V(0.2f, 0.17f, 0.12f), Leather).Lit(-0.2f);
        head.Part().Cone(V(0.12f, 0.3f, 0.44f), V(-0.4f, 0.56f, 0.14f), 0.035f, 0.035f, Leather).Lit(-0.2f);
        head.Part().Cone(V(0.4f, 0.2f, 0.38f), V(0.6f, 0.28f, 0.1f), 0.035f, 0.035f, Leather).Lit(-0.2f);
    }

    static void Arm(Solids s, Rig rig, Limb arm, int side)
    {
        s.Part().Egg(arm.Root + V(side * 0.06f, 0.02f, 0).Turned(rig.ChestTurn), V(0.42f, 0.4f, 0.4f), Hide);
        s.Cone(arm.Root, arm.Joint, 0.34f, 0.27f, Hide);
        s.Part().Cone(arm.Joint, arm.End, 0.3f, 0.26f, Hide);
        s.Part().Cone(Mix(arm.Joint, arm.End, 0.35f), Mix(arm.Joint, arm.End, 0.8f), 0.33f, 0.31f, Leather);
        s.Part().Ball(arm.End, 0.33f, Hide);
        var along = Vector3.Normalize(arm.End - arm.Joint);
        foreach (var finger in (int[])[-1, 0, 1])
            s.Egg(arm.End + along * 0.2f + s.Viewer * 0.16f + Vector3.Normalize(Vector3.Cross(along, s.Viewer)) * finger * 0.17f, new Vector3(0.11f), Hide)
                .Lit(0.06f);
        // Only the left arm, side 1, goes on to get the shoulder plate.
        if (side < 0)
            return;
        var plate = s.Part().At(arm.Root + V(0.1f, 0.16f, 0.02f).Turned(rig.ChestTurn), rig.ChestTurn);
        plate.Egg(V(0, 0, 0), V(0.5f, 0.4f, 0.48f), DarkSteel);
        foreach (var (x, y, z) in ((float, float, float)[])[(0.3f, 0.24f, 0.14f), (0.02f, 0.36f, 0.1f), (0.4f, 0.02f, 0.2f)])
            plate.Part().Cone(V(x, y, z), V(x, y, z) * 1.9f, 0.09f, 0.015f, Sacking);
    }

    /// <summary>The axe always shows its flat side, so that it is recognisable from every direction.</summary>
    static void Axe(Solids s, Rig rig, Moment now) => Axe(s.Part().At(rig.RightArm.End, Upright(s, rig.Grip), AxeSize), now.Edge, now.Glint);

    static Quaternion Upright(Solids s, Vector3 along)
    {
        // The axes are built so that the haft is Y and the flat is the part of the view direction
        // square to it, which turns the blade's face to the viewer. The result is a pure rotation
        // only if along has unit length, and along must not be parallel to the view.
        var across = Vector3.Normalize(Vector3.Cross(along, s.Viewer));
        var flat = Vector3.Cross(across, along);
        return Quaternion.CreateFromRotationMatrix(
            new Matrix4x4(across.X, across.Y, across.Z, 0, along.X, along.Y, along.Z, 0, flat.X, flat.Y, flat.Z, 0, 0, 0, 0, 1)
        );
    }

    static void Axe(Solids axe, float edge, float glint)
    {
        axe.Cone(V(0, -0.75f, 0), V(0, 1.72f, 0), 0.1f, 0.11f, Wood);
        axe.Part().Ball(V(0, -0.78f, 0), 0.16f, DarkSteel);
        // The hand holds the haft at the origin, and edge mirrors the head in x. This dark part
        // reaches 0.66 while the bright edge starts at 0.64; the overlap closes the seam.
        axe.Part().Blade(V(edge * 0.1f, 1.3f, 0), V(edge * 0.66f, 1.3f, 0), V(0, 0, 1), 0.26f, 0.62f, DarkSteel, 0.1f);
        axe.Part().Blade(V(edge * 0.64f, 1.3f, 0), V(edge * 0.88f, 1.3f, 0), V(0, 0, 1), 0.74f, 0.6f, Steel, 0.05f).Lit(0.3f + glint);
        axe.Part().Cone(V(-edge * 0.1f, 1.3f, 0), V(-edge * 0.66f, 1.4f, 0), 0.2f, 0.02f, Steel);
        axe.Part().Box(V(0, 1.3f, 0), V(0.18f, 0.28f, 0.16f), DarkSteel, 0.05f);
        if (glint < 1)
            return;
        // A flash on the blade's corner announces the strike.
        var corner = V(edge * 0.78f, 1.85f, 0.3f);
        // Four long rays of 0.42 and four short diagonals form a star. It lies in the plane of the
        // blade's flat, which Upright turns to the viewer.
        foreach (
            var (x, y) in ((float, float)[])
                [(0.42f, 0), (-0.42f, 0), (0, 0.42f), (0, -0.42f), (0.15f, 0.15f), (-0.15f, -0.15f), (0.15f, -0.15f), (-0.15f, 0.15f)]
        )
            axe.Part().Cone(corner, corner + V(x, y, 0), 0.09f, 0.012f, Steel).Glow(5);
    }
}
