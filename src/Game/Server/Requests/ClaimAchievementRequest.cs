namespace Emberway;

public sealed class ClaimAchievementRequest : AuthenticatedServerRequest
{
    public int achieveId;

    /// <summary>How many levels had been paid out when the player asked.</summary>
    public int rewardedLevel;
}
