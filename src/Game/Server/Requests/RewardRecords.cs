namespace Emberway;

// Mail and gifts, for a remote server. The game grants these itself.

public sealed class SendMailRequest : AuthenticatedServerRequest
{
    public int mailDefId;
    public int[] playerIds = [];
}

public sealed class SendMailResponse : BaseServerResponse
{
    public bool success;
}

public sealed class AdWatchRewardRequest : AuthenticatedServerRequest
{
    public int adBonusId;
}

public sealed class AdWatchRewardResponse : BaseServerResponse
{
    public bool success;
    public RewardData? rewardData;
    public AdBonusData? adBonusData;
}

public sealed class SocialMediaFollowRewardRequest : AuthenticatedServerRequest
{
    public SocialMediaPlatform socialMediaPlatform;
}

public sealed class SocialMediaFollowRewardResponse : BaseServerResponse
{
    public bool success;
    public RewardData? rewardData;
    public SocialMediaPlatform socialMediaPlatform;
}
