namespace Emberway;

/// <summary>Opens a leaderboard.</summary>
public sealed class UIShowLeaderboardRequest() : UIRequest(UISubType.PopupLeaderboard, UIType.Popup)
{
    public LeaderboardType leaderboardType;

    /// <summary>The id of the minigame, dungeon or pond.</summary>
    public int defId;
    public LeaderboardTimeframe timeframe;
}
