namespace Emberway;

public sealed class SaveRewardGearRequest : AuthenticatedServerRequest
{
    public long[] rewardGearIds = [];
}
