namespace Emberway;

/// <summary>Several windows of the game clock; on while any of them is.</summary>
public sealed class ServerTimeSpans
{
    public List<ServerTimeSpan> timeSpans = [];

    public bool IsActive => GetActiveTimeSpan() is not null;

    /// <summary>The first that is on.</summary>
    public ServerTimeSpan? GetActiveTimeSpan() => timeSpans.Find(span => span.IsActive);
}
