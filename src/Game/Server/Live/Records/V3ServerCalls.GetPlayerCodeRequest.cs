namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class GetPlayerCodeRequest : BaseServerRequest_V3
    {
        public string platform = "";
        public int gold;
        public int gems;
    }
}
