/*
 * Carries the ranking back; PopupLeaderboard treats a reply without success or data as a failure.
 */
namespace Emberway;

public sealed class GetLeaderboardResponse : BaseServerResponse
{
    public bool success;
    public LeaderboardData? leaderboardData;
}
