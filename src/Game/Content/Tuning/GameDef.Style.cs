namespace Emberway;

public sealed partial class GameDef
{
    /// <summary>The sheet for the letters of the language that is chosen now.</summary>
    public UIStyle CurrentUIStyle => LocalizationManager.UsesDynamicFont ? UIStyleDynamic : UIStyleBitmap;
}
