namespace Emberway;

/// <summary>What has happened in the run so far.</summary>
public sealed partial class GameStats
{
    public int goldEarned;
    public int gemsEarned;
    public float xpEarned;
}
