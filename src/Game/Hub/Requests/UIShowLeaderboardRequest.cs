namespace Emberway;

/// <summary>Who did best.</summary>
public sealed class UIShowLeaderboardRequest() : UIRequest(UISubType.PopupLeaderboard, UIType.Popup)
{
    public LeaderboardType leaderboardType;

    /// <summary>Of the minigame or dungeon.</summary>
    public int defId;
    public LeaderboardTimeframe timeframe;
}
