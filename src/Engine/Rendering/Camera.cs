using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Looks straight down at the plane without perspective. Screen points are pixels of the screen, viewport points 0 to 1, both from the lower left
/// corner.
/// </summary>
public sealed class Camera : Component
{
    static readonly List<Camera> active = [];

    public static IReadOnlyList<Camera> Active => active;

    /// <summary>Half the height of the view in world units.</summary>
    public float HalfHeight { get; set; } = 4.6875f;

    public Color Background { get; set; } = Color.Clear;

    /// <summary>Cameras are drawn from the lowest depth up.</summary>
    public int Depth { get; set; }

    /// <summary>The object layers that the camera shows: by default all except the interface.</summary>
    public int Mask { get; set; } = ~(1 << Layer.Interface);

    /// <summary>The texture to draw into; null draws to the screen.</summary>
    public RenderTexture? Target { get; set; }

    public float Aspect => Target is { } target ? (float)target.Texture.Width / target.Texture.Height : Screen.Aspect;

    Vector2 PixelSize => Target is { } target ? new(target.Texture.Width, target.Texture.Height) : new(Screen.Width, Screen.Height);

    public Rect View
    {
        get
        {
            var half = new Vector2(HalfHeight * Aspect, HalfHeight);
            var position = Transform.Position;
            return Rect.FromCenter(new Vector2(position.X, position.Y), half * 2);
        }
    }

    public Vector2 WorldToViewport(Vector3 world)
    {
        var view = View;
        return new Vector2((world.X - view.X) / view.Width, (world.Y - view.Y) / view.Height);
    }

    public Vector3 ViewportToWorld(Vector2 viewport)
    {
        var view = View;
        return new Vector3(view.X + viewport.X * view.Width, view.Y + viewport.Y * view.Height, 0);
    }

    public Vector2 WorldToScreen(Vector3 world) => WorldToViewport(world) * PixelSize;

    public Vector3 ScreenToWorld(Vector2 screen) => ViewportToWorld(screen / PixelSize);

    protected override void OnEnable() => active.Add(this);

    protected override void OnDisable() => active.Remove(this);

    internal static void Reset() => active.Clear();
}
