/*
 * Tells whether the bonus was taken or declined, with its rewards.
 */
namespace Emberway;

public sealed class CollectMysteryChestBonusResponse : BaseServerResponse
{
    public bool success;
    public bool collected;

    /// <summary>The player's already.</summary>
    public RewardData rewardData = new();
}
