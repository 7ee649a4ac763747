namespace Emberway;

/// <summary>Asks a remote server for its time, which every reply contains.</summary>
public sealed class TimeSyncRequest : AuthenticatedServerRequest_V3
{
    public string platform = "";
}
