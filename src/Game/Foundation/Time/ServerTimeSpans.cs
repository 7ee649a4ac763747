namespace Emberway;

/// <summary>Several time spans; active while any of them is.</summary>
public sealed class ServerTimeSpans
{
    public List<ServerTimeSpan> timeSpans = [];

    public bool IsActive => GetActiveTimeSpan() is not null;

    /// <summary>The first active one.</summary>
    public ServerTimeSpan? GetActiveTimeSpan() => timeSpans.Find(span => span.IsActive);
}
