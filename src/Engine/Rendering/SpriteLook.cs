using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// How one sprite is coloured. Applied in this order: palette, palette cycle, blend to the target colour, added colours, tint.
/// Added colours only show where the sprite covers.
/// </summary>
public struct SpriteLook
{
    public Palette? Palette;
    public int Row;

    public Palette? Cycle;
    public int CycleRow;
    public float CycleAmount;

    public Color Target;
    public float TargetAmount;

    public Color Added;
    public Color Highlight;
    public float HighlightAmount;

    /// <summary>Scrolls over the sprite and shows inside its outline.</summary>
    public Texture? Mask;
    public Vector2 MaskSpeed;
}
