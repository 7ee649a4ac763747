namespace Emberway;

/// <summary>What the map gives once: a reward for every so many stars, and a turn at an area's slot machine.</summary>
public sealed partial class MapInfo
{
    public bool CanCollectSlotSpin(int areaId) => AllAreas.Any(area => area.id == areaId && area.slotsOpportunity) && !collectedSlotSpins.Contains(areaId);

    public void CollectedSlotSpin(int areaId)
    {
        collectedSlotSpins.Add(areaId);
        PlayerManager.SavePlayerData(false);
    }

    /// <summary>Gives all that the stars have reached, the lowest first; the hub tells of them later.</summary>
    public void TryShowingMilestoneRewarded()
    {
        var reached = AI_DefManager.milestoneData.defs.Where(def => def.enabled && def.starRequirement <= completionStars).OrderBy(def => def.starRequirement);
        foreach (var milestone in reached)
        {
            if (!collectedMilestoneIds.AddIfNotExists(milestone.id))
                continue;
            Grant(milestone.unlockType, (int)milestone.value);
            PlayerManager.SavePlayerData(false);
            UI.QueueNewThingPopup(new PopupNewThingRequest(milestone), UISubType.ScreenGame);
        }
    }

    static void Grant(StarMilestone.Unlock unlock, int value)
    {
        switch (unlock)
        {
            case StarMilestone.Unlock.Gems:
                PlayerManager.ModifyGems(value);
                OrvMetrics.tapsAndSinks.gemTapMilestones.Add(value);
                break;
            case StarMilestone.Unlock.Relic when PlayerManager.CurrentClassInst is { } current:
                current.AddRelicInst(new RelicInst { defId = value, level = 1, isNew = current.IsNewRelic(value) }, false);
                break;
            case StarMilestone.Unlock.Energy:
                PlayerManager.RaiseMaxEnergy(value);
                break;
            case StarMilestone.Unlock.Gold:
                PlayerManager.ModifyGold(value, true);
                break;
            case StarMilestone.Unlock.Potion:
                PlayerManager.AddHealthPotion(value);
                break;
        }
    }

    public static int RandomRelicId()
    {
        var relics = AI_DefManager.relicsData.relics.FindAll(relic => relic is { enabled: true, weight: > 0 });
        return relics[Utils.Array.Weights([.. relics.Select(relic => relic.weight)])].id;
    }
}
