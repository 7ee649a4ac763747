namespace Emberway;

/// <summary>Measurements of the screen, in interface pixels around its middle and in the world of the interface camera.</summary>
public static partial class UI
{
    /// <summary>The screen's size in interface pixels.</summary>
    public static Vector2 FinalSize()
    {
        var height = MathF.Ceiling(uiRoot.ActiveHeight);
        return new Vector2(MathF.Ceiling(height * Screen.Width / Screen.Height), height);
    }

    public static Vector2 RootScale => uiRoot.Exists() ? new Vector2(uiRoot.Transform.LocalScale.X, uiRoot.Transform.LocalScale.Y) : Vector2.Zero;

    public static float RootScaledX(float WorldX) => WorldX * RootScale.X;

    public static float RootScaledY(float WorldY) => WorldY * RootScale.Y;

    /// <summary>The size of an interface pixel in the camera's world.</summary>
    public static Vector2 GetPixelSize()
    {
        var size = CamBounds().Size;
        return new Vector2(size.X / currentSettings!.Width, size.Y / currentSettings.Height);
    }

    public static float Width() => camera.View.Width;

    public static float Height() => camera.View.Height;

    public static float MinX() => camera.View.Min.X;

    public static float MinY() => camera.View.Min.Y;

    public static float MaxX() => camera.View.Max.X;

    public static float MaxY() => camera.View.Max.Y;

    /// <summary>The visible area of the interface camera in its world; empty when there is no camera.</summary>
    public static Bounds CamBounds() => camera.Exists() ? Bounds.FromMinMax(new Vector3(camera.View.Min, 0), new Vector3(camera.View.Max, 0)) : default;

    /// <summary>The visible area in interface pixels around zero.</summary>
    public static Bounds FinalCamBounds() => camera.Exists() ? Bounds.FromSize(Vector3.Zero, new Vector3(FinalSize(), 0)) : default;

    /// <summary>The direction from the screen's middle to an edge or a corner: -1, 0 or 1 on each axis.</summary>
    public static Vector2 SideOf(UIPosition position) =>
        position switch
        {
            UIPosition.BottomRight => new(1, -1),
            UIPosition.BottomLeft => new(-1, -1),
            UIPosition.BottomCenter => new(0, -1),
            UIPosition.TopRight => new(1, 1),
            UIPosition.TopLeft => new(-1, 1),
            UIPosition.TopCenter => new(0, 1),
            UIPosition.MidLeft => new(-1, 0),
            UIPosition.MidRight => new(1, 0),
            _ => Vector2.Zero,
        };

    /// <summary>The middle of a screen edge, or a corner, in the camera's world.</summary>
    public static Vector2 WorldPlace(UIPosition position) => On(CamBounds(), position);

    /// <summary>The middle of a screen edge, or a corner, in interface pixels.</summary>
    public static Vector2 LocalPlace(UIPosition position) => On(FinalCamBounds(), position);

    static Vector2 On(Bounds bounds, UIPosition position) =>
        new Vector2(bounds.Center.X, bounds.Center.Y) + SideOf(position) * new Vector2(bounds.Extents.X, bounds.Extents.Y);

    public static Vector2 TopLeft => WorldPlace(UIPosition.TopLeft);

    public static Vector2 TopRight => WorldPlace(UIPosition.TopRight);

    public static Vector2 BotLeft => WorldPlace(UIPosition.BottomLeft);

    public static Vector2 BotRight => WorldPlace(UIPosition.BottomRight);

    public static Vector2 MidLeft => WorldPlace(UIPosition.MidLeft);

    public static Vector2 MidRight => WorldPlace(UIPosition.MidRight);

    public static Vector2 MidTop => WorldPlace(UIPosition.TopCenter);

    public static Vector2 MidBot => WorldPlace(UIPosition.BottomCenter);

    public static Vector2 LocalTopLeft => LocalPlace(UIPosition.TopLeft);

    public static Vector2 LocalTopRight => LocalPlace(UIPosition.TopRight);

    public static Vector2 LocalBotLeft => LocalPlace(UIPosition.BottomLeft);

    public static Vector2 LocalBotRight => LocalPlace(UIPosition.BottomRight);

    public static Vector2 LocalMidBot => LocalPlace(UIPosition.BottomCenter);

    public static Vector2 LocalMidTop => LocalPlace(UIPosition.TopCenter);

    public static Vector2 LocalMidLeft => LocalPlace(UIPosition.MidLeft);

    public static Vector2 LocalMidRight => LocalPlace(UIPosition.MidRight);

    /// <summary>The pointer's position in the camera's world, clamped to the screen.</summary>
    public static Vector2 MousePosWorld
    {
        get
        {
            var part = Vector2.Clamp(Input.Pointer / new Vector2(Screen.Width, Screen.Height), Vector2.Zero, Vector2.One);
            var place = camera.ViewportToWorld(part);
            return new Vector2(place.X, place.Y);
        }
    }

    /// <summary>The pointer's position in interface pixels.</summary>
    public static Vector2 MousePosLocal
    {
        get
        {
            var place = Main_T.InverseTransformPoint(new Vector3(MousePosWorld, 0));
            return new Vector2(place.X, place.Y);
        }
    }

    /// <summary>Converts parts of the screen to its pixels, enlarged as much as the screen is higher than the interface's design.</summary>
    public static Vector2 ToWorldCoords(Vector2 uiCameraChildCoords)
    {
        var scale = (float)Screen.Height / currentSettings!.Height;
        return uiCameraChildCoords * new Vector2(MathF.Ceiling(Screen.Width * scale), MathF.Ceiling(Screen.Height * scale));
    }

    /// <summary>Converts a position in the game's world to the interface position above it.</summary>
    public static Vector3 WorldToUI(Vector3 pos) => camera.ViewportToWorld(Game.mainCamera.WorldToViewport(pos)) with { Z = 0 };

    /// <summary>Draws what the camera sees into the texture, once, and leaves the camera's own target as it is.</summary>
    public static void RenderCameraToTexture(Camera camera, RenderTexture texture, Color background) => Picture.Shoot(camera, texture, background);
}
