using System.Numerics;

namespace Emberway.Engine;

/// <summary>The point of a widget that is placed at its object's position.</summary>
public enum UIPivot
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

public static class UIPivotExtensions
{
    /// <summary>The pivot as 0 to 1 from the lower left corner.</summary>
    public static Vector2 ToVector(this UIPivot pivot) => new((int)pivot % 3 / 2f, 1 - (int)pivot / 3 / 2f);
}
