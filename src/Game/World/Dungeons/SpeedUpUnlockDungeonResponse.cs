/*
 * Carries the server's reply to a dungeon speed-up, with the resulting gem balance.
 */
namespace Emberway;

public sealed class SpeedUpUnlockDungeonResponse : BaseServerResponse
{
    public bool success;
    public bool purchasedSpeedUp;
    public int openedAfterUnixTimestamp;
    public long newGemBalance;
}
