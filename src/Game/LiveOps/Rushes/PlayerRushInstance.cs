namespace Emberway;

/// <summary>How the player stands in the rush that is open.</summary>
public sealed class PlayerRushInstance
{
    /// <summary>Seconds on its clock.</summary>
    public float currentRunTime;

    public int runTimeInMiliseconds;
    public int rushId;
    public int runCount;
    public int completeCount;
    public int deathCount;
    public int gemsSpent;

    /// <summary>In the present play.</summary>
    public int monsterKills;

    public int bossKills;

    /// <summary>From then on the next play costs nothing.</summary>
    public int freePlayTimeStampUnix;

    /// <summary>At least one, also when nobody needs to pay any more.</summary>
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
