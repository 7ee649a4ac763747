namespace Emberway.Engine;

/// <summary>The way in which a sprite fills up: from the left, from below, or clockwise from the top.</summary>
public enum UIFill
{
    Horizontal,
    Vertical,
    Radial,
}
