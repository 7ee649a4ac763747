namespace Emberway;

public class AuthenticatedServerRequest : BaseServerRequest
{
    public int playerId;
    public string authToken = "";
}
