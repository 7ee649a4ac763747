namespace Emberway;

public static partial class PlayerManager
{
    /// <summary>The longest run since the start, in whole units.</summary>
    public static int furthestDistance;

    /// <summary>It is longer than what the leaderboard knows.</summary>
    public static bool betterLocalDistance;
}
