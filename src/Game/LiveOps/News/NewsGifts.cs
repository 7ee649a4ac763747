namespace Emberway;

/// <summary>The rewards of news posts, which can be collected once for each post.</summary>
public static class NewsGifts
{
    /// <summary>The first id for news from the built-in calendar, whose ids always increase.</summary>
    public const int FirstOfCalendar = 1000;

    const int MostRemembered = 60;

    static PlayerData Data => PlatformManager.saveData!.playerData;

    public static bool AreTaken(int newsId) => Data.collectedNewsRewardIds.Contains(newsId) || newsId >= FirstOfCalendar && newsId <= Data.newsRewardsPastId;

    /// <summary>All rewards are saved before the first one is shown.</summary>
    public static bool Take(LiveOps.NewsPost post)
    {
        if (!post.HasGifts)
            return false;
        PlayerManager.SaveAsOne(() =>
        {
            Remember(post.id);
            foreach (var gift in post.rewards)
            {
                Game.GivePlayerRewards(gift, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
                var tap = gift.rewardType switch
                {
                    RewardType.Gold => OrvMetrics.tapsAndSinks.goldTapNews,
                    RewardType.Gems => OrvMetrics.tapsAndSinks.gemTapNews,
                    RewardType.Energy => OrvMetrics.tapsAndSinks.energyTapNews,
                    _ => null,
                };
                tap?.Add(gift.amount);
            }
        });
        return true;
    }

    /// <summary>Removes old ids, so that the save doesn't grow while the calendar continues for years.</summary>
    static void Remember(int newsId)
    {
        var taken = Data.collectedNewsRewardIds;
        taken.Add(newsId);
        var ofCalendar = taken.Where(id => id >= FirstOfCalendar).Order().ToArray();
        if (ofCalendar.Length <= MostRemembered)
            return;
        Data.newsRewardsPastId = Math.Max(Data.newsRewardsPastId, ofCalendar[0]);
        taken.Remove(ofCalendar[0]);
    }
}
