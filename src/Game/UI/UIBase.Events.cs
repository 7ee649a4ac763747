namespace Emberway;

/// <summary>Banners that drop in at the top of the view, one after another.</summary>
public abstract partial class UIBase
{
    readonly Queue<CmpEventContent> cmpEvents = [];
    Transform eventParent = null!;

    protected CmpEvent? cmpEvent;
    protected bool showingCmpEvent;
    protected float eventBodyTransparency = 88 / 255f;

    /// <summary>The banner's height above the middle of the screen.</summary>
    protected virtual float EventPosition => 80;

    void FindEventParent()
    {
        var place = subType == UISubType.ScreenGame && type == UIType.Screen ? Object.Find("Main/C") : Object.Find("C");
        eventParent = place?.Transform ?? Transform;
    }

    public void QueueEvent(string title, string body, UIAnimationType iconAnim, float showTime, Action? onFinishedShowing = null) =>
        QueueEvent(
            new CmpEventContent
            {
                title = title,
                body = body,
                animType = iconAnim,
                showTime = showTime,
                OnDoneShowingEvent = onFinishedShowing,
            }
        );

    public void QueueEvent(CmpEventContent content)
    {
        content.finishedCallback += ShowEvent;
        content.bodyTransparency = eventBodyTransparency;
        content.showsInPause = type != UIType.Screen || IsOnTop(content);
        cmpEvents.Enqueue(content);
    }

    /// <summary>Drops the banners that still wait.</summary>
    public void ForgetEvents() => cmpEvents.Clear();

    /// <summary>Shows the next banner, or hides the banner when there is none.</summary>
    public void ShowEvent()
    {
        showingCmpEvent = cmpEvents.TryDequeue(out var content);
        if (content is null)
        {
            cmpEvent?.gameObject.SetActive(false);
            return;
        }
        if (IsOnTop(content) && UI.labelOverlay is { } overlay)
            SpawnEvent(overlay.Transform);
        else if (cmpEvent is null)
            SpawnEvent(eventParent);
        if (cmpEvent is null)
        {
            content.finishedCallback?.Invoke();
            return;
        }
        cmpEvent.gameObject.SetActive(true);
        cmpEvent.Show(content);
    }

    /// <summary>Mastery banners are shown on the overlay, above everything else.</summary>
    static bool IsOnTop(CmpEventContent content) => content.animType == UIAnimationType.MonsterMasteryScore;

    void SpawnEvent(Transform parent)
    {
        cmpEvent?.Destroy();
        cmpEvent = CmpEvent.Spawn(parent);
        if (cmpEvent is not null)
            cmpEvent.transform.LocalPosition = new Vector3(0, EventPosition, 0);
    }
}
