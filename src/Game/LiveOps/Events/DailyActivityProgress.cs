namespace Emberway;

public sealed class DailyActivityProgress
{
    public ActivityType type;

    /// <summary>What the player was last shown of it.</summary>
    public int showedProgress;

    public int progress;
    public int required;
    public int rewardAmount;
    public bool collected;

    public bool IsFinished => progress >= required;
}
