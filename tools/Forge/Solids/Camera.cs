/*
 * Draws a figure by sending one ray per pixel straight into the scene, where a greater Z is nearer
 * to the viewer. Look finds the rays' solids and Trace follows a ray to the first surface, storing
 * the solid, its depth and its light in seen, near and light, which share the index y * width + x.
 * Develop then turns these arrays into inks: tones, inner lines and outline first, trails next and
 * exact pixels last. Look must therefore finish before Develop starts. Fit does the whole drawing
 * twice to find the right scale, and Measure stops after Look and returns the depths.
 */
using System.Numerics;
using static System.MathF;

namespace Emberway.Forge;

/// <summary>
/// Turns solids into pixel art: seen from above without perspective, one sample per pixel, five tones of light from the upper left, a dark outline
/// around the figure and lines between its parts.
/// </summary>
public sealed class Camera
{
    /// <summary>
    /// Pixels per world unit; Solids.Snap rounds to the same grid.
    /// </summary>
    public const float Unit = 32;
    /// <summary>
    /// A ray this close to a surface has reached it: 0.002 units are about a sixteenth of a pixel.
    /// </summary>
    const float Hit = 0.002f;
    const float Step = 0.05f;

    /// <summary>
    /// Below, right, left, above. Ring takes the first neighbour that fits, so this order decides
    /// whose ramp colours an outline between two solids.
    /// </summary>
    static readonly (int X, int Y)[] Beside = [(0, 1), (1, 0), (-1, 0), (0, -1)];

    readonly Solid[] solids;
    readonly Solids figure;
    readonly Vector3 lamp;
    readonly int width,
        height,
        pivotX,
        pivotY;
    readonly Solid?[] seen;
    readonly float[] near;
    readonly float[] light;

    Camera(Solids figure, int width, int height, int pivotX, int pivotY)
    {
        this.figure = figure;
        (this.width, this.height, this.pivotX, this.pivotY) = (width, height, pivotX, pivotY);
        solids = [.. figure.All];
        lamp = figure.Light;
        seen = new Solid?[width * height];
        near = new float[width * height];
        light = new float[width * height];
        // Empty pixels count as infinitely far, so the depth comparisons for outlines, trails and
        // lines need no separate test for them.
        Array.Fill(near, float.NegativeInfinity);
    }

    public static Picture Draw(Solids figure, int width, int height, int pivotX, int pivotY)
    {
        var camera = new Camera(figure, width, height, pivotX, pivotY);
        camera.Look();
        return camera.Develop();
    }

    /// <summary>Draws a thing in the middle of a square icon, as large as possible.</summary>
    public static Picture Fit(int size, float turn, float tilt, Action<Solids> build)
    {
        // The trial drawing is made at scale 1, where 192 pixels hold six world units; what
        // reaches beyond them is not measured.
        const int room = 192;
        // The figure is built twice, so build has to add the same solids on both calls.
        var first = new Solids(turn, tilt);
        build(first);
        var (x, y, width, height) = Draw(first, room, room, room / 2, room / 2).Bounds();
        // The outline of two pixels does not grow with the thing.
        var scale = (size - 2f) / Math.Max(1, Math.Max(width, height) - 2);
        // The middle of the trial's bounds, measured from the pivot with y up. It is multiplied by
        // the scale because Moved shifts the origin by an unscaled amount. For a 32 pixel icon and
        // a thing of 98 pixels with its outline, the scale is 30 / 96 = 0.3125.
        var middle = new Vector2(x + width / 2f - room / 2, room / 2 - y - height / 2f) / Unit * scale;
        var second = new Solids(turn, tilt);
        build(second.Moved(-middle, scale));
        return Draw(second, size, size, size / 2, size / 2);
    }

    /// <summary>The depth of each pixel of the figure, higher when nearer to the viewer; negative infinity where there is nothing.</summary>
    public static float[] Measure(Solids figure, int width, int height, int pivotX, int pivotY)
    {
        var camera = new Camera(figure, width, height, pivotX, pivotY);
        camera.Look();
        return camera.near;
    }

    /// <summary>
    /// Fills seen, near and light. Solids are first sorted out by row and then by pixel, using
    /// their bounding spheres, so that Trace works with the few that the ray can meet. This relies
    /// on Solid.Radius enclosing the whole shape.
    /// </summary>
    void Look()
    {
        var (left, top, right, bottom) = Extent();
        var row = new Solid[solids.Length];
        var column = new Solid[solids.Length];
        for (var y = top; y <= bottom; y++)
        {
            // Rays go through pixel centres. With pivotY 64, row 63 lies half a pixel above the
            // ground point, at 0.5 / 32 = 0.0156.
            var high = (pivotY - y - 0.5f) / Unit;
            var inRow = 0;
            foreach (var solid in solids)
            {
                if (Abs(solid.Centre.Y - high) < solid.Radius)
                    row[inRow++] = solid;
            }
            for (var x = left; x <= right; x++)
            {
                var wide = (x + 0.5f - pivotX) / Unit;
                float from = float.NegativeInfinity,
                    to = float.PositiveInfinity;
                var count = 0;
                for (var i = 0; i < inRow; i++)
                {
                    var solid = row[i];
                    // The squared half length of the ray's path inside the sphere; at 0 or less
                    // the ray misses it.
                    var reach = solid.Radius * solid.Radius - Sq(solid.Centre.X - wide) - Sq(solid.Centre.Y - high);
                    if (reach <= 0)
                        continue;
                    reach = Sqrt(reach);
                    // The ray starts at the foremost sphere's front and ends at the hindmost one's
                    // back. Spheres at Z 0 with reach 1 and at Z 2 with reach 0.5 give a path from
                    // 2.5 down to -1.
                    from = Math.Max(from, solid.Centre.Z + reach);
                    to = Math.Min(to, solid.Centre.Z - reach);
                    column[count++] = solid;
                }
                if (count > 0)
                    Trace(y * width + x, new Vector3(wide, high, from), to, column.AsSpan(0, count));
            }
        }
    }

    (int Left, int Top, int Right, int Bottom) Extent()
    {
        // The limits start out reversed, so a figure without solids gives an empty range and the
        // loops in Look do nothing.
        float left = width,
            top = height,
            right = -1,
            bottom = -1;
        foreach (var solid in solids)
        {
            left = Math.Min(left, pivotX + (solid.Centre.X - solid.Radius) * Unit);
            right = Math.Max(right, pivotX + (solid.Centre.X + solid.Radius) * Unit);
            top = Math.Min(top, pivotY - (solid.Centre.Y + solid.Radius) * Unit);
            bottom = Math.Max(bottom, pivotY - (solid.Centre.Y - solid.Radius) * Unit);
        }
        return ((int)Math.Max(0, left), (int)Math.Max(0, top), (int)Math.Min(width - 1, right), (int)Math.Min(height - 1, bottom));
    }

    /// <summary>
    /// Moves along the ray by the distance to the nearest surface until it touches one. If the path
    /// ends or 60 steps are used up first, the pixel stays empty. The span must not be empty, since
    /// the hit needs a solid.
    /// </summary>
    void Trace(int pixel, Vector3 at, float end, ReadOnlySpan<Solid> ahead)
    {
        for (var steps = 0; steps < 60 && at.Z > end; steps++)
        {
            var distance = Distance(at, ahead, out var solid);
            if (distance < Hit)
            {
                seen[pixel] = solid;
                near[pixel] = at.Z;
                light[pixel] = solid!.Flat ? 0 : Light(at, ahead);
                return;
            }
            // Steps stay shorter than the measured distance because eggs and blends give
            // estimates, and a full step could pass through a thin part. The minimum keeps the ray
            // moving.
            at.Z -= Math.Max(distance * 0.85f, 0.001f);
        }
    }

    /// <summary>
    /// The distance to the nearest surface, where solids with a Join flow into each other. They
    /// blend among themselves; the rest count through best alone. The reported solid is the closest
    /// one before blending, so colours change sharply even where shapes melt.
    /// </summary>
    static float Distance(Vector3 at, ReadOnlySpan<Solid> among, out Solid? nearest)
    {
        var best = float.MaxValue;
        var joined = float.MaxValue;
        var join = 0f;
        nearest = null;
        foreach (var solid in among)
        {
            var distance = solid.Distance(at);
            if (distance < best)
            {
                best = distance;
                nearest = solid;
            }
            if (solid.Join <= 0)
                continue;
            join = Math.Max(join, solid.Join);
            // Overlap is 1 where both distances are equal and 0 once they differ by join or more.
            // Two solids at distance 0.1 with a join of 0.2 give 0.1 - 0.2 / 4 = 0.05, which fills
            // the crease between them. The first solid meets float.MaxValue, so it gets no
            // overlap.
            var overlap = Math.Clamp((join - Abs(joined - distance)) / join, 0, 1);
            joined = Math.Min(joined, distance) - overlap * overlap * join / 4;
        }
        return Math.Min(best, joined);
    }

    float Light(Vector3 at, ReadOnlySpan<Solid> ahead)
    {
        const float e = 0.012f;
        var normal = Vector3.Zero;
        // Four samples at the corners of a tetrahedron give the slope of the distance in three
        // dimensions. Where they cancel out, the surface is taken to face the viewer.
        ReadOnlySpan<Vector3> corners = [new(1, -1, -1), new(-1, -1, 1), new(-1, 1, -1), new(1, 1, 1)];
        foreach (var corner in corners)
            normal += corner * Distance(at + corner * e, ahead, out _);
        normal = normal.LengthSquared() < 1e-12f ? Vector3.UnitZ : Vector3.Normalize(normal);

        var facing = Vector3.Dot(normal, lamp);
        // Maps facing from -1..1 to 0..1, so sides turned away still differ in tone. A facing of
        // 0.6 gives 0.8, which is tone 4; in shadow it drops to 0.544, tone 3, before creases are
        // taken off.
        var value = 0.5f + 0.5f * facing;
        // The start is lifted off the surface, otherwise the solid would shade the very place it
        // is asked about.
        if (facing > 0 && InShadow(at + normal * 0.03f))
            value *= 0.68f;
        return value - Math.Min(Closeness(at, normal) * 1.1f, 0.3f);
    }

    // How closely other solids surround a place: creases and undersides are darker.
    float Closeness(Vector3 at, Vector3 normal)
    {
        var sum = 0f;
        for (var i = 1; i <= 3; i++)
        {
            var high = Step * i;
            var place = at + normal * high;
            // On an open flat surface the free space equals the height and nothing is added. A
            // solid whose sphere lies farther away than the free space found so far can't reduce
            // it and is skipped.
            var free = high;
            foreach (var solid in solids)
            {
                if (solid.Casts && (solid.Centre - place).LengthSquared() < Sq(solid.Radius + free))
                    free = Math.Min(free, solid.Distance(place));
            }
            sum += high - free;
        }
        return sum;
    }

    /// <summary>
    /// Tests the solids one at a time without blending. The lamp has to be a unit vector, because
    /// along is used as a length.
    /// </summary>
    bool InShadow(Vector3 from)
    {
        foreach (var solid in solids)
        {
            if (!solid.Casts)
                continue;
            var to = solid.Centre - from;
            var along = Vector3.Dot(to, lamp);
            // Skips solids entirely behind the place and those whose sphere the line to the lamp
            // passes by.
            if (along < -solid.Radius || to.LengthSquared() - along * along > solid.Radius * solid.Radius)
                continue;
            var far = Math.Max(0, along - solid.Radius);
            for (var steps = 0; steps < 16 && far < along + solid.Radius; steps++)
            {
                var distance = solid.Distance(from + lamp * far);
                if (distance < 0.004f)
                    return true;
                far += Math.Max(distance, 0.02f);
            }
        }
        return false;
    }

    Picture Develop()
    {
        var tones = Tones();
        var picture = new Picture(width, height) { PivotX = pivotX, PivotY = pivotY };
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var i = y * width + x;
                // On a line, tones 2 to 5 become 1, and 1 becomes 0, the tone of the outline, so a
                // line stays visible in dark areas. Hidden solids are left to Ring like empty
                // pixels.
                if (seen[i] is { Hidden: false } solid)
                    picture[x, y] = solid.Ramp[IsLine(x, y, solid) ? Math.Min(tones[i] - 1, 1) : tones[i]];
                else
                    picture[x, y] = Ring(x, y);
            }
        }
        // Trails come before the exact pixels, so an eye stays visible through a trail.
        foreach (var sweep in figure.Sweeps)
            Put(picture, sweep);
        foreach (var dot in figure.Dots)
            Put(picture, dot);
        return picture;
    }

    byte[] Tones()
    {
        var tones = new byte[width * height];
        for (var i = 0; i < tones.Length; i++)
        {
            // For a flat solid, Light is the tone itself; for others it is an amount added to the
            // measured light.
            if (seen[i] is { } solid)
                tones[i] = solid.Flat ? (byte)solid.Light : Tone(light[i] + solid.Light);
        }
        // Removes single pixels of another tone, which look like noise.
        var calm = (byte[])tones.Clone();
        // Reads from tones and writes to calm, so a corrected pixel doesn't affect the next.
        // Leaving out the edge of the picture keeps the neighbours' indexes in range.
        for (var y = 1; y < height - 1; y++)
        {
            for (var x = 1; x < width - 1; x++)
            {
                var i = y * width + x;
                if (seen[i] is not { } solid)
                    continue;
                int same = 0,
                    sum = 0,
                    count = 0;
                foreach (var (dx, dy) in Beside)
                {
                    var j = i + dy * width + dx;
                    if (seen[j]?.Ramp != solid.Ramp)
                        continue;
                    count++;
                    sum += tones[j];
                    if (tones[j] == tones[i])
                        same++;
                }
                // The average is rounded to the nearest tone: neighbours 3, 3 and 4 give (10 + 1)
                // / 3 = 3.
                if (same == 0 && count >= 3)
                    calm[i] = (byte)((sum + count / 2) / count);
            }
        }
        return calm;
    }

    /// <summary>
    /// Gives 1 to 5; tone 0 is kept for outlines and the darkest lines.
    /// </summary>
    static byte Tone(float value) =>
        value switch
        {
            < 0.25f => 1,
            < 0.47f => 2,
            < 0.71f => 3,
            < 0.915f => 4,
            _ => 5,
        };

    // Where two parts meet, the farther one is darkened along the border.
    bool IsLine(int x, int y, Solid solid)
    {
        var i = y * width + x;
        foreach (var (dx, dy) in Beside)
        {
            if ((uint)(x + dx) >= (uint)width || (uint)(y + dy) >= (uint)height)
                continue;
            var j = i + dy * width + dx;
            // Just the farther pixel passes, which keeps the line one pixel wide. Within one part
            // the step in depth must exceed 0.13 units, about four pixels, so folds and bulges of
            // a limb don't get lines; between parts 0.05 is enough.
            if (seen[j] is { } other && !other.Flat && near[j] - near[i] > (other.Part == solid.Part ? 0.13f : 0.05f))
                return true;
        }
        return false;
    }

    /// <summary>
    /// Outlines take the darkest tone of the neighbour's own ramp. They lie outside the solid, so a
    /// figure grows by a pixel on each side.
    /// </summary>
    Ink Ring(int x, int y)
    {
        foreach (var (dx, dy) in Beside)
        {
            if ((uint)(x + dx) >= (uint)width || (uint)(y + dy) >= (uint)height)
                continue;
            var j = (y + dy) * width + x + dx;
            // Over a hidden body, an outline is only drawn where there is a gap between the two.
            if (seen[j] is { Flat: false, Hidden: false } solid && near[j] > near[y * width + x] + 0.06f)
                return solid.Ramp[0];
        }
        return Ink.None;
    }

    void Put(Picture picture, Solids.Dot dot)
    {
        // Centres the block on the point: with a pivot of 48 and X 0, a width of 1 covers column
        // 48 and a width of 2 covers 47 and 48.
        var left = (int)Floor(pivotX + dot.At.X * Unit - dot.Width / 2f + 0.5f);
        var top = (int)Floor(pivotY - dot.At.Y * Unit - dot.Height / 2f + 0.5f);
        for (var y = top; y < top + dot.Height; y++)
        {
            for (var x = left; x < left + dot.Width; x++)
            {
                // Holds must come first, since it guards the index. Slack lets a point slightly
                // below the surface still show, and outside the visible solids no dot is drawn.
                if (picture.Holds(x, y) && seen[y * width + x] is { Hidden: false } && dot.At.Z > near[y * width + x] - dot.Slack)
                    picture[x, y] = dot.Ink;
            }
        }
    }

    /// <summary>
    /// Splits the strip between neighbouring edges into two triangles. Age runs from 0 at the
    /// oldest edge to 1 at the latest, so three edges have 0, 0.5 and 1. A single edge draws
    /// nothing.
    /// </summary>
    void Put(Picture picture, Solids.Sweep sweep)
    {
        var edges = sweep.Edges;
        for (var i = 1; i < edges.Length; i++)
        {
            var (from, to) = ((float)(i - 1) / (edges.Length - 1), (float)i / (edges.Length - 1));
            Fill(picture, sweep, (edges[i - 1].Inner, from, 0), (edges[i - 1].Outer, from, 1), (edges[i].Outer, to, 1));
            Fill(picture, sweep, (edges[i - 1].Inner, from, 0), (edges[i].Outer, to, 1), (edges[i].Inner, to, 0));
        }
    }

    void Fill(
        Picture picture,
        Solids.Sweep sweep,
        (Vector3 At, float Age, float Out) a,
        (Vector3 At, float Age, float Out) b,
        (Vector3 At, float Age, float Out) c
    )
    {
        var area = Cross(b.At - a.At, c.At - a.At);
        if (Abs(area) < 1e-6f)
            return;
        var (low, high) = (Vector3.Min(a.At, Vector3.Min(b.At, c.At)), Vector3.Max(a.At, Vector3.Max(b.At, c.At)));
        for (var y = (int)Floor(pivotY - high.Y * Unit); y <= pivotY - low.Y * Unit; y++)
        {
            for (var x = (int)Floor(pivotX + low.X * Unit); x <= pivotX + high.X * Unit; x++)
            {
                var at = new Vector3((x + 0.5f - pivotX) / Unit, (pivotY - y - 0.5f) / Unit, 0);
                // The shares of b and c in this pixel. Dividing by the signed area makes them
                // positive inside the triangle whichever way its corners run.
                var second = Cross(at - a.At, c.At - a.At) / area;
                var third = Cross(b.At - a.At, at - a.At) / area;
                if (second < 0 || third < 0 || second + third > 1 || !picture.Holds(x, y))
                    continue;
                var first = 1 - second - third;
                var age = first * a.Age + second * b.Age + third * c.Age;
                var depth = first * a.At.Z + second * b.At.Z + third * c.At.Z;
                // The trail thins out towards its beginning, along the outer edge.
                var wide = first * a.Out + second * b.Out + third * c.Out;
                var bright = age * sweep.Strength + (wide - 1) * 0.35f;
                // At strength 1 and age 0.25 the outer half is drawn; at age 1 nearly the full
                // width. The trail is compared with near but not stored there, so later trails and
                // dots ignore its depth.
                if (wide > 1 - Sqrt(age) * sweep.Strength && depth > near[y * width + x])
                    picture[x, y] = sweep.Ramp[
                        bright > 0.55f ? 5
                        : bright > 0.25f ? 4
                        : 3
                    ];
            }
        }
    }

    static float Cross(Vector3 a, Vector3 b) => a.X * b.Y - a.Y * b.X;

    static float Sq(float value) => value * value;
}
