/*
 * Sends a nook's id to the server, which answers with a success flag and optional nook and angler
 * data.
 */
namespace Emberway;

public sealed class VisitNookRequest : AuthenticatedServerRequest
{
    public int nookId;
}

public sealed class VisitNookResponse : BaseServerResponse
{
    public bool success;
    public FishNookInstance? nookInstance;
    public AnglerData? anglerData;
}
