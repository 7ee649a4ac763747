namespace Emberway;

/// <summary>A palette animation: row after row, then back to the sprite's own colours.</summary>
public sealed class AnimPaletteData
{
    public Palette? animPaletteSprite;

    /// <summary>Maps the remaining part of a cycle, from 1 down to 0, to the rows, starting with the last.</summary>
    public Curve animCurve = Curve.Linear();
    public int animPaletteRowCount;

    /// <summary>Seconds per row.</summary>
    public float animationSpeed;

    /// <summary>-1 repeats until it is stopped.</summary>
    public int playCount = 1;
    public bool dontFade;

    public AnimPaletteData Clone() => (AnimPaletteData)MemberwiseClone();
}
