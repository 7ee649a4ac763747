namespace Emberway;

/// <summary>How far the player has come in the running event.</summary>
public sealed class SpecialEventCompletion
{
    public bool active;
    public int currency;

    /// <summary>What ordinary kills may still bring today.</summary>
    public int earnableCurrency;
    public int dailyEarnCap;
    public float finalGoldConversion;

    public static SpecialEventCompletion? Instance => PlatformManager.saveData?.playerData.raidCompletion?.specialEvent;

    public static SpecialEventCompletion Begin(SpecialEvent running)
    {
        var begun = new SpecialEventCompletion
        {
            active = true,
            earnableCurrency = running.dailyEarnCap,
            dailyEarnCap = running.dailyEarnCap,
        };
        begun.SetSpecialEventActivities(running);
        return begun;
    }

    /// <summary>The event is over. What is left of its currency, and what waits to be collected, goes for gold.</summary>
    /// <returns>The gold.</returns>
    public int Close()
    {
        CollectFinished();
        var gold = Math.Round((double)finalGoldConversion * currency);
        (active, currency) = (false, 0);
        return (int)Math.Clamp(gold, 0, int.MaxValue);
    }

    /// <summary>Takes it in full; what may still be earned shrinks when it was earned.</summary>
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

    /// <summary>A day's kills earn no more than the cap, but for a few that may go beyond it.</summary>
    public void EarnCurrencyFromMonster(int amount, bool canGoOverCap, out int earned)
    {
        earned = canGoOverCap ? amount : Math.Min(amount, earnableCurrency);
        LowerCap(amount);
        Earn(earned, counts: false);
    }

    // The shop. A purchase is counted at the reward's place in it.

    public List<int> collectedCurrencyRewards = [];

    /// <summary>How often it had been bought when its badge was last seen; -1 is never.</summary>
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

    /// <summary>Paid, counted and granted with one save, then shown.</summary>
    public void PurchaseReward(SE_Reward entry, int index, UISprite from)
    {
        if (!CanPurchase(entry, index))
            return;
        Audio.PlaySound(SoundFXType.FishingCaughtAFish);
        currency -= entry.cost;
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

    // The challenges of the day: one of each tier, and tomorrow the next of each.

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

    /// <summary>What the player was last shown of it.</summary>
    public int shownChallengeProgress;
    public int shownDailyProgress;

    /// <summary>New challenges wait to be seen.</summary>
    public bool showDailyRolloverNotif;

    public bool LacksActivities => tier1Activities is null || dailyActivities.Count == 0;

    public DailyActivity?[] GetCurrentActivitys(SpecialEvent running) =>
        running.GetDailyActivitiesAtIndicies(dailyTier1Index, dailyTier2Index, dailyTier3Index);

    public int FinishedChallenges => dailyActivities.Count(activity => activity.IsFinished);

    /// <summary>Asked on every step.</summary>
    public bool CanCollectChallenge()
    {
        foreach (var activity in dailyActivities)
        {
            if (activity is { IsFinished: true, collected: false })
                return true;
        }
        return false;
    }

    /// <summary>What was bought stays bought.</summary>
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

    /// <param name="initialize">The first day; else the day after.</param>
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

    /// <summary>What was done yesterday and not collected is paid now.</summary>
    /// <param name="isFirst">The event was only announced until now: its first challenges stand already.</param>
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

    /// <summary>Its reward is the player's; the next save keeps it.</summary>
    /// <returns>Whether there was one to take.</returns>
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

    public void SetDailyActivityProgressIfBetter(ActivityType type, int value)
    {
        if (GetDailyActivityProgress(type) < value)
            Count(type, _ => value);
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
