namespace Emberway;

/// <summary>A banner in the queue.</summary>
public sealed record CmpEventContent
{
    public string title = "";
    public string body = "";

    /// <summary>The icon's animation; NONE shows no icon.</summary>
    public UIAnimationType animType;

    public float showTime;

    /// <summary>The banner is shown, and its time runs, also while the run is paused: it lies above the window that may have paused the run.</summary>
    public bool showsInPause;
    public Action? OnDoneShowingEvent;
    public Action? finishedCallback;
    public float bodyTransparency;
}
