namespace Emberway;

/// <summary>The hero can be left to play by himself.</summary>
public sealed partial class ScreenHUD
{
    OrvButton AutorunToggle_OrvButton = null!;
    UISprite AutorunToggle_UISprite = null!;

    public void ToggleAutoMode()
    {
        if (currentLargeShoutout is { IsShowing: true })
            return;
        Game.autoModeEnabled = !Game.autoModeEnabled;
        ShowAutoModeStatus();
    }

    void ShowAutoModeStatus() => AutorunToggle_UISprite.Sprite = Game.autoModeEnabled ? "hud_auto_on" : "hud_auto";
}
