namespace Emberway;

/// <summary>One banner that waits for its turn.</summary>
public sealed record CmpEventContent
{
    public string title = "";
    public string body = "";

    /// <summary>NONE shows no icon.</summary>
    public UIAnimationType animType;

    public float showTime;

    /// <summary>Its time runs on while the run is held: the view that shows it may be what holds it.</summary>
    public bool showsInPause;
    public Action? OnDoneShowingEvent;
    public Action? finishedCallback;
    public float bodyTransparency;
}
