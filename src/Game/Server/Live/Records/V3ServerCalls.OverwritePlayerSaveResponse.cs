namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class OverwritePlayerSaveResponse : BaseServerResponse_V3
    {
        public string saveData = "";
    }
}
