using System.Numerics;
using static System.MathF;

namespace Emberway.Forge;

/// <summary>
/// Short names for positions and directions. x goes to the right of the screen, y up, z towards the viewer. Figures face the viewer, so a figure's
/// own right hand is at negative x. One unit is 32 pixels.
/// </summary>
public static class Space
{
    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    public static Vector3 Mix(Vector3 a, Vector3 b, float part) => Vector3.Lerp(a, b, part);

    /// <summary>Interpolates from one direction to another along an arc.</summary>
    public static Vector3 Arc(Vector3 a, Vector3 b, float part)
    {
        (a, b) = (Vector3.Normalize(a), Vector3.Normalize(b));
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -0.999f, 1));
        return angle < 0.01f ? b : (a * Sin(angle * (1 - part)) + b * Sin(angle * part)) / Sin(angle);
    }

    /// <summary>A rotation in degrees: nod (about x, forwards), turn (about y, to the figure's left), lean (about z, to its right).</summary>
    public static Quaternion Turn(float nod, float turn = 0, float lean = 0) =>
        Quaternion.CreateFromYawPitchRoll(turn * PI / 180, nod * PI / 180, lean * PI / 180);

    public static Vector3 Turned(this Vector3 vector, Quaternion turn) => Vector3.Transform(vector, turn);

    /// <summary>The position of the elbow or knee between two joints, bent towards a direction.</summary>
    public static Vector3 Bend(Vector3 from, Vector3 to, float upper, float lower, Vector3 towards)
    {
        var along = to - from;
        var reach = Math.Clamp(along.Length(), 0.001f, (upper + lower) * 0.999f);
        var direction = along / Math.Max(0.001f, along.Length());
        var foot = (reach * reach + upper * upper - lower * lower) / (2 * reach);
        var height = Sqrt(Math.Max(0, upper * upper - foot * foot));
        var side = towards - direction * Vector3.Dot(towards, direction);
        side = side.LengthSquared() < 1e-6f ? Vector3.UnitY : Vector3.Normalize(side);
        return from + direction * foot + side * height;
    }

    /// <summary>The point towards a target that a limb of this length can reach.</summary>
    public static Vector3 Reach(Vector3 from, Vector3 to, float length)
    {
        var along = to - from;
        var far = along.Length();
        return far <= length ? to : from + along * (length / far);
    }
}
