namespace Emberway;

/// <summary>One banner that waits for its turn.</summary>
public sealed record CmpEventContent
{
    public string title = "";
    public string body = "";

    /// <summary>NONE shows no icon.</summary>
    public UIAnimationType animType;

    public float showTime;
    public Action? OnDoneShowingEvent;
    public Action? finishedCallback;
    public float bodyTransparency;
}
