using System.Numerics;
using static Emberway.Forge.Space;

namespace Emberway.Forge;

/// <summary>The base class for weapons, which are built upright: the grip is at (0, 0, 0), the point is up, and the flat side faces z.</summary>
public abstract class Weapon(int id, WeaponKind kind) : Gear(id, "Weapon")
{
    /// <summary>The ramp of the weapon's trail.</summary>
    protected virtual Ramp Edge => Ramps.Ice;

    protected abstract void Forge(Solids s);

    protected override void Build(Solids s, Hero hero)
    {
        if (hero.Frame.Unarmed)
            return;
        if (HeroMoves.IsWeaponInFront(hero.Frame))
            s.Hide(body => HeroBody.Build(body, hero, 0.03f));
        var (hand, turn) = Grip(s, hero.Rig);
        if (hero.Frame.From.Strength > 0 && IsThrust(hero.Frame))
            Streak(s, hero);
        else if (hero.Frame.From.Strength > 0)
            s.Trail(Edge, hero.Frame.From.Strength, Trail(hero.Frame, kind.BladeLength()));
        if (hero.Frame.From.Smashes)
            Burst(s, hero.Frame.From.Strength);
        Forge(s.At(hand, turn));
    }

    public override Picture Icon() => Camera.Fit(IconSize, 0, 0, s => Forge(s.At(Vector3.Zero, Turn(0, 0, -45))));

    /// <summary>Returns true when the blade moved lengthwise instead of sideways.</summary>
    public static bool IsThrust(HeroFrame frame)
    {
        var now = new Hero(frame).Rig.Grip;
        return Near(frame.From.First) && Near(frame.From.Last);

        bool Near(Pose pose) => Vector3.Dot(new Hero(frame with { Pose = pose }).Rig.Grip, now) > 0.8f;
    }

    // Spikes of light that shoot out of the ground. In the next frame only their tips are left, further out.
    void Burst(Solids s, float strength)
    {
        for (var i = -3; i <= 3; i++)
        {
            var spike = V(MathF.Sin(i * 0.45f), MathF.Cos(i * 0.45f), 0.2f) * (i % 2 == 0 ? 0.8f : 0.58f);
            s.Cone(Cut.Crater + spike * 1.3f * (1 - strength), Cut.Crater + spike * (1.35f - 0.35f * strength), 0.085f * strength, 0.01f, Edge)
                .Glow(i % 2 == 0 ? 5 : 4);
        }
    }

    void Streak(Solids s, Hero hero)
    {
        var (hand, along) = (hero.Rig.RightArm.End, hero.Rig.Grip);
        var (strength, tip) = (hero.Frame.From.Strength, kind.BladeLength());
        s.Cone(hand + along * tip * 0.5f, hand + along * (tip + 0.4f * strength), 0.11f * strength, 0.01f, Edge).Glow(4);
        hand += s.Viewer * 0.1f;
        s.Cone(hand + along * tip * 0.7f, hand + along * (tip + 0.36f * strength), 0.065f * strength, 0.01f, Edge).Glow(5);
    }

    /// <summary>The path of the blade's edge since the previous frame, from a third of its length to beyond its point.</summary>
    public static (Vector3 Inner, Vector3 Outer)[] Trail(HeroFrame frame, float length)
    {
        const int steps = 12;
        var (_, first, last) = frame.From;
        var edge = new (Vector3, Vector3)[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var part = 2f * i / steps;
            var pose =
                first == last ? Pose.Mix(last, frame.Pose, part / 2)
                : part < 1 ? Pose.Mix(first, last, part)
                : Pose.Mix(last, frame.Pose, part - 1);
            var rig = new Hero(frame with { Pose = pose }).Rig;
            edge[i] = (rig.RightArm.End + rig.Grip * length * 0.35f, rig.RightArm.End + rig.Grip * (length + 0.12f));
        }
        return edge;
    }

    /// <summary>The position and rotation of an object in the right hand, for <see cref="Solids.At"/>.</summary>
    public static (Vector3 Hand, Quaternion Turn) Grip(Solids s, Rig rig) => Hold(s, rig.RightArm.End, rig.Grip);

    // Turns the flat side towards the viewer as far as possible; otherwise a blade seen from its edge would be invisible.
    public static (Vector3 Hand, Quaternion Turn) Hold(Solids s, Vector3 hand, Vector3 up)
    {
        var flat = s.Viewer - up * Vector3.Dot(s.Viewer, up);
        flat = flat.LengthSquared() < 1e-4f ? Vector3.UnitZ : Vector3.Normalize(flat);
        var side = Vector3.Cross(up, flat);
        return (
            hand,
            Quaternion.CreateFromRotationMatrix(new Matrix4x4(side.X, side.Y, side.Z, 0, up.X, up.Y, up.Z, 0, flat.X, flat.Y, flat.Z, 0, 0, 0, 0, 1))
        );
    }
}
