/*
 * Reads the limits, size and centre of the area from the camera's View, with Y rising towards Top,
 * and derives the screen scale from two projected points.
 */
namespace Emberway;

/// <summary>The area that a camera shows, in world units.</summary>
public static class OV_CameraExtension
{
    public static float ToWorldMinX(this Camera cam) => cam.View.X;

    public static float ToWorldMinY(this Camera cam) => cam.View.Y;

    public static float ToWorldMaxX(this Camera cam) => cam.View.Right;

    public static float ToWorldMaxY(this Camera cam) => cam.View.Top;

    public static float WorldHeight(this Camera cam) => cam.View.Height;

    public static float WorldWidth(this Camera cam) => cam.View.Width;

    public static Vector2 WorldCenter(this Camera cam) => cam.View.Center;

    public static Vector2 TopMiddle(this Camera cam) => new(cam.View.Center.X, cam.View.Top);

    public static Bounds ToWorldBounds(this Camera cam) => Bounds.FromSize(new Vector3(cam.View.Center, 0), new Vector3(cam.View.Size, 0));

    /// <summary>
    /// Projects X 0 and X 1 and subtracts: if they land at 640 and 740, the scale is 100. It
    /// measures along X only.
    /// </summary>
    public static float GetScreenUnitsPerWorldUnit(this Camera cam) => cam.WorldToScreen(Vector3.UnitX).X - cam.WorldToScreen(Vector3.Zero).X;
}
