/*
 * Selects a ranking's period; Leaderboards.GetBest answers any value but Overall from this week's
 * result.
 */
namespace Emberway;

public enum LeaderboardTimeframe
{
    None = 0,
    Overall = 1,
    Weekly = 2,
    Tournament = 3,
}
