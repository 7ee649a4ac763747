using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// The colouring of one sprite. Applied in this order: palette, palette cycle, blend to the target colour, added colours, tint. Added colours are
/// only visible where the sprite is opaque.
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

    /// <summary>A texture that scrolls over the sprite and is only visible inside its outline.</summary>
    public Texture? Mask;
    public Vector2 MaskSpeed;
}
