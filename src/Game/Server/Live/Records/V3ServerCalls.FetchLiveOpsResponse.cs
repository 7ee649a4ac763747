namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class FetchLiveOpsResponse : BaseServerResponse_V3
    {
        public LiveOps? liveOpsInstance;
    }
}
