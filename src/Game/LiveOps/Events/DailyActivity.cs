namespace Emberway;

public sealed partial class DailyActivity
{
    public ActivityType type;
    public int required;
    public int rewardAmount;
}
