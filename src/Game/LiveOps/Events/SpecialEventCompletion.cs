namespace Emberway;

/// <summary>The player's progress in the current event.</summary>
public sealed class SpecialEventCompletion
{
    public bool active;
    public int currency;

    /// <summary>The amount that ordinary kills can still earn today.</summary>
    public int earnableCurrency;
    public int dailyEarnCap;
    public float finalGoldConversion;

    public static SpecialEventCompletion? Instance => RaidCompletion.Instance?.specialEvent;

    /// <summary>Begins the event.</summary>
    public SpecialEventCompletion Init(SpecialEvent running)
    {
        (active, earnableCurrency, dailyEarnCap) = (true, running.dailyEarnCap, running.dailyEarnCap);
        SetSpecialEventActivities(running);
        return this;
    }

    /// <summary>Called at the end of the event: collects finished challenges, and converts the remaining currency into gold.</summary>
    /// <returns>The amount of gold.</returns>
    public int Close()
    {
        CollectFinished();
        var gold = Math.Round((double)finalGoldConversion * currency);
        (active, currency) = (false, 0);
        return (int)Math.Clamp(gold, 0, int.MaxValue);
    }

    /// <summary>Adds the full amount. If it counts, it also reduces what can still be earned today.</summary>
    public void Earn(int amount, bool counts)
    {
        currency += amount;
        if (Game.currentStats is { } run)
            run.specialCurrencyEarned += amount;
        if (counts)
            LowerCap(amount);
    }

    void LowerCap(int amount)
    {
        if (earnableCurrency > 0 && amount > earnableCurrency)
            OrvMetrics.specialEvent.reachedEarningCap.Add(1);
        earnableCurrency = Math.Max(0, earnableCurrency - amount);
    }

    /// <summary>Kills earn no more than the daily limit, except for those that may exceed it.</summary>
    public void EarnCurrencyFromMonster(int amount, bool canGoOverCap, out int earned)
    {
        earned = canGoOverCap ? amount : Math.Min(amount, earnableCurrency);
        LowerCap(amount);
        Earn(earned, counts: false);
    }

    // The event's shop. The list contains the number of purchases for each entry.

    public List<int> collectedCurrencyRewards = [];

    /// <summary>The number of purchases when the player last saw the entry's badge; -1 for never.</summary>
    public List<int> seenNotifsCurrencyRewards = [];

    public int CollectedIndexCount(int index) => index >= 0 && index < collectedCurrencyRewards.Count ? collectedCurrencyRewards[index] : 0;

    public bool CanPurchase(SE_Reward entry, int index)
    {
        while (collectedCurrencyRewards.Count <= index)
            collectedCurrencyRewards.Add(0);
        while (seenNotifsCurrencyRewards.Count <= index)
            seenNotifsCurrencyRewards.Add(-1);
        return index >= 0 && currency >= entry.cost && collectedCurrencyRewards[index] < entry.stock && !entry.IsOwned;
    }

    public bool CanShowNotif(SE_Reward entry, int index) => CanPurchase(entry, index) && seenNotifsCurrencyRewards[index] < collectedCurrencyRewards[index];

    public void ClearNotif(SE_Reward entry, int index)
    {
        if (CanPurchase(entry, index))
            seenNotifsCurrencyRewards[index] = collectedCurrencyRewards[index];
    }

    /// <summary>Payment, purchase count and reward are stored in one save before anything is shown.</summary>
    public void PurchaseReward(SE_Reward entry, int index, UISprite from)
    {
        if (!CanPurchase(entry, index))
            return;
        Audio.PlaySound(SoundFXType.FishingCaughtAFish);
        currency -= entry.cost;
        PlayerManager.CountRarePayment();
        seenNotifsCurrencyRewards[index] = ++collectedCurrencyRewards[index];
        var taps = OrvMetrics.tapsAndSinks;
        var reward = entry.reward;
        Game.RewardPlayer(
            from,
            reward.rewardType,
            reward.amount,
            reward.defId,
            true,
            taps.energyTapSpecialEvent,
            taps.goldTapSpecialEvent,
            taps.gemTapSpecialEvent
        );
        OrvMetrics.specialEvent.currencySpent.Add(entry.cost);
        OrvMetrics.specialEventPurchases.AddToIndex(1, index);
    }

    // The daily challenges: one of each tier, and the next one of each on the following day.

    public int dailyTier1Index;
    public int dailyTier1MaxIndex;
    public int dailyTier2Index;
    public int dailyTier2MaxIndex;
    public int dailyTier3Index;
    public int dailyTier3MaxIndex;
    public DailyActivityTier? tier1Activities;
    public DailyActivityTier? tier2Activities;
    public DailyActivityTier? tier3Activities;
    public List<DailyActivityProgress> dailyActivities = [];

    /// <summary>The progress that the player has already seen.</summary>
    public int shownChallengeProgress;
    public int shownDailyProgress;

    /// <summary>There are new challenges that the player hasn't seen.</summary>
    public bool showDailyRolloverNotif;

    public bool LacksActivities => tier1Activities is null || dailyActivities.Count == 0;

    public DailyActivity?[] GetCurrentActivitys(SpecialEvent running) =>
        running.GetDailyActivitiesAtIndicies(dailyTier1Index, dailyTier2Index, dailyTier3Index);

    public int FinishedChallenges => dailyActivities.Count(activity => activity.IsFinished);

    /// <summary>Called every step, so it uses a plain loop.</summary>
    public bool CanCollectChallenge()
    {
        foreach (var activity in dailyActivities)
        {
            if (activity is { IsFinished: true, collected: false })
                return true;
        }
        return false;
    }

    /// <summary>Takes over the event's settings; the purchase counts are kept.</summary>
    public void SetSpecialEventActivities(SpecialEvent running)
    {
        finalGoldConversion = running.finalGoldConversion;
        (tier1Activities, tier2Activities, tier3Activities) = (running.tier1Activities, running.tier2Activities, running.tier3Activities);
        dailyTier1MaxIndex = LastOf(tier1Activities);
        dailyTier2MaxIndex = LastOf(tier2Activities);
        dailyTier3MaxIndex = LastOf(tier3Activities);
        SetNewDailyActivitys(true);
    }

    static int LastOf(DailyActivityTier? tier) => (tier?.list.Count ?? 0) - 1;

    /// <param name="initialize">True on the first day; otherwise the challenges move on by one.</param>
    public void SetNewDailyActivitys(bool initialize)
    {
        dailyActivities = [];
        if (LastOf(tier1Activities) < 0 || LastOf(tier2Activities) < 0 || LastOf(tier3Activities) < 0)
        {
            Log.Warning(
                $"[SpecialEvent] SetNewDailyActivitys(initialize:{initialize}) -> breaking out of the set new daily activities activities null or count is 0 in one of the list"
            );
            return;
        }
        dailyTier1Index = Next(dailyTier1Index, dailyTier1MaxIndex);
        dailyTier2Index = Next(dailyTier2Index, dailyTier2MaxIndex);
        dailyTier3Index = Next(dailyTier3Index, dailyTier3MaxIndex);
        AddChallenge(tier1Activities!, dailyTier1Index);
        AddChallenge(tier2Activities!, dailyTier2Index);
        AddChallenge(tier3Activities!, dailyTier3Index);

        int Next(int index, int last) => initialize || index >= last ? 0 : index + 1;
    }

    void AddChallenge(DailyActivityTier tier, int index)
    {
        var activity = tier.list.ElementAtOrDefault(index) ?? new DailyActivity();
        dailyActivities.Add(
            new DailyActivityProgress
            {
                type = activity.type,
                required = activity.required,
                rewardAmount = activity.rewardAmount,
            }
        );
    }

    /// <summary>Also pays for challenges that were finished the day before but not collected.</summary>
    /// <param name="isFirst">The event has only been announced so far, so its first challenges are set already.</param>
    public void BeginDay(bool isFirst = false)
    {
        (earnableCurrency, showDailyRolloverNotif) = (dailyEarnCap, true);
        (shownChallengeProgress, shownDailyProgress) = (0, 0);
        if (isFirst)
            return;
        CollectFinished();
        SetNewDailyActivitys(false);
    }

    void CollectFinished()
    {
        foreach (var activity in dailyActivities)
            Collect(activity);
    }

    /// <summary>Gives the reward to the player; it is stored with the next save.</summary>
    /// <returns>True when there was a reward to collect.</returns>
    public bool Collect(DailyActivityProgress activity)
    {
        if (activity.collected || !activity.IsFinished)
            return false;
        activity.collected = true;
        currency += activity.rewardAmount;
        OrvMetrics.specialEvent.currencyEarnedChallenges.Add(activity.rewardAmount);
        return true;
    }

    public int GetDailyActivityProgress(ActivityType type) => dailyActivities.Find(activity => activity.type == type)?.progress ?? 0;

    public void SetDailyActivityProgress(ActivityType type, int value) => Count(type, _ => value);

    public void SetDailyActivityProgressIfBetter(ActivityType type, int value)
    {
        if (GetDailyActivityProgress(type) < value)
            SetDailyActivityProgress(type, value);
    }

    public void AddDailyActivityProgress(ActivityType type, int amount) => Count(type, progress => progress + amount);

    void Count(ActivityType type, Func<int, int> change)
    {
        var before = FinishedChallenges;
        foreach (var activity in dailyActivities)
        {
            if (activity.type != type)
                continue;
            var wasFinished = activity.IsFinished;
            activity.progress = Math.Min(change(activity.progress), activity.required);
            if (!wasFinished && activity.IsFinished)
                MetricOf(type)?.Add(1);
        }
        if (FinishedChallenges > before && FinishedChallenges == dailyActivities.Count)
            OrvMetrics.specialEvent.completedAllDailyChallenges.Add(1);
    }

    static IntMetric? MetricOf(ActivityType type) =>
        type switch
        {
            ActivityType.CollectDailyRelics => OrvMetrics.specialEvent.dailyRelicsCompleted,
            ActivityType.SpinRewardWheel => OrvMetrics.specialEvent.dailyBonusWheelCompleted,
            ActivityType.UsePremiumBoost => OrvMetrics.specialEvent.dailyBoostCompleted,
            ActivityType.BeatXAreas => OrvMetrics.specialEvent.dailyAreasCompleted,
            _ => null,
        };
}
