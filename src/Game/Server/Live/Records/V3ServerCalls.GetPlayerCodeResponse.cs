namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class GetPlayerCodeResponse : BaseServerResponse_V3
    {
        public string playerCode = "";
        public string authToken = "";
    }
}
