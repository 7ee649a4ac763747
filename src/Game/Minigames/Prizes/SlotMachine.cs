namespace Emberway;

/// <summary>Computes the positions of a reel's cells. The strip is endless: a cell that leaves it at the bottom comes in again at the top.</summary>
public sealed class SlotMachine(SlotMachineArgs args)
{
    const int FewestCells = 4;

    public readonly SlotMachineArgs args = args;

    /// <summary>The bounds of each cell, recomputed by every <see cref="Tick"/>.</summary>
    public Bounds[] curBounds = [];
    public Bounds totalBounds;
    public Bounds visibleBounds;
    public Vector2 min;
    public Vector2 max;
    public float totalDist;

    /// <param name="progress">In full turns. At whole numbers the first cell is in the middle.</param>
    /// <param name="whenVisible">Called for each cell that lies in the area.</param>
    public void Tick(int count, float progress, Bounds? visibleArea = null, Action<int, Bounds>? whenVisible = null)
    {
        if (curBounds.Length != count)
            curBounds = new Bounds[count];
        visibleBounds = visibleArea ?? default;
        if (count < FewestCells)
        {
            Array.Clear(curBounds);
            return;
        }
        var pitch = args.stackDirection * args.size;
        var first = -pitch * count / 2 + pitch / 2;
        (min, max) = (first - pitch / 2, first + pitch * (count - 1) + pitch / 2);
        totalDist = Vector2.Distance(min, max);
        totalBounds = Bounds.FromSize(new Vector3((min + max) / 2, 0), new Vector3(Vector2.Max(Vector2.Abs(max - min), args.size), 0));
        for (var i = 0; i < count; i++)
        {
            var t = (0.5f - 0.5f / count + progress + Vector2.Distance(first + pitch * i, min) / totalDist) % 1;
            curBounds[i] = Bounds.FromSize(new Vector3(Vector2.Lerp(min, max, t), 0), new Vector3(args.size, 0));
            if (visibleArea is { } visible && visible.Intersects(curBounds[i]))
                whenVisible?.Invoke(i, curBounds[i]);
        }
    }
}
