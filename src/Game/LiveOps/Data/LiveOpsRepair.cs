namespace Emberway;

/// <summary>A server's record is taken as it comes, except for what no view could show: gaps in its lists, and gifts that would take something away.</summary>
static class LiveOpsRepair
{
    /// <summary>More than this nobody gives away, so the number must be wrong.</summary>
    const int LargestGift = 1_000_000;

    public static void Mend(LiveOps record)
    {
        (record.newsPosts, record.timedSettings) = (Whole(record.newsPosts), Whole(record.timedSettings));
        foreach (var post in record.newsPosts)
        {
            (post.text, post.links, post.rewards) = (Whole(post.text), Whole(post.links), Whole(post.rewards));
            post.timeSpan ??= new ServerTimeSpan { enabled = false };
            post.rewards.ForEach(Mend);
        }
        foreach (var timed in record.timedSettings)
            timed.timeSpan ??= new ServerTimeSpan { enabled = false };
        if (record.raid is { } raid)
            Mend(raid);
        if (record.dailyLoginBonus is not { } bonus)
            return;
        bonus.rewards = Whole(bonus.rewards);
        bonus.rewards.ForEach(Mend);
        bonus.cumulativeRewards = [.. Whole(bonus.cumulativeRewards).Where(part => part is { requiredDays: > 0, reward: not null })];
        bonus.cumulativeRewards.ForEach(part => Mend(part.reward!));
    }

    static void Mend(LiveOps.Raid raid)
    {
        (raid.overrideBestRewards, raid.overrideTotalRewards) = (Whole(raid.overrideBestRewards), Whole(raid.overrideTotalRewards));
        foreach (var rung in raid.overrideBestRewards.Concat(raid.overrideTotalRewards))
            rung.rewardAmount = Math.Clamp(rung.rewardAmount, 0, LargestGift);
        raid.specialEvent = [.. Whole([.. raid.specialEvent ?? []])];
        foreach (var running in raid.specialEvent)
            Mend(running);
    }

    static void Mend(SpecialEvent running)
    {
        running.watchAddCurrency = Math.Clamp(running.watchAddCurrency, 0, LargestGift);
        running.currencyRewards = Whole(running.currencyRewards);
        foreach (var entry in running.currencyRewards)
        {
            entry.cost = Math.Max(0, entry.cost);
            Mend(entry.reward ??= new RewardDef());
        }
        foreach (var tier in running.Tiers.OfType<DailyActivityTier>())
        {
            tier.list = Whole(tier.list);
            foreach (var activity in tier.list)
                activity.rewardAmount = Math.Clamp(activity.rewardAmount, 0, LargestGift);
        }
    }

    static List<T> Whole<T>(List<T>? list)
        where T : class => [.. (list ?? []).Where(entry => entry is not null)];

    static void Mend(RewardDef gift) => gift.amount = Math.Clamp(gift.amount, 0, LargestGift);
}
