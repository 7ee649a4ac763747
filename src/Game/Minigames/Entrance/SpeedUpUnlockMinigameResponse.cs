/*
 * Plain reply data: two outcome flags, a time, charges and a gem balance.
 */
namespace Emberway;

public sealed class SpeedUpUnlockMinigameResponse : BaseServerResponse
{
    public bool success;
    public bool purchasedSpeedUp;
    public int openedAfterUnixTimestamp;
    public int freePlayCharges;
    public long newGemBalance;
}
