namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class OverwritePlayerSaveRequest : AuthenticatedServerRequest_V3;
}
