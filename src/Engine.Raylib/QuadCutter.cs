using System.Numerics;

namespace Emberway.Engine.Raylib;

/// <summary>Clips quads to areas and around holes, so that clipping costs the graphics card nothing and doesn't split a batch.</summary>
sealed class QuadCutter
{
    /// <summary>A corner with its position on the screen and in the texture.</summary>
    public record struct Corner(Vector2 Place, Vector2 Texel);

    // Clipping a quad to a rectangle produces at most eight corners.
    readonly Corner[] from = new Corner[12];
    readonly Corner[] to = new Corner[12];
    public delegate void Use(ReadOnlySpan<Corner> piece);

    public void Cut(ReadOnlySpan<Corner> quad, Rect area, Rect hole, Use use)
    {
        if (hole.Width <= 0 || hole.Height <= 0)
        {
            CutTo(quad, area.X, area.Y, area.Right, area.Top, use);
            return;
        }
        var (bottom, top) = (Math.Max(area.Y, hole.Y), Math.Min(area.Top, hole.Top));
        CutTo(quad, area.X, top, area.Right, area.Top, use);
        CutTo(quad, area.X, area.Y, area.Right, bottom, use);
        CutTo(quad, area.X, bottom, Math.Min(area.Right, hole.X), top, use);
        CutTo(quad, Math.Max(area.X, hole.Right), bottom, area.Right, top, use);
    }

    void CutTo(ReadOnlySpan<Corner> quad, float left, float bottom, float right, float top, Use use)
    {
        if (left >= right || bottom >= top)
            return;
        quad.CopyTo(from);
        var count = quad.Length;
        count = KeepSide(count, 0, left, 1);
        count = KeepSide(count, 0, right, -1);
        count = KeepSide(count, 1, bottom, 1);
        count = KeepSide(count, 1, top, -1);
        if (count >= 3)
            use(from.AsSpan(0, count));
    }

    /// <summary>Keeps the part beyond a line across one axis; for a sign of -1, the part before it.</summary>
    int KeepSide(int count, int axis, float line, float sign)
    {
        var kept = 0;
        for (var i = 0; i < count; i++)
        {
            var (a, b) = (from[i], from[(i + 1) % count]);
            var (insideA, insideB) = ((a.Place[axis] - line) * sign, (b.Place[axis] - line) * sign);
            if (insideA >= 0)
                to[kept++] = a;
            if (insideA >= 0 == insideB >= 0)
                continue;
            var part = insideA / (insideA - insideB);
            to[kept++] = new Corner(Vector2.Lerp(a.Place, b.Place, part), Vector2.Lerp(a.Texel, b.Texel, part));
        }
        to.AsSpan(0, kept).CopyTo(from);
        return kept;
    }
}
