namespace Emberway;

/// <summary>Colours that run over a sprite: row after row, then back to its own.</summary>
public sealed class AnimPaletteData
{
    public Palette? animPaletteSprite;

    /// <summary>From the time left of a cycle, 1 down to 0, to the place in the rows, read from the last.</summary>
    public Curve animCurve = Curve.Linear();
    public int animPaletteRowCount;

    /// <summary>Seconds a row.</summary>
    public float animationSpeed;

    /// <summary>-1 plays until it is stopped.</summary>
    public int playCount = 1;
    public bool dontFade;

    public AnimPaletteData Clone() => (AnimPaletteData)MemberwiseClone();
}
