namespace Emberway;

public sealed partial class ScreenHUD
{
    /// <summary>The moments of a run at which the HUD changes what it shows.</summary>
    public enum HUDScreenTransitions
    {
        NONE = -1,
        LevelBegin = 0,
        LevelEnd = 1,
        SuperActive = 2,
        SuperEnd = 3,
        OutpostEnter = 4,
        OutpostExit = 5,
        AreaSplitEnter = 6,
        AreaSplitExit = 7,
        WarpZoneEnter = 8,
        WarpZoneExit = 9,
    }
}
