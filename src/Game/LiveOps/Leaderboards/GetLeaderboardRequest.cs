/*
 * Names one ranking to fetch by board type, id and timeframe; PopupLeaderboard fills it in.
 */
namespace Emberway;

public sealed class GetLeaderboardRequest : AuthenticatedServerRequest
{
    public LeaderboardType type;
    public int defId;
    public LeaderboardTimeframe timeframe;
}
