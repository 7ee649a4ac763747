/*
 * Answers the end of a run; Rushes drops it unless success is true.
 */
namespace Emberway;

public sealed class EndRushRushResponse : BaseServerResponse
{
    public PlayerRushInstance? playerRushInstance;
    public RewardData? rewardData;
    public bool success;
}
