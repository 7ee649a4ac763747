namespace Emberway;

public sealed class ClaimAchievementRequest : AuthenticatedServerRequest
{
    public int achieveId;

    /// <summary>The number of levels already rewarded when the request was made, so that a repeated request has no effect.</summary>
    public int rewardedLevel;
}
