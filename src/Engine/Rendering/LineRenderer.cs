using System.Numerics;

namespace Emberway.Engine;

/// <summary>A line through points of the world, drawn with the same square pixels as everything else.</summary>
public sealed class LineRenderer : Renderer
{
    const float Pixel = 1 / Sprite.PixelsPerUnit;

    readonly List<Vector3> points = [];

    public Color Color { get; set; } = Color.White;

    /// <summary>The width in world units; a line is never thinner than one pixel.</summary>
    public float Width { get; set; } = Pixel;

    public void SetPoints(params ReadOnlySpan<Vector3> line)
    {
        points.Clear();
        points.AddRange(line);
    }

    public override Bounds Bounds
    {
        get
        {
            if (points.Count == 0)
                return new Bounds(Transform.Position, Vector3.Zero);
            var bounds = new Bounds(points[0], Vector3.Zero);
            foreach (var point in points)
                bounds = bounds.Encapsulate(point);
            return bounds.Expand(Width);
        }
    }

    public override void Draw(DrawList list)
    {
        if (Color.A <= 0)
            return;
        for (var i = 1; i < points.Count; i++)
            DrawPart(list, points[i - 1], points[i], i + 1 == points.Count);
    }

    /// <summary>
    /// Steps along the longer axis and draws a bar for each run of pixels in the same row; the last run is only drawn at the end of the line.
    /// </summary>
    void DrawPart(DrawList list, Vector3 start, Vector3 end, bool last)
    {
        var from = new Vector2(MathF.Floor(start.X / Pixel), MathF.Floor(start.Y / Pixel));
        var to = new Vector2(MathF.Floor(end.X / Pixel), MathF.Floor(end.Y / Pixel));
        var steep = MathF.Abs(to.Y - from.Y) > MathF.Abs(to.X - from.X);
        if (steep)
            (from, to) = (new(from.Y, from.X), new(to.Y, to.X));
        var steps = (int)MathF.Abs(to.X - from.X);
        var slope = steps == 0 ? 0 : (to.Y - from.Y) / steps;
        var direction = MathF.Sign(to.X - from.X);
        // Measured across the longer axis, a slanted line is wider than its thickness.
        var thickness = MathF.Max(1, MathF.Round(Width / Pixel * MathF.Sqrt(1 + slope * slope)));
        var sink = MathF.Floor(thickness / 2);

        var count = last ? steps + 1 : steps;
        for (var i = 0; i < count; )
        {
            var row = MathF.Round(from.Y + slope * i);
            var first = i;
            while (i < count && MathF.Round(from.Y + slope * i) == row)
                i++;
            var (a, b) = (from.X + direction * first, from.X + direction * (i - 1));
            var bar = new Rect(MathF.Min(a, b), row - sink, i - first, thickness);
            Fill(list, steep ? new Rect(bar.Y, bar.X, bar.Height, bar.Width) : bar);
        }
    }

    void Fill(DrawList list, Rect pixels)
    {
        var (min, max) = (pixels.Min * Pixel, pixels.Max * Pixel);
        list.Add(Texture.White, new Rect(0, 0, 1, 1), min, new(min.X, max.Y), max, new(max.X, min.Y), Color);
    }
}
