namespace Emberway;

/// <summary>How far the player has come in the running event.</summary>
public sealed partial class SpecialEventCompletion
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
}
