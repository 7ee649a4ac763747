namespace Emberway;

public sealed class UnlockChestResponse : BaseServerResponse
{
    public bool success;
    public int openedAfterUnixTimestamp;
}
