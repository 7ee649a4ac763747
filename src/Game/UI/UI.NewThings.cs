namespace Emberway;

/// <summary>Announcements of new things.</summary>
public static partial class UI
{
    /// <param name="showOn">None is whichever screen is open.</param>
    public static void QueueNewThingPopup(PopupNewThingRequest request, UISubType showOn)
    {
        request.queuedFor = showOn;
        PopupNewThing.QueueNewThing(request);
    }

    public static void ShowNewThingPopup(PopupNewThingRequest request) => PopupRequests.Enqueue(request);
}
