/*
 * Collects the palette animations in named fields and finds one by its type. Each starts as a
 * default AnimPaletteData until content replaces it.
 */
namespace Emberway;

public sealed class AnimPaletteDefs : OrvData
{
    public float fadeOutTime = 0.4f;
    public AnimPaletteData redAnim = new();
    public AnimPaletteData blueAnim = new();
    public AnimPaletteData iceAnim = new();
    public AnimPaletteData greenAnim = new();
    public AnimPaletteData purpleAnim = new();
    public AnimPaletteData yellowAnim = new();
    public AnimPaletteData rainbowAnim = new();
    public AnimPaletteData matrixAnim = new();
    public AnimPaletteData shockAnim = new();
    public AnimPaletteData redYellowAnim = new();
    public AnimPaletteData lightPurpleAnim = new();
    public AnimPaletteData yellow2Anim = new();

    /// <summary>
    /// Returns null for None and for any value without a case, so callers must handle that. The
    /// result is the shared object, not a copy: a change to it affects later lookups too, so take a
    /// Clone before altering its speed or play count.
    /// </summary>
    public AnimPaletteData? GetPaletteByType(AnimPaletteType type) =>
        type switch
        {
            AnimPaletteType.Red => redAnim,
            AnimPaletteType.Blue => blueAnim,
            AnimPaletteType.Ice => iceAnim,
            AnimPaletteType.Green => greenAnim,
            AnimPaletteType.Purple => purpleAnim,
            AnimPaletteType.Yellow => yellowAnim,
            AnimPaletteType.Rainbow => rainbowAnim,
            AnimPaletteType.Matrix => matrixAnim,
            AnimPaletteType.Shock => shockAnim,
            AnimPaletteType.RedYellow => redYellowAnim,
            AnimPaletteType.Yellow2 => yellow2Anim,
            _ => null,
        };
}
