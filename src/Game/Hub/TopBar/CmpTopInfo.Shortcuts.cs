using Emberway.Utils;

namespace Emberway;

/// <summary>The shelf below the bar while the shop is open, with buttons for its sections.</summary>
public sealed partial class CmpTopInfo
{
    const float IAP_SHORTCUTS_SHOWING_Y = 15;
    const float IAP_SHORTCUTS_HIDING_Y = 50;
    const float IAP_SHORTCUTS_SLIDE_TIME = 0.25f;

    Transform IAPShortcuts_T = null!;
    OrvButton ButtonChestsIcon_OrvButton = null!;
    OrvButton ButtonItemsIcon_OrvButton = null!;
    OrvButton ButtonCoinIcon_OrvButton = null!;
    OrvButton ButtonExpansionsIcon_OrvButton = null!;

    Routine? _moveIAPShortcutsBarCR;

    public void ShowIAPShortcutBanner() => SlideShortcuts(IAP_SHORTCUTS_SHOWING_Y);

    public void HideIAPShortcutBanner() => SlideShortcuts(IAP_SHORTCUTS_HIDING_Y);

    /// <summary>Starts from the shelf's current position.</summary>
    void SlideShortcuts(float y)
    {
        StopShortcuts();
        _moveIAPShortcutsBarCR = Game.StartCR(TweenRoutines.Move(IAPShortcuts_T, IAPShortcuts_T.LocalPosition, new Vector3(0, y, 0), IAP_SHORTCUTS_SLIDE_TIME));
    }

    public void StopShortcuts() => Game.StopCR(ref _moveIAPShortcutsBarCR);
}
