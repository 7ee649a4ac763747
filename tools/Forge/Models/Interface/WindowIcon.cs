using static Emberway.Forge.Ramps;

namespace Emberway.Forge;

/// <summary>The window's icon for title bar and task bar: the ember on a dark plate with a golden rim.</summary>
public sealed class WindowIcon : Work
{
    const int Size = 32;

    /// <summary>The icon is enlarged here, because desktops blur small icons when they scale them.</summary>
    const int Zoom = 4;

    public override void Make(Outputs outputs)
    {
        var icon = new Picture(Size, Size)
            .Plate(0, 0, Size, Size, 4, Gold[2])
            .Plate(0, 0, Size, Size - 1, 4, Gold[4])
            .Plate(2, 2, Size - 4, Size - 4, 3, Navy[1])
            .Oval(16, 18, 12, 11, Navy[2])
            .Oval(16, 20.5f, 8.5f, 7.5f, Fire[2])
            .Polygon(Fire[2], (7.5f, 20), (9, 10), (12, 13), (17, 3), (20, 12), (23, 9), (24.5f, 20))
            .Oval(16, 21, 6.5f, 6, Fire[3])
            .Polygon(Fire[3], (9.5f, 21), (10.5f, 15), (13, 16), (16.5f, 8), (19, 15), (22, 14), (22.5f, 21))
            .Oval(16, 22, 4.5f, 4.5f, Fire[4])
            .Polygon(Fire[4], (11.5f, 22), (16.5f, 13), (20.5f, 22))
            .Oval(16, 23, 2.4f, 3, Ink.White)
            .Rect(10, 6, 1, 2, Fire[4])
            .Rect(23, 5, 1, 1, Fire[4]);
        outputs.Add("Textures/window_icon.png", Png.Colour(new Picture(Size * Zoom, Size * Zoom).Paint((x, y) => icon[(int)x / Zoom, (int)y / Zoom])));
    }
}
