namespace Emberway;

/// <summary>Rewards from all sources but the road. They are granted and saved before anything is shown.</summary>
public sealed partial class Game
{
    const int MostRewardBits = 25;
    const float RewardBitDelay = 0.03f;

    public static void GivePlayerRewards(RewardDef rewardDef, bool allowGoldOverCap, bool showNewThingPopup, bool addToSpecialEventCurrencyProgress)
    {
        Give(rewardDef, allowGoldOverCap, showNewThingPopup, addToSpecialEventCurrencyProgress);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    static void Give(RewardDef reward, bool allowGoldOverCap, bool showNewThingPopup, bool countsForEvent)
    {
        var current = PlayerManager.CurrentClassInst;
        switch (reward.rewardType)
        {
            case RewardType.Gems:
                PlayerManager.ModifyGems(reward.amount);
                break;
            case RewardType.Gold:
                PlayerManager.ModifyGold(reward.amount, allowGoldOverCap);
                break;
            case RewardType.XP:
                PlayerManager.AddXp(reward.amount, true);
                break;
            case RewardType.Energy:
                PlayerManager.ModifyEnergy(reward.amount, true);
                break;
            case RewardType.Relic:
                current?.AddRelicInst(
                    new RelicInst
                    {
                        defId = reward.defId,
                        level = reward.amount,
                        isNew = current.IsNewRelic(reward.defId),
                    },
                    showNewThingPopup
                );
                break;
            case RewardType.HealthPotion:
                PlayerManager.AddHealthPotion(reward.amount);
                break;
            case RewardType.SkillPoints when current is not null:
                current.skillPoints += reward.amount;
                InnerScreenPlayer_V3.instance.OrNone()?.RefreshSkillButton();
                break;
            case RewardType.Ability when current?.GetAbilityInstance(reward.defId) is null:
                current?.Learn(reward.defId, true);
                break;
            case RewardType.SpecialEventCurrency when SpecialEvent.Instance is not null:
                SpecialEventCompletion.Instance?.Earn(reward.amount, countsForEvent);
                break;
            default:
                GiveThings(reward);
                break;
        }
    }

    static void GiveThings(RewardDef reward)
    {
        switch (reward.rewardType)
        {
            case RewardType.KeyItem:
                PlayerManager.keyItems.TryUnlockInst((KeyItemTypes)reward.defId);
                break;
            case RewardType.Item when DefManager.GetItemDef(reward.defId) is not null:
                PlayerManager.AddItems(
                    new ItemInst { itemDefId = reward.defId, count = reward.amount },
                    setNewFlag: true,
                    tryToEquip: false,
                    refreshEquipCount: true
                );
                break;
            case RewardType.RandomItem:
                for (var left = Math.Max(1, reward.amount); left > 0 && LootFinder.FindItem(reward.Rarity) is { } item; left--)
                    PlayerManager.AddItems(item, setNewFlag: true, tryToEquip: false, refreshEquipCount: true);
                break;
            case RewardType.Tool when DefManager.GetToolDef(reward.defId) is { } tool:
                PlayerManager.AddToolInstance(tool.MakeNew(), true);
                break;
            case RewardType.Chest when DefManager.GetChestDef(reward.defId) is not null:
                Keep(LootFinder.MakeChest(reward.defId, -1, false));
                break;
            case RewardType.RareGear:
                KeepGearOr(LootFinder.FindGear(Rarity.Rare), Rarity.Rare);
                break;
            case RewardType.GearDefId or RewardType.ServerGearInstance when DefManager.GetGearDef(reward.defId) is { } gear:
                KeepGearOr(
                    PlayerManager.GetGearById(gear.id) is null ? DefManager.GenerateGearInstance(gear, Rarity.Basic, gear.requiredLevel) : null,
                    Rarity.Basic
                );
                break;
        }
    }

    /// <summary>A player who already owns the piece gets a chest instead.</summary>
    static void KeepGearOr(GearInstance? gear, Rarity rarity)
    {
        if (gear is null)
        {
            Keep(LootFinder.FindChest(rarity, -1, false));
            return;
        }
        gear.DO_NOT_USE_isNew = true;
        PlayerManager.AddGearInstance(gear);
    }

    static void Keep(ChestInst? chest)
    {
        if (chest is null)
            return;
        chest.isNew = true;
        PlayerManager.AddChestInstance(chest);
    }

    /// <summary>Grants a reward and shows it flying out of the sprite.</summary>
    public static void RewardPlayer(
        UISprite? sprite,
        RewardType type,
        int amount,
        int defId,
        bool allowGoldOverCap,
        IntMetric? energyTap = null,
        IntMetric? goldTap = null,
        IntMetric? gemTap = null,
        bool addToSpecialEventCurrencyProgress = false
    )
    {
        GivePlayerRewards(
            new RewardDef
            {
                rewardType = type,
                amount = amount,
                defId = defId,
            },
            allowGoldOverCap,
            true,
            addToSpecialEventCurrencyProgress
        );
        var (currency, tap) = type switch
        {
            RewardType.Gems => (CurrencyType.Gem, gemTap),
            RewardType.Gold => (CurrencyType.Gold, goldTap),
            RewardType.Energy => (CurrencyType.Energy, energyTap),
            RewardType.SpecialEventCurrency => (SpecialEvent.Instance?.currency ?? CurrencyType.None, null),
            _ => (CurrencyType.None, null),
        };
        tap?.Add(amount);
        if (sprite is null || currency == CurrencyType.None)
            return;
        if (type == RewardType.SpecialEventCurrency)
            UI.ShowCurrency(currency, sprite, amount, true);
        else
            ShowRewardBits(sprite, amount, currency);
    }

    /// <summary>The sprite sparkles, and the rewards fly from it to their counters.</summary>
    public static void ShowRewardBits(UISprite sprite, int rewardedAmount, CurrencyType currencyType)
    {
        sprite.Sparkle(10, 20, 0.05f);
        var place = sprite.Transform.Position.Vec2();
        for (var i = 0; i < Math.Min(rewardedAmount, MostRewardBits); i++)
            DelayedFunction(() => CmpUIAnim.MakeCurrencyCollectBurst(currencyType, place), i * RewardBitDelay);
    }

    /// <summary>Takes over a set of rewards and shows them; an empty set finishes at once.</summary>
    public static void HandleRewards(
        RewardData? rewardData,
        Action? bonusPopupClosedCallback = null,
        Action? itemTransferShowCallback = null,
        Action? rewardSequenceFinished = null,
        UIOrvAnimClip? chestOpenClip = null,
        bool showLevelUpEffect = false
    )
    {
        if (rewardData is not { valid: true } || rewardData.IsEmpty())
        {
            rewardSequenceFinished?.Invoke();
            return;
        }
        rewardData.Grant(showLevelUpEffect);
        // The window with the rewards opens only after the current one has closed.
        RewardData[] parts = [rewardData, .. (rewardData.chestRewardInsts ?? []).Select(chest => chest.rewardData)];
        CmpTopInfo.Await(rewardData, parts.Sum(part => part.gold), parts.Sum(part => part.gems));
        UI.ShowBonusFoundPopup(rewardData, bonusPopupClosedCallback, itemTransferShowCallback, rewardSequenceFinished, chestOpenClip, showLevelUpEffect);
    }

    /// <summary>The gold value of a prize at a level, in steps of 25.</summary>
    public static int GetRewardGoldValue(int multiplier, int level)
    {
        var gold = (int)(multiplier / 100f * ((level / 5 * 1.5f + 10) * (level - 1) + 300));
        return gold - gold % 25;
    }
}
