namespace Emberway;

/// <summary>Gifts from support: they are granted, saved, and then shown one by one.</summary>
public static partial class V3ServerCalls
{
    /// <summary>The highest amount of a gift; a larger number must be a mistake.</summary>
    const int LargestGift = 1_000_000;

    public static void ProcessSupportGifts(List<SupportGiftData> supportGifts)
    {
        if (supportGifts.Count == 0)
            return;
        var texts = supportGifts.Select(Give).Where(text => text != "").ToArray();
        PlayerManager.SavePlayerData(toCloud: false);
        foreach (var text in texts)
            UI.ShowConfirmation(
                new OkRequest { title = Game.TEXT("ui_support_gift_popup_title"), body = Game.TEXT("ui_support_gift_popup_body").Replace("{GIFT_DESC}", text) }
            );
    }

    /// <summary>Grants a gift and returns the text that describes it; empty when there is nothing to show.</summary>
    static string Give(SupportGiftData gift)
    {
        var amount = Math.Clamp(gift.amount, 0, LargestGift);
        var current = PlayerManager.CurrentClassInst;
        switch (gift.giftType)
        {
            case eSupportGiftType.Gold:
                PlayerManager.ModifyGold(amount, true);
                return Named("ui_common_gold_bonus", "{AMOUNT}", amount);
            case eSupportGiftType.Gems:
                PlayerManager.ModifyGems(amount);
                OrvMetrics.tapsAndSinks.gemSinkSupportGift.Add(amount);
                return Named("ui_common_gems_bonus", "{AMOUNT}", amount);
            case eSupportGiftType.Energy:
                PlayerManager.ModifyEnergy(amount, true);
                return Named("ui_common_energy_bonus", "{AMOUNT}", amount);
            case eSupportGiftType.GiftCurrency when SpecialEventCompletion.Instance is { } progress:
                progress.Earn(amount, false);
                return Named("ui_common_gifts_bonus", "{AMOUNT}", amount);
            case eSupportGiftType.Potions:
                PlayerManager.AddHealthPotion(amount);
                return Counted(amount, RewardType.HealthPotion);
            case eSupportGiftType.Relic when current is not null && DefManager.GetRelicDef(gift.defId) is { } relic:
                current.AddRelicInst(
                    new RelicInst
                    {
                        defId = relic.id,
                        level = Math.Max(1, amount),
                        isNew = current.IsNewRelic(relic.id),
                    },
                    true
                );
                return Game.TEXT("ui_common_relic_bonus").Replace("{NAME}", relic.Name);
            case eSupportGiftType.Gear when DefManager.GetGearDef(gift.defId) is { } gear && PlayerManager.GetGearById(gear.id) is null:
                PlayerManager.AddGearInstance(DefManager.GenerateGearInstance(gear, Rarity.Basic, gear.requiredLevel));
                return Game.TEXT("ui_common_gear_bonus").Replace("{NAME}", gear.Name);
            case eSupportGiftType.SendInSaveData:
                SendPlayerSave(PlayerSaveSource.Us);
                return "";
            case eSupportGiftType.OverwriteSaveData:
                OverwritePlayerSave();
                return "";
            case eSupportGiftType.FetchRaidInfo:
                SendRaidInfo();
                return "";
            default:
                return current is null ? "" : Teach(current, gift, amount);
        }
    }

    static string Teach(CharacterClassInst current, SupportGiftData gift, int amount)
    {
        switch (gift.giftType)
        {
            case eSupportGiftType.SkillPoints:
                current.skillPoints += amount;
                InnerScreenPlayer_V3.instance.OrNone()?.RefreshSkillButton();
                return Counted(amount, RewardType.SkillPoints);
            case eSupportGiftType.Abilities when DefManager.GetAbilityDef(gift.defId) is { } def:
                if (current.GetAbilityInstance(def.id) is { } known)
                    known.level = Math.Max(known.level, Math.Min(known.level + amount, def.maxUpgradeLevel));
                else
                    current.Learn(def.id, true, Math.Clamp(amount, 1, def.maxUpgradeLevel));
                return def.LocalizedName;
            case eSupportGiftType.XP:
                PlayerManager.AddXp(amount, false);
                return Counted(amount, RewardType.XP);
            case eSupportGiftType.SetLevel:
                PlayerManager.GainXp(XpTo(Math.Min(amount, DefManager.MaxLevel), current), false);
                return Named("ui_common_level", "{LEVEL}", amount);
            default:
                return "";
        }
    }

    static float XpTo(int level, CharacterClassInst current) =>
        Enumerable.Range(current.level, Math.Max(0, level - current.level)).Sum(step => DefManager.GetLevelDef(step)?.xp ?? 0) - current.currentXp;

    static string Named(string token, string place, int amount) => Game.TEXT(token).Replace(place, amount.ToCommaString());

    static string Counted(int amount, RewardType type) => $"{Named("ui_common_skill_points", "{VALUE}", amount)} {Game.TEXT($"ui_reward_type_{(int)type}")}";
}
