namespace Emberway;

/// <summary>The base of all tables in the server's data.</summary>
public abstract class LiveOpsTable
{
    public string creation = "";
    public int id;
    public bool enabled;

    /// <summary>The lowest version that shows a news post.</summary>
    public string requiredVersion = "1.4.03";

    /// <summary>Null for a table that always holds.</summary>
    protected virtual ServerTimeSpan? Span => null;

    // For the developer's screen.

    public Color GetColor() => enabled && Span is null or { IsActive: true } ? Color.Green : Color.Grey;

    public override string ToString() => $"ID:{id} ENABLED:{enabled} CREATION:{creation}";

    protected string TimeText =>
        Span is not { } span ? ""
        : span.IsActive ? "TIMELEFT:" + span.TimeLeft.ToHMSTimeLeftString()
        : span.TimeUntil > TimeSpan.Zero ? "TIME UNTIL:" + span.TimeUntil.ToHMSTimeLeftString()
        : "";
}
