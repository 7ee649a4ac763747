namespace Emberway;

/// <summary>Figures for the developer over the running game.</summary>
public partial class ScreenLabelOverlay
{
    public static string TilemapCacheSize = "";
}
