namespace Emberway;

public class BaseServerResponse
{
    public int serverTime;
    public int maintenanceStartUnixTime = -1;
    public int newVersionStartUnixTime = -1;
    public string newAuthToken = "";
}
