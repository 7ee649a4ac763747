namespace Emberway;

/// <summary>Where an overlay lies beside its owner.</summary>
public enum EffectOverlayType
{
    None = 0,
    Fg = 1,
    Bg = 2,
    SwordOverlay = 3,
}
