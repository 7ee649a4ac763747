/*
 * Describes a rounded shape by a function that gives the distance from a point to its surface,
 * negative inside for most forms. Solids creates it with positions and axes already turned into
 * camera space. Camera first compares its rays with the sphere given by Centre and Radius and then
 * asks Distance step by step. The chained methods such as Melt and Glow set how it blends, shades
 * and is coloured, and must be called before the figure is drawn.
 */
using System.Numerics;
using static System.MathF;

namespace Emberway.Forge;

/// <summary>One rounded body, placed in the camera's space.</summary>
public sealed class Solid
{
    internal enum Form
    {
        Cone,
        Egg,
        Box,
        Drum,
        Hoop,
        Blade,
        Strip,
    }

    readonly Form form;
    /// <summary>
    /// The point a is one end of a cone, drum, blade or strip, and the centre of an egg, box or
    /// hoop, for which a and b are equal.
    /// </summary>
    readonly Vector3 a,
        size,
        along,
        axisX,
        axisY,
        axisZ;
    /// <summary>
    /// The meaning depends on the form: radii at both ends, half widths of a blade or strip, ring
    /// and tube radius of a hoop, or the rounding of a box in r1.
    /// </summary>
    readonly float r1,
        r2,
        length;

    internal Solid(Form form, Ramp ramp, int part, bool hidden, Vector3 a, Vector3 b, float r1, float r2, Vector3 size, Quaternion turn)
    {
        (this.form, this.a, this.r1, this.r2, this.size) = (form, a, r1, r2, size);
        Ramp = ramp;
        Part = part;
        Hidden = hidden;
        axisX = Vector3.UnitX.Turned(turn);
        axisY = Vector3.UnitY.Turned(turn);
        axisZ = Vector3.UnitZ.Turned(turn);
        along = b - a;
        // Forms with a single point have no length; the minimum prevents divisions by zero, also
        // for a cone whose ends coincide.
        length = Math.Max(1e-4f, along.Length());
        Centre = (a + b) / 2;
        // The sphere must enclose the shape, or Camera cuts pieces off. A drum of length 2 and
        // radius 1 needs the way to its rim, the root of 2, or about 1.41.
        Radius = form switch
        {
            Form.Egg => Math.Max(size.X, Math.Max(size.Y, size.Z)),
            Form.Box => size.Length(),
            Form.Hoop => r1 + r2,
            Form.Drum => Sqrt(Sq(length / 2) + Sq(Math.Max(r1, r2))),
            _ => length / 2 + Math.Max(r1, r2) + size.X,
        };
    }

    internal Ramp Ramp { get; }
    internal int Part { get; }

    /// <summary>The solid covers and shades others, but is not drawn.</summary>
    internal bool Hidden { get; }

    internal Vector3 Centre { get; }
    internal float Radius { get; private set; }
    internal float Light { get; private set; }
    internal float Join { get; private set; }
    internal bool Casts { get; private set; } = true;
    internal bool Flat { get; private set; }

    /// <summary>Makes the solid lighter (above 0) or darker; 0.2 is about one tone.</summary>
    public Solid Lit(float light)
    {
        Light = light;
        return this;
    }

    /// <summary>Blends the solid into its neighbours over this distance.</summary>
    public Solid Melt(float distance)
    {
        Join = distance;
        // Blending pushes the surface outwards, so the bounding sphere has to grow as well.
        Radius += distance;
        return this;
    }

    /// <summary>The solid casts no shadow on others; for small or shining things.</summary>
    public Solid NoShadow()
    {
        Casts = false;
        return this;
    }

    /// <summary>The solid always shows the same tone, whatever the light; for glows and smears.</summary>
    public Solid Glow(int tone = 4)
    {
        Flat = true;
        Casts = false;
        // Light now holds a tone instead of an offset, so calling Lit afterwards would replace the
        // tone.
        Light = tone;
        return this;
    }

    internal float Distance(Vector3 p) =>
        form switch
        {
            Form.Cone => Cone(p),
            Form.Egg => Egg(Local(p - a)),
            Form.Box => Box(Local(p - a), size, r1),
            Form.Drum => Drum(p),
            Form.Hoop => Hoop(Local(p - a)),
            _ => Ribbon(p),
        };

    /// <summary>
    /// Turns an offset into the solid's own axes, so Egg, Box and Hoop can ignore the rotation.
    /// </summary>
    Vector3 Local(Vector3 p) => new(Vector3.Dot(p, axisX), Vector3.Dot(p, axisY), Vector3.Dot(p, axisZ));

    float Cone(Vector3 p)
    {
        var from = p - a;
        // The nearest point of the axis, as a share from 0 to 1. Clamping it rounds the ends;
        // halfway between radii 0.2 and 0.1 the radius is 0.15.
        var part = Math.Clamp(Vector3.Dot(from, along) / (length * length), 0, 1);
        return (from - along * part).Length() - (r1 + (r2 - r1) * part);
    }

    float Egg(Vector3 p)
    {
        var near = (p / size).Length();
        var slope = (p / (size * size)).Length();
        // Exact for a ball and an estimate for other eggs. With radius 2 and a point 3 from the
        // centre, near is 1.5 and slope 0.75, which gives 1.5 * 0.5 / 0.75 = 1. At the centre the
        // slope is 0 and would divide by zero.
        return slope < 1e-5f ? -Math.Min(size.X, Math.Min(size.Y, size.Z)) : near * (near - 1) / slope;
    }

    static float Box(Vector3 p, Vector3 half, float round)
    {
        // The rounding is taken off the half size first and added back at the end, so round
        // corners don't enlarge the box.
        var outside = Vector3.Abs(p) - half + new Vector3(round);
        return Vector3.Max(outside, Vector3.Zero).Length() + Math.Min(Math.Max(outside.X, Math.Max(outside.Y, outside.Z)), 0) - round;
    }

    float Drum(Vector3 p)
    {
        const float round = 0.012f;
        var from = p - a;
        // Measured in world units along the axis, not as a share, hence the further division by
        // length below.
        var high = Vector3.Dot(from, along) / length;
        var radius = r1 + (r2 - r1) * Math.Clamp(high / length, 0, 1);
        var side = (from - along * (high / length)).Length() - radius + round;
        // Side and end are handled like the two directions of a flat box, which gives flat ends
        // with slightly rounded rims.
        var end = Abs(high - length / 2) - length / 2 + round;
        return Math.Min(Math.Max(side, end), 0) + Sqrt(Sq(Math.Max(side, 0)) + Sq(Math.Max(end, 0))) - round;
    }

    float Hoop(Vector3 p)
    {
        // The ring lies in the X-Z plane with its hole along Y: first the distance to the circle,
        // then to the tube around it.
        var around = Sqrt(p.X * p.X + p.Z * p.Z) - r1;
        return Sqrt(around * around + p.Y * p.Y) - r2;
    }

    // A long flat shape: a blade has two slanted faces that reflect the light differently, a strip is cloth.
    float Ribbon(Vector3 p)
    {
        var from = p - a;
        var part = Math.Clamp(Vector3.Dot(from, along) / (length * length), 0, 1);
        var rest = from - along * part;
        var wide = Abs(Vector3.Dot(rest, axisX));
        var thick = Abs(Vector3.Dot(rest, axisZ));
        // How far the point lies beyond either end; 0 between them.
        var end = Abs(Vector3.Dot(rest, along) / length);
        // The minimum keeps a blade that ends in a point from dividing by zero.
        var half = Math.Max(r1 + (r2 - r1) * part, 0.002f);
        if (form == Form.Blade)
        {
            // The cross section is a diamond, half wide and depth thick. Limiting the depth to the
            // half width lets the tip become thin too. As end is at least 0, a blade's distance
            // doesn't go below 0.
            var depth = Math.Min(size.X, half);
            var side = (wide * depth + thick * half - half * depth) / Sqrt(half * half + depth * depth);
            return Math.Max(side, end);
        }
        // The edges are rounded within the given width, but the ends reach beyond their points by
        // the thickness, so neighbouring folds of cloth overlap.
        var out1 = Math.Max(wide - half + size.X, 0);
        return Sqrt(out1 * out1 + thick * thick + end * end) - size.X;
    }

    static float Sq(float value) => value * value;
}
