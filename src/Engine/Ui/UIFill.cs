namespace Emberway.Engine;

/// <summary>The direction in which a sprite is filled: from the left, from below, or clockwise from the top.</summary>
public enum UIFill
{
    Horizontal,
    Vertical,
    Radial,
}
