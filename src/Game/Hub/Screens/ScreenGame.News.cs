namespace Emberway;

public sealed partial class ScreenGame
{
    /// <summary>There is news that the player hasn't seen, or whose gifts he hasn't taken.</summary>
    public static bool ShowNewsNotif()
    {
        if (LiveOps.inst is not { newsPosts: { Count: > 0 } posts } || !LiveOps.NewsPost.MeetsLevelRequirement())
            return false;
        foreach (var post in posts)
        {
            if (post.IsCurrent && (!Game.localDataInstance.HasSeenNewsItem(post.id) || post.HasGifts))
                return true;
        }
        return false;
    }
}
