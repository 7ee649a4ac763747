namespace Emberway;

/// <summary>One that names the player; the client does that when it sends it.</summary>
public class AuthenticatedServerRequest_V3 : BaseServerRequest_V3
{
    public string playerCode = "";
    public string authToken = "";
}
