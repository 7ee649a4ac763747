namespace Emberway;

/// <summary>A place on the edge of the screen.</summary>
public enum UIPosition
{
    None = -1,
    BottomRight = 0,
    BottomLeft = 1,
    BottomCenter = 2,
    TopRight = 3,
    TopLeft = 4,
    TopCenter = 5,
    MidLeft = 6,
    MidRight = 7,
    Center = 8,
    COUNT = 9,
}
