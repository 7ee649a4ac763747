namespace Emberway;

public sealed class OpenChestResponse : BaseServerResponse
{
    public bool success;
    public RewardData rewardData = new();
}
