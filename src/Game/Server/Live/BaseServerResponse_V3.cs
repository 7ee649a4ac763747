namespace Emberway;

public class BaseServerResponse_V3
{
    public bool success;
    public int serverTime;
    public int affectedRows;
    public int maintenanceStartUnixTime = -1;
    public int newVersionStartUnixTime = -1;

    /// <summary>Empty when the player's token doesn't change.</summary>
    public string newAuthToken = "";

    public string errorDesc = "";
    public int errorResult;
}
