namespace Emberway;

/// <summary>What the player sees of his run: everything that lies over the world.</summary>
public sealed partial class ScreenHUD : UIBase
{
    /// <summary>None outside a run.</summary>
    public static ScreenHUD? instance;

    /// <summary>The player is being asked whether the hero shall get up again.</summary>
    public bool showingReviveUI;
}
