namespace Emberway;

/// <summary>What the shop changes for gems on the spot, and what it gives for nothing. Each is paid, granted and saved in one go; views show it after that.</summary>
public static partial class PlayerManager
{
    /// <summary>False when the gems are missing.</summary>
    static bool BuyForGems(int cost, Action give)
    {
        if (!TryPay(CurrencyType.Gem, cost))
            return false;
        SaveAsOne(give);
        return true;
    }

    /// <summary>Gold may go over the purse's edge: it is paid for.</summary>
    public static bool BuyGold(IAPShopGoldItemDef offer) => BuyForGems(offer.gemCost, () =>
        {
            OrvMetrics.tapsAndSinks.gemSinkGoldConversion.Add(offer.gemCost);
            OrvMetrics.tapsAndSinks.goldTapGoldConversion.Add(offer.TodaysAmount);
            ModifyGold(offer.TodaysAmount, true);
        });

    public static bool BuyEnergy(IAPShopEnergyItemDef offer) => BuyForGems(offer.gemCost, () =>
        {
            OrvMetrics.tapsAndSinks.gemSinkEnergyBundle.Add(offer.gemCost);
            OrvMetrics.tapsAndSinks.energyTapBundle.Add(offer.TodaysAmount);
            ModifyEnergy(offer.TodaysAmount, true);
        });

    public static bool BuyEventCurrency(IAPShopEventCurrencyDef offer) =>
        SpecialEvent.Instance is not null
        && BuyForGems(offer.gemCost, () =>
            Game.GivePlayerRewards(
                new RewardDef { rewardType = RewardType.SpecialEventCurrency, amount = offer.TodaysAmount },
                allowGoldOverCap: true,
                showNewThingPopup: true,
                addToSpecialEventCurrencyProgress: false
            )
        );

    /// <summary>New free items where there are none yet, or where their time is over; but not while one of them is being paid for by an advert. Says whether there are.</summary>
    public static bool RenewFreeItems()
    {
        if (Data.freeItems is { } items && (!items.IsOver || CmpFreeItem.watchingAd) || DefManager.iapShopData.freeItems.possibleRewards.Count == 0)
            return false;
        Data.freeItems = FreeItemsInst.GenerateNew();
        Game.regeneratedFreeItemsShowNotif = true;
        SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>As it is given and shown: gold grows with the player's level.</summary>
    public static RewardDef AtPlayersLevel(RewardDef reward)
    {
        var given = reward.Clone();
        if (given.rewardType == RewardType.Gold)
            given.amount = Game.GetRewardGoldValue(given.amount, PlayerLevel);
        return given;
    }

    /// <summary>The first one starts the time until there are new ones.</summary>
    /// <returns>What was given; none when it isn't its turn.</returns>
    public static RewardDef? TakeFreeItem(int index)
    {
        if (Data.freeItems is not { } items || !items.CanCollect(index))
            return null;
        var given = AtPlayersLevel(items.opportunities[index]);
        SaveAsOne(() =>
        {
            if (index == 0)
                items.generatedTimestamp = ServerManager.CurrentUnixTime;
            items.Collect(index);
            Game.GivePlayerRewards(given, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
            if (given.rewardType == RewardType.Gold)
                OrvMetrics.tapsAndSinks.goldTapAdPanel.Add(given.amount);
            if (given.rewardType == RewardType.Energy)
                OrvMetrics.tapsAndSinks.energyTapAdPanel.Add(given.amount);
        });
        return given;
    }

    /// <summary>Pays for an advert that was watched to its end.</summary>
    public static bool TakeAdReward(IAPShopAdWatchDef offer)
    {
        if (AdWatchesLeft < 1)
            return false;
        SaveAsOne(() =>
        {
            ModifyAdWatches(-1, false);
            Game.GivePlayerRewards(offer.rewardDef, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
        });
        return true;
    }

    /// <summary>Once for each platform.</summary>
    public static bool Follow(SocialMediaPlatform platform, RewardDef thanks)
    {
        if (HasFollowed(platform))
            return false;
        socialMediaData = [.. socialMediaData, new SocialMediaData { platform = platform, followed = true }];
        if (thanks.rewardType == RewardType.Gems)
            OrvMetrics.tapsAndSinks.gemTapSocial.Add(thanks.amount);
        Game.GivePlayerRewards(thanks, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
        return true;
    }
}
