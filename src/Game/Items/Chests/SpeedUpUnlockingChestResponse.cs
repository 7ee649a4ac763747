namespace Emberway;

public sealed class SpeedUpUnlockingChestResponse : BaseServerResponse
{
    public bool success;
    public bool purchasedSpeedUp;
    public long newGemBalance;
    public int openedAfterUnixTimestamp;
}
