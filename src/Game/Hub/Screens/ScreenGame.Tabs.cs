namespace Emberway;

public sealed partial class ScreenGame
{
    public static ScreenGame? instance;

    /// <summary>The tab that is open; none while the hub shows none.</summary>
    public static UIInnerScreen? selectedInnerScreen;

    /// <summary>A tab that the hub doesn't have can't be chosen.</summary>
    /// <param name="scrollComplete">Called once the tab stands in its place.</param>
    public void SelectTab(InnerScreenType nextInnerScreenType, bool instant, Action? scrollComplete)
    {
        var next = Object.GetAllInChildren<UIInnerScreen>().Find(screen => screen.type == nextInnerScreenType);
        if (next is null || next == selectedInnerScreen)
            return;
        selectedInnerScreen = next;
        next.Init();
        scrollComplete?.Invoke();
    }

    internal static void Forget()
    {
        (instance, selectedInnerScreen, showBlackFadeOut) = (null, null, false);
        InnerScreenShop.instance = null;
    }
}
