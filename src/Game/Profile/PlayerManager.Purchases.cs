namespace Emberway;

/// <summary>
/// Things sold for the prices in the game's definitions. Each purchase is checked, paid, granted and saved in one step; views show it afterwards.
/// </summary>
public static partial class PlayerManager
{
    /// <summary>Returns null when the piece is already owned, needs a higher level or is too expensive.</summary>
    public static GearInstance? BuyGear(GearDef def)
    {
        if (!def.enabled || GetGearById(def.id) is not null || PlayerLevel < def.requiredLevel || !TryPay(CurrencyType.Gold, def.goldCost))
            return null;
        var bought = DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel);
        bought.createdAtUnixTime = ServerManager.CurrentUnixTime;
        AddGearInstance(bought);
        var sinks = OrvMetrics.tapsAndSinks;
        var sink = def.type switch
        {
            GearType.Weapon => sinks.goldSinkWeapon,
            GearType.Armor => sinks.goldSinkArmor,
            GearType.Helmet => sinks.goldSinkHeadgear,
            _ => sinks.goldSinkAccessory,
        };
        sink.Add(def.goldCost);
        SavePlayerData(toCloud: false);
        return bought;
    }

    /// <summary>Raises a piece of gear by one level. Returns false when it is at its highest level or too expensive.</summary>
    public static bool UpgradeGear(GearInstance gear)
    {
        if (!gear.CanUpgrade() || !TryPay(CurrencyType.Gold, gear.GetUpgradeGoldCost()))
            return false;
        gear.level++;
        gear.upgradeLevel++;
        gear.RefreshAttribs();
        Game.player.OrNone()?.RefreshAttributes();
        SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>Raises an ability of the current class by one level. Returns false when it is at its highest level or too expensive.</summary>
    public static bool UpgradeAbility(AbilityInst ability)
    {
        var price = ability.UpgradeCost;
        if (ability.MaxLevel || !TryPay(CurrencyType.Gold, price))
            return false;
        (ability.level, ability.xp) = (ability.level + 1, 0);
        OrvMetrics.tapsAndSinks.goldSinkAbilityUpgrade.Add(price);
        playerAchievements.ModProgress(Achieve.NowYoureLearning, 1);
        SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>
    /// Teaches the current class an ability. Returns false when the class already has it, its level is too low or the ability is too expensive.
    /// </summary>
    /// <param name="showNewThing">True when a window announces the ability.</param>
    public static bool BuyAbility(Ability_Def def, bool showNewThing) =>
        CurrentClassInst is { } current
        && current.level >= def.playerReqLevel
        && current.GetAbilityInstance(def.id) is null
        && TryPay(CurrencyType.Gold, def.UnlockCost)
        && current.TryAddingAbilities([def.id], showNewThing);

    /// <summary>
    /// Adds an enchantment to an ability, or raises it by one level. Returns false when neither is possible or it is too expensive.
    /// </summary>
    public static bool BuyEnchantment(AbilityInst ability, AbilityEnchantment enchantment)
    {
        var owned = ability.GetEnchantmentInst(enchantment.id);
        var price = enchantment.GetUpgradeCost(owned?.level ?? 1);
        if (Gold < price || !(owned is null ? ability.AddEnchantment(enchantment.id) : ability.UpgradeEnchantment(enchantment.id, 1)))
            return false;
        TryPay(CurrencyType.Gold, price);
        OrvMetrics.tapsAndSinks.goldSinkAbilityEnchant.Add(price);
        SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>
    /// Raises a skill of the current class by one level, for skill points. Returns false when there aren't enough points or the skill is at its
    /// highest level.
    /// </summary>
    public static bool UpgradeSkill(SkillInst skill)
    {
        if (CurrentClassInst is not { } current || !current.CanUpgradeSkill(skill))
            return false;
        current.skillPoints -= skill.skillDef!.costPerLevel;
        skill.level++;
        skill.CreateAttributeModifiers();
        current.TryAddingNewSkills();
        SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>Resets the skills of the current class and returns their points. Returns false when that is too expensive.</summary>
    public static bool ResetSkills(int price)
    {
        if (CurrentClassInst is not { } current || DefManager.GetSkillTree(current.classDefId) is not { } tree || !TryPay(CurrencyType.Gold, price))
            return false;
        if (price > 0)
            playerAchievements.ModProgress(Achieve.Indecisive, 1);
        current.UnlearnSkills(tree);
        Hero?.RefreshAttributes();
        current.EmptyLockedItemSlots();
        SavePlayerData(toCloud: false);
        return true;
    }

    /// <summary>
    /// Buys a boost for the next run on the map, with a free daily boost or with gems. Returns false when a boost is already waiting or the player
    /// hasn't enough gems.
    /// </summary>
    public static bool BuyRunBoost()
    {
        var price = DefManager.globalPlayerDataFile.boostGemCost;
        var isFree = HasFreeRunBoost;
        if (HasPendingRunBoost || !isFree && !TryPay(CurrencyType.Gem, price))
            return false;
        SaveAsOne(() =>
        {
            if (isFree)
            {
                ModifyDailyFreeBoosts(-1, false);
                OrvMetrics.tapsAndSinks.freeSuperchargeRun.Add(1);
            }
            else
                OrvMetrics.tapsAndSinks.gemSinkSuperchargeRun.Add(price);
            if (LiveOps.RaidActive)
                SpecialEventCompletion.Instance?.AddDailyActivityProgress(ActivityType.UsePremiumBoost, 1);
            PurchasedPendingRunBoost();
        });
        return true;
    }

    /// <summary>Buys the gold missing for a purchase that follows at once. The whole amount is added, even above the purse's capacity.</summary>
    public static bool BuyMissingGold(long amount, int gemCost) => BuyForGems(gemCost, () =>
        {
            OrvMetrics.tapsAndSinks.gemSinkGoldConversion.Add(gemCost);
            ModifyGold((int)Math.Min(amount, int.MaxValue), true);
        });

    /// <summary>Revives the dead hero of the current run.</summary>
    public static bool BuyRevive(Player hero)
    {
        var cost = Game.GetCurrentGemReviveCost();
        return BuyForGems(cost, () =>
        {
            OrvMetrics.tapsAndSinks.gemSinkRevive.Add(cost);
            if (Game.currentStartGameParams?.type == StartGameType.Raid)
                OrvMetrics.tapsAndSinks.gemSinkRaidRevive.Add(cost);
            PlayerStatManager.IncrementStat(PlayerStat.Revives, 1);
            Game.RevivePlayer(hero, ReviveType.PaidGem, (int)Game.ReviveHPAmount(hero), true);
            Game.currentStats!.sessionStats.revivePaidCount++;
        });
    }

    /// <summary>The number of relics in one purchase: never more than the class can still use. 0 when its relics are complete.</summary>
    public static int RandomRelicCount => Math.Min(DefManager.iapShopData.randomRelicCount, RelicDraw().Sum(LevelsLeft));

    public static int RandomRelicsCost => RandomRelicCount * DefManager.iapShopData.randomRelicGemCost;

    public static bool CanBuyRandomRelics => RandomRelicCount > 0;

    /// <summary>Returns the relics in the order in which their chests open, and whether each was new. Empty when nothing was bought.</summary>
    public static List<(Relic Relic, bool WasNew)> BuyRandomRelics()
    {
        var found = new List<(Relic, bool)>();
        var (count, cost) = (RandomRelicCount, RandomRelicsCost);
        if (CurrentClassInst is not { } current || count == 0 || !TryPay(CurrencyType.Gem, cost))
            return found;
        OrvMetrics.tapsAndSinks.gemSinkRelicChest.Add(cost);
        for (; count > 0; count--)
        {
            var draw = RelicDraw();
            var relic = DefManager.GetRelicDef(draw[Utils.Array.Weights([.. draw.Select(entry => entry.itemWeight)])].specificId)!;
            var isNew = current.IsNewRelic(relic.id);
            current.AddRelicInst(
                new RelicInst
                {
                    defId = relic.id,
                    level = 1,
                    isNew = isNew,
                },
                false
            );
            found.Add((relic, isNew));
        }
        SavePlayerData(toCloud: false);
        return found;
    }

    /// <summary>The possible relics. Those at their highest level are left out.</summary>
    static List<Item> RelicDraw() =>
        Game.lootTableData.GetTableOfName("PurchaseRandomRelic")
            ?.items.FindAll(entry => entry is { specificType: LootItemSpecificType.Relic, itemWeight: > 0 } && LevelsLeft(entry) > 0)
        ?? [];

    static int LevelsLeft(Item entry) =>
        DefManager.GetRelicDef(entry.specificId) is { } relic ? relic.maxLevel - (CurrentClassInst?.GetRelicInstance(relic.id)?.level ?? 0) : 0;
}
