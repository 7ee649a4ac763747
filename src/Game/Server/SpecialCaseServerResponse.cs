namespace Emberway;

/// <summary>The gateway can't or won't answer anybody, or this player.</summary>
public sealed class SpecialCaseServerResponse : BaseServerResponse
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
    public int bannedPlayerId;
}
