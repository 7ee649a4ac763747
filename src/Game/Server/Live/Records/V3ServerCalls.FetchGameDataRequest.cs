namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class FetchGameDataRequest : AuthenticatedServerRequest_V3
    {
        public int gold;
        public int gems;
        public int energy;
    }
}
