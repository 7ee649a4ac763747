/*
 * Answers a RetrieveMailRewardsRequest; MailReader uses the rewards only when success is true.
 */
namespace Emberway;

public sealed class RetrieveMailRewardsResponse : BaseServerResponse
{
    public bool success;
    public long mailId;

    /// <summary>The rewards, already granted.</summary>
    public RewardData rewardData = new();
}
