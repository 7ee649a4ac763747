/*
 * Formats game events as log lines with a name and key=value pairs. The typed Submit methods look
 * up the shared MetricDef for a MetricType, clear it, fill in its parameters and pass it on to the
 * overload that logs a name and a dictionary. Tutorial steps and deaths skip the MetricDef,
 * because part of their event name is only known at run time. The records are built on first use,
 * so no call to Init is needed beforehand.
 */
namespace Emberway;

/// <summary>Reports metrics events. They are only written to the log.</summary>
public static class MetricManager
{
    const int LevelsPerGroup = 10;

    /// <summary>
    /// Indexed by the numeric value of MetricType. Empty means not built yet.
    /// </summary>
    public static MetricDef[] metricData = [];

    /// <summary>
    /// Covers the values from 0 up to, but not including, Count, so Count has to stay above every
    /// type that is submitted.
    /// </summary>
    public static void Init() => metricData = [.. Enumerable.Range(0, (int)MetricType.Count).Select(type => new MetricDef((MetricType)type))];

    /// <summary>
    /// Hands out the shared record, not a copy. Its parameters are only valid until the same type
    /// is requested again.
    /// </summary>
    static MetricDef GetDefCleared(MetricType type)
    {
        if (metricData.Length == 0)
            Init();
        var def = metricData[(int)type];
        def.parameters.Clear();
        return def;
    }

    public static void Submit(MetricType type) => Submit(GetDefCleared(type));

    public static void Submit(MetricType type, string paramName, object value) => Submit(type, (paramName, value));

    static void Submit(MetricType type, params (string Name, object Value)[] parameters)
    {
        var def = GetDefCleared(type);
        // Assigning by key lets a later parameter replace an earlier one of the same name, where
        // Add would throw.
        foreach (var (name, value) in parameters)
            def.parameters[name] = value;
        Submit(def);
    }

    /// <summary>
    /// Logs the parameters the record holds at this moment and doesn't clear them.
    /// </summary>
    public static void Submit(MetricDef def) => Submit(def.name, def.parameters);

    /// <summary>
    /// Null parameters log the name alone. Invariant formatting keeps numbers the same in every
    /// locale. A mode start logs as "[Analytics] ModeStarted ModeName=" followed by the mode's
    /// name.
    /// </summary>
    public static void Submit(string metricName, Dictionary<string, object>? parameters) =>
        Log.Info(
            $"[Analytics] {metricName}{string.Concat((parameters ?? []).Select(parameter => FormattableString.Invariant($" {parameter.Key}={parameter.Value}")))}"
        );

    public static void SubmitModeStart(string modeName) => Submit(MetricType.ModeStarted, "ModeName", modeName);

    public static void SubmitClassLevel(CharacterClass classType, int classLevelOneBased)
    {
        // A class without a metric of its own gives null, and nothing is reported for it.
        MetricType? type = classType switch
        {
            CharacterClass.Adventurer => MetricType.ProgressLevelAdventurer,
            CharacterClass.Warrior => MetricType.ProgressLevelWarrior,
            CharacterClass.Mage => MetricType.ProgressLevelMage,
            CharacterClass.Rogue => MetricType.ProgressLevelRogue,
            _ => null,
        };
        // Levels count from 1, so 1 is subtracted to keep ten levels in each group: levels 1 to 10
        // give group 0, 11 to 20 give group 1. Max puts a level of 0 or less into group 0.
        if (type is { } known)
            Submit(known, "LevelGroup", Math.Max(classLevelOneBased - 1, 0) / LevelsPerGroup);
    }

    /// <summary>The part of the step's name before the first underscore is the section of the tutorial.</summary>
    public static void SubmitFtue(FtueStep step)
    {
        // Splits at the first underscore only, so P1_EmberDialog_2_0 becomes the event FTUE_P1
        // with Step=EmberDialog_2_0. A value without a named step prints as a plain number, has no
        // underscore and leaves both parts empty.
        var (stretch, rest) = step.ToString().Split('_', 2) is [var first, var second] ? (first, second) : ("", "");
        Submit($"{MetricType.FTUE}_{stretch}", new() { ["Step"] = rest });
    }

    /// <summary>
    /// The area is part of the event name, so each area gets an event of its own, with the node as
    /// its parameter.
    /// </summary>
    public static void SubmitDeath(MapNodeDef deathNode) => Submit($"{MetricType.BattleDeathNode}_{deathNode.areaId}", new() { ["NodeId"] = deathNode.id });

    /// <summary>
    /// The next typed Submit finds the array empty and builds the records again.
    /// </summary>
    [StaticReset]
    public static void Reset() => metricData = [];

    // Things bought, sold, opened and won.

    public static void SubmitMerchantBought(string itemType) => Submit(MetricType.NOT_USED_9, "Type", itemType);

    /// <summary>
    /// The log shows the name of the enum member, so sales are found there under NOT_USED_10.
    /// </summary>
    public static void SubmitMerchantSold(string itemType) => Submit(MetricType.NOT_USED_10, "Type", itemType);

    public static void SubmitConvertGold(string goldType) => Submit(MetricType.GemsConvertGold, "Type", goldType);

    public static void SubmitConvertEnergy(string type) => Submit(MetricType.GemsConvertEnergy, "Type", type);

    public static void SubmitAchievement(PlayerAchievementInst inst) => Submit(MetricType.AchievementRewarded, "Level", inst.rewardedLevel);

    public static void SubmitMiniGamePlay(MinigameDef def, bool paid, int gemAmount)
    {
        // GemAmount is missing from free games, so its absence doesn't mean a price of 0.
        if (paid)
            Submit(MetricType.MiniGamePlay, ("Type", def.type), ("PaidToPlay", paid), ("GemAmount", gemAmount));
        else
            Submit(MetricType.MiniGamePlay, ("Type", def.type), ("PaidToPlay", paid));
    }

    public static void SubmitGearReroll(GearInstance inst) =>
        Submit(MetricType.GearReroll, ("Rarity", inst.rarity), ("Lvl", inst.level), ("UpgradeLvl", inst.upgradeLevel));

    public static void SubmitGearSell(GearInstance inst) => Submit(MetricType.GearSell, ("Rarity", inst.rarity), ("Lvl", inst.level));

    /// <summary>
    /// The chest's Def must be set, as the rarity is read from it without a check.
    /// </summary>
    public static void SubmitIAPChestShown(IAPShopChestInst inst) =>
        Submit(MetricType.IAPChestPresented, ("Rarity", inst.Def!.rarity), ("Currency", inst.GetIAPShopCurrencyType()), ("Cost", $"{inst.ChestCost}"));

    /// <summary>
    /// The caller chooses the event type. A null reward sends the level alone.
    /// </summary>
    public static void SubmitProgressChest(ProgressChestInst inst, MetricType type, RewardData? reward) =>
        Submit(type, [("Level", inst.level), .. Given(reward)]);

    public static void SubmitMysteryChest(MysteryChestInst inst, MetricType type, RewardData? reward) =>
        Submit(type, [("Type", inst.chestType), .. Given(reward)]);

    public static void SubmitMysteryChestRewardsPresented(MysteryChestInst inst, RewardDef[] rewards) =>
        Submit(MetricType.MystChestRewardPresented, [("Type", inst.chestType), .. Shown(rewards)]);

    public static void SubmitMysteryChestWatchAd(MysteryChestInst inst, RewardDef[] rewards) =>
        Submit(MetricType.MystChestWatchAd, [("Type", inst.chestType), .. Shown(rewards)]);

    public static void SubmitMysteryChestBonusRewarded(MysteryChestInst inst, bool adWatched, RewardData? reward) =>
        Submit(MetricType.MystChestBonusRewarded, [("AdWatched", adWatched), ("Type", inst.chestType), .. Given(reward)]);

    public static void SubmitRewardsGiven(MetricType type, RewardData? reward) => Submit(type, [.. Given(reward)]);

    /// <summary>
    /// The extra parameter comes first, so a paramName equal to one of the Reward_ names would be
    /// replaced by the reward's amount.
    /// </summary>
    public static void SubmitRewardsGiven(MetricType type, string paramName, object value, RewardData? reward) =>
        Submit(type, [(paramName, value), .. Given(reward)]);

    public static void SubmitIAPItemPurchase(MetricType type, ItemDef item, RewardData? reward) =>
        Submit(type, [("Currency", item.currencyType), ("Rarity", item.rarity), .. Given(reward)]);

    /// <summary>
    /// Items and gear are reported as counts, not by what they are. Amounts of 0 or less are left
    /// out, so 100 gold and one piece of gear give only Reward_Gold=100 and Reward_Gear=1.
    /// </summary>
    static IEnumerable<(string, object)> Given(RewardData? reward)
    {
        if (reward is null)
            return [];
        (string Name, int Amount)[] all =
        [
            ("Reward_Gems", reward.gems),
            ("Reward_Gold", reward.gold),
            ("Reward_Xp", reward.xp),
            ("Reward_Items", reward.items?.Length ?? 0),
            ("Reward_Gear", reward.gear?.Length ?? 0),
        ];
        return all.Where(entry => entry.Amount > 0).Select(entry => (entry.Name, (object)entry.Amount));
    }

    /// <summary>
    /// Numbers the names from 0 in the order of the array, because equal names would overwrite each
    /// other. An empty array adds nothing.
    /// </summary>
    static IEnumerable<(string, object)> Shown(RewardDef[] rewards) =>
        rewards
            .Index()
            .SelectMany(entry =>
                new (string, object)[] { ($"Reward_Type_{entry.Index}", entry.Item.rewardType), ($"Reward_Amount_{entry.Index}", entry.Item.amount) }
            );
}
