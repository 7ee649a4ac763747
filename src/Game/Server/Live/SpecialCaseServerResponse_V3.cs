namespace Emberway;

/// <summary>The server can't or won't answer anybody, or this player.</summary>
public sealed class SpecialCaseServerResponse_V3
{
    public bool inMaintenance;
    public bool highLoad;
    public bool invalidSession;
    public bool versionMismatch;
    public string currentServerVersion = "";
    public bool error;
    public bool localizedMessage;
    public string message = "";
    public bool banned;
    public string bannedPlayerCode = "";
}
