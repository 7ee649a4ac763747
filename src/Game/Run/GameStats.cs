namespace Emberway;

/// <summary>What has happened in the run so far.</summary>
public sealed partial class GameStats
{
    /// <summary>How far the hero has run.</summary>
    public float distance;

    public int goldEarned;
    public int gemsEarned;
    public float xpEarned;
    public int loopCount;
    public AreaStats? areaStats;
    public MinigameDef? currentMiniGameDef;
}
