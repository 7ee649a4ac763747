namespace Emberway;

/// <summary>A request that identifies the player. The client adds the player's code and token when it is sent.</summary>
public class AuthenticatedServerRequest_V3 : BaseServerRequest_V3
{
    public string playerCode = "";
    public string authToken = "";
}
