/*
 * Answers from the three active slots, which Tick fills and clears, and builds coroutines that
 * poll those answers. A request still in a queue doesn't count as open, and a closing view counts
 * until its slot is cleared.
 */
namespace Emberway;

/// <summary>What is open, and waiting for it.</summary>
public static partial class UI
{
    public static bool IsInitialized => currentSettings is not null;

    /// <param name="subtype">None asks for any.</param>
    public static bool IsScreenActive(UISubType subtype) => Holds(activeScreen, subtype);

    public static bool IsSubScreenActive(UISubType subtype) => Holds(activeSubscreen, subtype);

    public static bool IsPopupActive(UISubType subtype) => Holds(activePopup, subtype);

    static bool Holds(UIBase? view, UISubType subtype) => view.Exists() && (subtype == UISubType.None || view.subType == subtype);

    public static bool IsInHud() => IsScreenActive(UISubType.ScreenHUD);

    public static bool IsInScreenGame() => IsScreenActive(UISubType.ScreenGame);

    public static bool IsShowingPopup() => activePopup.Exists();

    public static bool IsShowingSubscreen() => activeSubscreen.Exists();

    /// <summary>Some view is opening or closing; none takes clicks meanwhile.</summary>
    public static bool TransitionInProgress() => Moves(activeScreen) || Moves(activeSubscreen) || Moves(activePopup);

    static bool Moves(UIBase? view) => view.Exists() && view.inTrans;

    public static IEnumerator WaitUntilPopupIsActive(UISubType subtype) => WaitFor(() => IsPopupActive(subtype));

    /// <summary>
    /// Ends at once if the popup is only queued; wait for it to become active first.
    /// </summary>
    public static IEnumerator WaitUntilPopupIsClosed(UISubType subtype) => WaitFor(() => !IsPopupActive(subtype));

    public static IEnumerator WaitUntilSubscreenIsActive(UISubType subtype) => WaitFor(() => IsSubScreenActive(subtype));

    public static IEnumerator WaitUntilSubscreenIsClosed(UISubType subtype) => WaitFor(() => !IsSubScreenActive(subtype));

    /// <summary>
    /// Looks at the slots only, so a queued view may still open afterwards.
    /// </summary>
    public static IEnumerator WaitUntilSubAndPopAreClosed() => WaitFor(() => !IsShowingSubscreen() && !IsShowingPopup());

    /// <summary>
    /// A request leaves its queue when its view starts to open, so views can still be showing when
    /// this ends.
    /// </summary>
    public static IEnumerator WaitUntilQueuesAreClear() => WaitFor(() => ScreenRequests.Count + SubScreenRequests.Count + PopupRequests.Count == 0);

    static IEnumerator WaitFor(Func<bool> holds)
    {
        // Checked before the first yield, so a condition that already holds costs no frame.
        while (!holds())
            yield return null;
    }
}
