namespace Emberway;

public sealed class ClaimAchievementResponse : BaseServerResponse
{
    public bool success;
    public int achieveId;
    public long gemBalance;
    public int newRewardedLevel;
}
