namespace Emberway;

/// <summary>Announces new things one after another, each where it belongs, and never over another window.</summary>
public sealed partial class PopupNewThing
{
    static readonly Queue<PopupNewThingRequest> newThingQueue = [];
    static readonly Dictionary<UISubType, Queue<PopupNewThingRequest>> screenQueue = [];

    /// <summary>One is on its way or open.</summary>
    public static bool showingNewThing;

    public static void QueueNewThing(PopupNewThingRequest request)
    {
        // What every hero has from the start is no news.
        if (request.thingGiven is KeyItemInst { keyItemId: 0 } or ToolDef { id: 0 })
            return;
        if (request.queuedFor == UISubType.None)
        {
            newThingQueue.Enqueue(request);
            return;
        }
        if (!screenQueue.TryGetValue(request.queuedFor, out var waiting))
            screenQueue[request.queuedFor] = waiting = [];
        waiting.Enqueue(request);
    }

    public static void TickNewThings(float dt)
    {
        if (showingNewThing || UI.hasActivePopup)
            return;
        if (UI.activeScreen.OrNone() is { } screen && screenQueue.TryGetValue(screen.subType, out var waiting) && waiting.TryDequeue(out var own))
            HandOver(own);
        if (newThingQueue.TryDequeue(out var next))
            HandOver(next);
    }

    static void HandOver(PopupNewThingRequest request)
    {
        showingNewThing = true;
        UI.ShowNewThingPopup(request);
    }

    internal static void Forget()
    {
        newThingQueue.Clear();
        screenQueue.Clear();
        showingNewThing = false;
    }
}
