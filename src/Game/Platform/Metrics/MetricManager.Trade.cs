/*
 * Turns trades, chests and rewards into metrics events. The methods choose a MetricType, pair
 * parameter names with values read from the objects passed in, and hand both to Submit, which
 * writes the log line. Given and Shown build the variable part of the parameters: Given sums up
 * what a player received, Shown lists what was offered.
 */
namespace Emberway;

/// <summary>What was bought, sold, opened and won.</summary>
public static partial class MetricManager
{
    public static void SubmitMerchantBought(string itemType) => Submit(MetricType.NOT_USED_9, "Type", itemType);

    public static void SubmitMerchantSold(string itemType) => Submit(MetricType.NOT_USED_10, "Type", itemType);

    public static void SubmitConvertGold(string goldType) => Submit(MetricType.GemsConvertGold, "Type", goldType);

    public static void SubmitConvertEnergy(string type) => Submit(MetricType.GemsConvertEnergy, "Type", type);

    public static void SubmitAchievement(PlayerAchievementInst inst) => Submit(MetricType.AchievementRewarded, "Level", inst.rewardedLevel);

    public static void SubmitMiniGamePlay(MinigameDef def, bool paid, int gemAmount)
    {
        // A free game leaves GemAmount out altogether instead of sending 0.
        if (paid)
            Submit(MetricType.MiniGamePlay, ("Type", def.type), ("PaidToPlay", paid), ("GemAmount", gemAmount));
        else
            Submit(MetricType.MiniGamePlay, ("Type", def.type), ("PaidToPlay", paid));
    }

    public static void SubmitGearReroll(GearInstance inst) => Submit(MetricType.GearReroll, ("Rarity", inst.rarity), ("Lvl", inst.level), ("UpgradeLvl", inst.upgradeLevel));

    public static void SubmitGearSell(GearInstance inst) => Submit(MetricType.GearSell, ("Rarity", inst.rarity), ("Lvl", inst.level));

    public static void SubmitMysteryChestRewardsPresented(MysteryChestInst inst, RewardDef[] rewards) => Submit(MetricType.MystChestRewardPresented, [("Type", inst.chestType), .. Shown(rewards)]);

    public static void SubmitMysteryChestWatchAd(MysteryChestInst inst, RewardDef[] rewards) => Submit(MetricType.MystChestWatchAd, [("Type", inst.chestType), .. Shown(rewards)]);

    public static void SubmitMysteryChestBonusRewarded(MysteryChestInst inst, bool adWatched, RewardData reward) =>
        Submit(MetricType.MystChestBonusRewarded, [("AdWatched", adWatched), ("Type", inst.chestType), .. Given(reward)]);

    /// <summary>
    /// With an empty reward the event is still sent, just without reward parameters.
    /// </summary>
    public static void SubmitRewardsGiven(MetricType type, RewardData reward) => Submit(type, [.. Given(reward)]);

    public static void SubmitRewardsGiven(MetricType type, string paramName, object value, RewardData reward) => Submit(type, [(paramName, value), .. Given(reward)]);

    public static void SubmitIAPItemPurchase(MetricType type, ItemDef item, RewardData reward) => Submit(type, [("Currency", item.currencyType), ("Rarity", item.rarity), .. Given(reward)]);

    /// <summary>
    /// The reward itself must not be null, but its items and gear may be, and then count as 0.
    /// Amounts of 0 or less are dropped: 5 gems, no gold and 2 items give Reward_Gems=5 and
    /// Reward_Items=2.
    /// </summary>
    static IEnumerable<(string, object)> Given(RewardData reward)
    {
        (string Name, int Amount)[] all = [("Reward_Gems", reward.gems), ("Reward_Gold", reward.gold), ("Reward_Xp", reward.xp), ("Reward_Items", reward.items?.Length ?? 0), ("Reward_Gear", reward.gear?.Length ?? 0)];
        return all.Where(entry => entry.Amount > 0).Select(entry => (entry.Name, (object)entry.Amount));
    }

    /// <summary>
    /// The position keeps the names apart, since equal names would overwrite each other in the
    /// event's dictionary. Two rewards give Reward_Type_0, Reward_Amount_0, Reward_Type_1 and
    /// Reward_Amount_1.
    /// </summary>
    static IEnumerable<(string, object)> Shown(RewardDef[] rewards) =>
        rewards.Index().SelectMany(entry => new (string, object)[] { ($"Reward_Type_{entry.Index}", entry.Item.rewardType), ($"Reward_Amount_{entry.Index}", entry.Item.amount) });
}
