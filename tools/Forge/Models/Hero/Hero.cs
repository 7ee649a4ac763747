using System.Numerics;
using static Emberway.Forge.Ease;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The hero's joints in one frame, and the helpers that gear models need.</summary>
public sealed class Hero
{
    public const int Size = 128;
    public const int PivotX = 64;
    public const int PivotY = 84;

    /// <summary>The ground under the hero's feet lies a little above the sprite's position, where the game draws the shadow.</summary>
    const float GroundHeight = 0.125f;

    readonly Rig late;

    public Hero(HeroFrame frame)
    {
        Frame = frame;
        Rig = Joints(frame.Pose, frame.Turn);
        late = Joints(frame.Before, frame.Turn);
    }

    public HeroFrame Frame { get; }

    public Rig Rig { get; }

    public Limb[] Arms => [Rig.RightArm, Rig.LeftArm];

    public Limb[] Legs => [Rig.RightLeg, Rig.LeftLeg];

    /// <summary>The direction of the hero's back.</summary>
    public Vector3 Back => V(0, 0, -1).Turned(Rig.ChestTurn);

    /// <summary>The space in which the hero's body is built, turned as the frame asks.</summary>
    public static Solids Place(HeroFrame frame) => new Solids(frame.Turn).At(V(0, GroundHeight / MathF.Cos(38 * MathF.PI / 180), 0));

    public static Picture Draw(HeroFrame frame, Action<Solids, Hero> build)
    {
        var solids = Place(frame);
        build(solids, new Hero(frame));
        return Camera.Draw(solids, Size, Size, PivotX, PivotY);
    }

    /// <summary>The head's own space, aligned to whole pixels.</summary>
    public Solids Head(Solids s) => s.Part().At(s.Snap(Rig.Head), Rig.HeadTurn);

    /// <summary>The chest's own space: shoulders at y 0, hips at about -0.23.</summary>
    public Solids Chest(Solids s) => s.At(Rig.Chest, Rig.ChestTurn);

    /// <summary>
    /// Points along something soft that hangs from the chest (a cape) or the head (a ponytail): it follows with a delay, blows back in the wind, and
    /// ripples.
    /// </summary>
    public Vector3[] Hang(Vector3 from, float length, int folds, bool head = false, float stiff = 0.05f)
    {
        var now = head ? Rig.Head + from.Turned(Rig.HeadTurn) : Rig.Chest + from.Turned(Rig.ChestTurn);
        var then = head ? late.Head + from.Turned(late.HeadTurn) : late.Chest + from.Turned(late.ChestTurn);
        var back = V(0, 0, -1).Turned(late.Body);
        var side = V(1, 0, 0).Turned(late.Body);
        var lag = Reach(Vector3.Zero, (then - now) * 1.6f, 0.22f);
        var places = new Vector3[folds + 1];
        for (var i = 0; i <= folds; i++)
        {
            var part = (float)i / folds;
            var ripple = 0.06f * part * Wave(Frame.Time, -0.35f * part) * (0.3f + Frame.Wind);
            // Seen from behind, anything that blows back also moves down the screen. The wind lifts it by as much, so that the legs stay visible.
            places[i] =
                now
                + lag * part
                - Vector3.UnitY * length * part * (1 - 0.68f * Frame.Wind)
                + back * ((stiff + 0.36f * Frame.Wind * length) * part)
                + side * ripple;
            if (!head)
                places[i] = Behind(places[i]);
            places[i].Y = Math.Max(places[i].Y, 0.03f);
        }
        return places;
    }

    // Moves a point of the cloth out of the hero's back.
    Vector3 Behind(Vector3 place)
    {
        var turn = Quaternion.Inverse(Rig.Body);
        var own = (place - Rig.Hips).Turned(turn);
        var chest = (Rig.Chest - Rig.Hips).Turned(turn);
        var high = Math.Clamp(own.Y / Math.Max(0.05f, chest.Y), 0, 1);
        own.Z = Math.Min(own.Z, chest.Z * high - 0.13f);
        return Rig.Hips + own.Turned(Rig.Body);
    }

    static Rig Joints(Pose pose, float turn) => new(Stature(turn + pose.Turn), pose);

    // Seen from behind, the head is bent forwards a little, so that more than its top is visible.
    static Stature Stature(float turn) =>
        new()
        {
            HipHeight = 0.3f,
            Torso = 0.22f,
            Neck = 0.245f,
            Shoulder = 0.145f,
            Hip = 0.07f,
            Arm = 0.27f,
            ChinUp = 6 + 20 * MathF.Cos(turn * MathF.PI / 180),
        };
}
