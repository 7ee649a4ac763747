namespace Emberway;

public sealed class DailyActivityProgress
{
    public ActivityType type;

    /// <summary>The progress that the player has already seen.</summary>
    public int showedProgress;

    public int progress;
    public int required;
    public int rewardAmount;
    public bool collected;

    public bool IsFinished => progress >= required;
}
