namespace Emberway;

/// <summary>The player's state in the current rush.</summary>
public sealed class PlayerRushInstance
{
    /// <summary>The time of the run in seconds.</summary>
    public float currentRunTime;

    public int runTimeInMiliseconds;
    public int rushId;
    public int runCount;
    public int completeCount;
    public int deathCount;
    public int gemsSpent;

    /// <summary>The number of kills in the current run.</summary>
    public int monsterKills;

    public int bossKills;

    /// <summary>The time from which the next run is free.</summary>
    public int freePlayTimeStampUnix;

    /// <summary>The price for starting before the next free run; always at least 1.</summary>
    public int GemCost
    {
        get
        {
            var wait = Math.Max(0, (long)freePlayTimeStampUnix - ServerManager.CurrentUnixTime);
            return (int)Math.Clamp(Math.Ceiling(DefManager.rushDefFile.gemCostPerSecond * (double)wait), 1, int.MaxValue);
        }
    }

    public bool IsFree => freePlayTimeStampUnix <= ServerManager.CurrentUnixTime;
}
