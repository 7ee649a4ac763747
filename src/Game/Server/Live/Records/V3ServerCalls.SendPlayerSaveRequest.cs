namespace Emberway;

public static partial class V3ServerCalls
{
    public sealed class SendPlayerSaveRequest : AuthenticatedServerRequest_V3
    {
        /// <summary>All of the save as plain text.</summary>
        public string saveData = "";

        public PlayerSaveSource source;
    }
}
