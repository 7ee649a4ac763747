namespace Emberway;

/// <summary>What has happened in the run so far.</summary>
public sealed partial class GameStats
{
    /// <summary>How far the hero has run.</summary>
    public float distance;

    /// <summary>Seconds of running; standing at special places doesn't count.</summary>
    public float time;
    /// <summary>Over all floors of a raid.</summary>
    public float raidDistanceTotal;
    public float raidDistanceToSync;
    public MonsterDef? killedBy;
    public int goldEarned;
    public int gemsEarned;
    public float xpEarned;
    public int loopCount;
    public AreaStats? areaStats;
    public MinigameDef? currentMiniGameDef;
}
