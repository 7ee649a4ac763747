/*
 * Defines a daily task: its kind, the amount required and the reward.
 */
namespace Emberway;

public sealed class DailyActivity
{
    public ActivityType type;
    public int required;
    public int rewardAmount;
}
