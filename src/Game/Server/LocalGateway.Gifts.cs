/*
 * Hands out the rewards of mail and achievements. Retrieve marks a letter as managed and passes
 * its rewards to Give, which gathers them in one RewardData, grants that once and returns it for
 * display. Claim pays gems for one achievement level and moves the level on. Both refuse a
 * repeated request by state they change themselves: the letter's dataManaged flag and the
 * achievement's rewardedLevel.
 */
namespace Emberway;

/// <summary>Mail and achievements.</summary>
public sealed partial class LocalGateway
{
    /// <summary>Grants all gifts and returns them combined, as far as they can be shown.</summary>
    static RewardData Give(IEnumerable<RewardDef> gifts)
    {
        var heap = new RewardData { valid = true };
        var (items, keyItems) = (new List<ItemInst>(), new List<KeyItemInst>());
        var (gear, waiting) = (new List<GearInstance>(), new List<GearInstance>());
        foreach (var gift in gifts)
        {
            switch (gift.rewardType)
            {
                case RewardType.Gold:
                    heap.gold += gift.amount;
                    break;
                case RewardType.Gems:
                    heap.gems += gift.amount;
                    break;
                case RewardType.XP:
                    heap.xp += gift.amount;
                    break;
                // If a condition after "when" fails, as for an unknown id, the gift goes to the
                // default case. An amount of 0 still gives one item.
                case RewardType.Item when DefManager.GetItemDef(gift.defId) is not null:
                    items.Add(new ItemInst { itemDefId = gift.defId, count = Math.Max(1, gift.amount) });
                    break;
                // The gear gathered so far isn't in the inventory yet, so it is counted too: with
                // room for two, the third piece goes to pendingGear.
                case RewardType.GearDefId when DefManager.GetGearDef(gift.defId) is { } def:
                    (PlayerManager.HasEnoughRoomForNewGear(gear.Count + 1) ? gear : waiting).Add(
                        DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel)
                    );
                    break;
                case RewardType.KeyItem when DefManager.GetKeyItemDef(gift.defId) is not null && !PlayerManager.keyItems.HasKeyItem(gift.defId):
                    keyItems.Add(new KeyItemInst { keyItemId = gift.defId });
                    break;
                // These gifts are given at once and don't appear in the returned heap.
                default:
                    Game.GivePlayerRewards(gift, allowGoldOverCap: true, showNewThingPopup: true, addToSpecialEventCurrencyProgress: false);
                    break;
            }
        }
        (heap.items, heap.keyItems, heap.gear, heap.pendingGear) = ([.. items], [.. keyItems], [.. gear], [.. waiting]);
        heap.Grant();
        return heap;
    }

    static RetrieveMailRewardsResponse Retrieve(RetrieveMailRewardsRequest request)
    {
        if (Memory.mails.Find(mail => mail.id == request.mailId) is not { dataManaged: false } letter || DefManager.GetMailDefById(letter.defId) is not { } def)
            return new() { mailId = request.mailId };
        var gifts = new RewardData();
        // The flag and the gifts are set within one SaveAsOne, so that they are saved together.
        // The response needs the action to have run before SaveAsOne returns, since gifts is
        // assigned inside it.
        PlayerManager.SaveAsOne(() =>
        {
            letter.dataManaged = true;
            gifts = Give(def.rewards);
        });
        return new()
        {
            success = true,
            mailId = letter.id,
            rewardData = gifts,
        };
    }

    /// <summary>Pays out one level at a time, and each level only once, even if the player presses the button repeatedly.</summary>
    static ClaimAchievementResponse Claim(ClaimAchievementRequest request)
    {
        var inst = PlayerManager.playerAchievements.GetAchieve(request.achieveId);
        // The request names the level it wants paid. If level 2 is claimed twice, the first claim
        // raises rewardedLevel to 3 and the second no longer matches.
        var success = inst is { def: not null } && inst.rewardedLevel == request.rewardedLevel && inst.GetProgressOnLevel(inst.rewardedLevel) >= 1;
        if (success)
        {
            // Called before the increment, so the achievement still has the level that is being
            // paid.
            MetricManager.SubmitAchievement(inst!);
            inst!.rewardedLevel++;
            PlayerManager.ModifyGems(inst.def!.gemsPerLevel);
            PlayerManager.SavePlayerData(toCloud: false);
        }
        return new()
        {
            success = success,
            achieveId = request.achieveId,
            gemBalance = PlayerManager.Gems,
            newRewardedLevel = inst?.rewardedLevel ?? 0,
        };
    }
}
