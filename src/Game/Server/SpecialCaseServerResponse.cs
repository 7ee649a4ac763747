namespace Emberway;

/// <summary>Sent instead of a normal response when the server refuses all players or this one.</summary>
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
