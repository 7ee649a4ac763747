namespace Emberway;

/// <summary>Banners that drop in at the top of a screen, also of one that isn't open yet.</summary>
public static partial class UI
{
    static readonly Dictionary<UISubType, List<CmpEventContent>> _queuedScreenEvents = [];

    /// <param name="screen">None is whichever is open, or opens next.</param>
    public static void QueueEventOnScreen(string title, string body, UIAnimationType iconAnim, float showTime, UISubType screen = UISubType.None, Action? onDoneShowingEvent = null)
    {
        var content = new CmpEventContent { title = title, body = body, animType = iconAnim, showTime = showTime, OnDoneShowingEvent = onDoneShowingEvent };
        if (activeScreen.Exists() && (screen == UISubType.None || activeScreen.subType == screen))
        {
            activeScreen.QueueEvent(content);
            return;
        }
        if (!_queuedScreenEvents.TryGetValue(screen, out var waiting))
            _queuedScreenEvents[screen] = waiting = [];
        waiting.Add(content);
    }

    static void HandOverEvents(UIBase screen)
    {
        foreach (var wanted in new[] { screen.subType, UISubType.None })
        {
            if (!_queuedScreenEvents.Remove(wanted, out var waiting))
                continue;
            foreach (var content in waiting)
                screen.QueueEvent(content);
        }
    }
}
