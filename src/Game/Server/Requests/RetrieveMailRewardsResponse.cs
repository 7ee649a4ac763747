namespace Emberway;

public sealed class RetrieveMailRewardsResponse : BaseServerResponse
{
    public bool success;
    public long mailId;

    /// <summary>The player's already.</summary>
    public RewardData rewardData = new();
}
