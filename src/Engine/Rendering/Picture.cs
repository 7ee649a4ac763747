namespace Emberway.Engine;

/// <summary>
/// Draws what every camera sees, from the lowest depth up: the renderers are drawn back to front, and those outside the view are skipped.
/// </summary>
public static class Picture
{
    static readonly List<Camera> cameras = [];
    static readonly Queue<(Camera Camera, RenderTexture Texture, Color Background)> shots = [];
    static Renderer[] seen = [];
    static DrawOrder[] orders = [];
    static readonly DrawList list = new();

    static readonly Comparison<Camera> byDepth = static (a, b) =>
    {
        var order = a.Depth.CompareTo(b.Depth);
        return order == 0 ? a.InstanceId.CompareTo(b.InstanceId) : order;
    };

    /// <summary>Called between the beginning and the end of a frame. Drawing may activate or deactivate cameras and renderers.</summary>
    public static void Draw(IGraphics graphics)
    {
        cameras.Clear();
        cameras.AddRange(Camera.Active);
        cameras.Sort(byDepth);
        foreach (var camera in cameras)
            Draw(camera, graphics);
        while (shots.TryDequeue(out var shot))
            Shoot(shot.Camera, shot.Texture, shot.Background, graphics);
    }

    /// <summary>Draws what the camera sees into the texture, once, at the end of the next frame. The camera may be inactive.</summary>
    public static void Shoot(Camera camera, RenderTexture texture, Color background) => shots.Enqueue((camera, texture, background));

    static void Shoot(Camera camera, RenderTexture texture, Color background, IGraphics graphics)
    {
        if (!camera.Exists())
            return;
        var before = (camera.Target, camera.Background);
        (camera.Target, camera.Background) = (texture, background);
        Draw(camera, graphics);
        (camera.Target, camera.Background) = before;
    }

    public static void Draw(Camera camera, IGraphics graphics)
    {
        var view = camera.View;
        var count = 0;
        // Uses an index, because the enumerator of a read-only list allocates.
        for (var i = 0; i < Renderer.Active.Count; i++)
        {
            var renderer = Renderer.Active[i];
            if ((camera.Mask & 1 << renderer.Object.Layer) == 0 || !IsInside(renderer.Bounds, view))
                continue;
            if (count == seen.Length)
            {
                Array.Resize(ref seen, Math.Max(count * 2, 256));
                Array.Resize(ref orders, seen.Length);
            }
            (seen[count], orders[count++]) = (renderer, renderer.DrawOrder);
        }
        Array.Sort(orders, seen, 0, count);
        list.Clear();
        list.View = view;
        for (var i = 0; i < count; i++)
            seen[i].Draw(list);
        Array.Clear(seen, 0, count);
        graphics.Draw(list, view, camera.Target, camera.Background);
    }

    internal static void Reset()
    {
        cameras.Clear();
        shots.Clear();
        (seen, orders) = ([], []);
    }

    static bool IsInside(in Bounds bounds, in Rect view) =>
        bounds.Center.X + bounds.Extents.X >= view.X
        && bounds.Center.X - bounds.Extents.X <= view.Right
        && bounds.Center.Y + bounds.Extents.Y >= view.Y
        && bounds.Center.Y - bounds.Extents.Y <= view.Top;
}
