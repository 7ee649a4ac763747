namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class FetchLiveOpsRequest : AuthenticatedServerRequest_V3;
}
