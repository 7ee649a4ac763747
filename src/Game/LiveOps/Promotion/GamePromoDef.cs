namespace Emberway;

/// <summary>An advertisement for another game.</summary>
public sealed class GamePromoDef
{
    public int ID;
    public string Title = "cross_promo_title";
    public string Desc = "cross_promo_desc";
    public string Confirm = "cross_promo_confirm";
    public ServerTimeSpan TimeSpan = new();
    public int MinimumLevel;
    public int MinimumTimeMins = 5;
    public ePromoImage PopupImage;
    public int GemReward = 50;

    /// <summary>Also used as the key for storing the player's answer.</summary>
    public string FollowURL = "";
}
