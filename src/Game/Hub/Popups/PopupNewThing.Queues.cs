namespace Emberway;

/// <summary>Announces new things one after another, each where it belongs, and never over another window.</summary>
public sealed partial class PopupNewThing
{
    static readonly Queue<PopupNewThingRequest> newThingQueue = [];
    static readonly Dictionary<UISubType, Queue<PopupNewThingRequest>> screenQueue = [];

    /// <summary>One is on its way or open.</summary>
    public static bool showingNewThing => UI.IsPopupActive(UISubType.PopupNewThing) || UI.PopupRequests.Any(request => request is PopupNewThingRequest);

    /// <summary>Something has yet to be told there.</summary>
    public static bool WaitsFor(UISubType screen) => showingNewThing || newThingQueue.Count > 0 || screenQueue.GetValueOrDefault(screen) is { Count: > 0 };

    public static void QueueNewThing(PopupNewThingRequest request)
    {
        // What every hero has from the start is no news.
        if (request.thingGiven is KeyItemInst { keyItemId: 0 } or KeyItemDef { id: 0 } or ToolDef { id: 0 })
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
        if (UI.hasActivePopup || showingNewThing)
            return;
        if (UI.activeScreen.OrNone() is { } screen && screenQueue.TryGetValue(screen.subType, out var waiting) && waiting.TryDequeue(out var own))
            UI.ShowNewThingPopup(own);
        if (newThingQueue.TryDequeue(out var next))
            UI.ShowNewThingPopup(next);
    }

    /// <summary>Hears of all that the player is given. Most of it can wait until he is back in the hub.</summary>
    internal static void Listen()
    {
        PlayerManager.OnKeyItemFound += (keyItem, anywhere) => Tell(keyItem.Def, def => new(def), anywhere ? UISubType.None : UISubType.ScreenGame);
        PlayerManager.OnToolFound += tool => Tell(tool.ToolDef, def => new(def));
        PlayerManager.OnAbilityLearnt += ability => Tell(ability.def, def => new(def));
        PlayerManager.OnRelicFound += (relic, gold) => Tell(DefManager.GetRelicDef(relic.defId), def => new(def, gold > 0, gold));
        PlayerManager.OnClassJoined += joined => Tell(joined, def => new(def));
    }

    static void Tell<T>(T? thing, Func<T, PopupNewThingRequest> words, UISubType showOn = UISubType.ScreenGame) where T : class
    {
        if (thing is not null)
            UI.QueueNewThingPopup(words(thing), showOn);
    }

    internal static void Forget()
    {
        newThingQueue.Clear();
        screenQueue.Clear();
        onRequestComplete = null;
    }
}
