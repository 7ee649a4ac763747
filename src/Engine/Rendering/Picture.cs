namespace Emberway.Engine;

/// <summary>Shows what every camera sees, from the lowest depth up: its renderers back to front, those outside its view left out.</summary>
public static class Picture
{
    static readonly List<Camera> cameras = [];
    static readonly List<Renderer> seen = [];
    static readonly DrawList list = new();

    static readonly Comparison<Camera> byDepth = static (a, b) =>
    {
        var order = a.Depth.CompareTo(b.Depth);
        return order == 0 ? a.InstanceId.CompareTo(b.InstanceId) : order;
    };

    static readonly Comparison<Renderer> backToFront = Renderer.Compare;

    /// <summary>Called between the graphics' begin and end of a frame. Drawing may switch cameras and renderers.</summary>
    public static void Draw(IGraphics graphics)
    {
        cameras.Clear();
        cameras.AddRange(Camera.Active);
        cameras.Sort(byDepth);
        foreach (var camera in cameras)
            Draw(camera, graphics);
    }

    public static void Draw(Camera camera, IGraphics graphics)
    {
        var view = camera.View;
        seen.Clear();
        for (var i = 0; i < Renderer.Active.Count; i++)
        {
            var renderer = Renderer.Active[i];
            if ((camera.Mask & 1 << renderer.Object.Layer) != 0 && IsInside(renderer.Bounds, view))
                seen.Add(renderer);
        }
        seen.Sort(backToFront);
        list.Clear();
        foreach (var renderer in seen)
            renderer.Draw(list);
        graphics.Draw(list, view, camera.Target, camera.Background);
    }

    static bool IsInside(in Bounds bounds, in Rect view) =>
        bounds.Center.X + bounds.Extents.X >= view.X && bounds.Center.X - bounds.Extents.X <= view.Right
        && bounds.Center.Y + bounds.Extents.Y >= view.Y && bounds.Center.Y - bounds.Extents.Y <= view.Top;
}
