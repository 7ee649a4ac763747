namespace Emberway;

/// <summary>A summary of the run, as it is sent. The fields must stay in this order.</summary>
public sealed class BattleSessionStats
{
    public const int None = -1;

    public int goldEarned;
    public int gemsEarned;
    public float distance;
    public float duration;
    public int level;
    public float xpEarned;
    public int areaId;
    public int nodeId;
    public int monstersSpawned;
    public int monstersKilled;
    public int reviveAdsWatched;
    public int revivePaidCount;
    public int emberPrintAdsWatched;
    public int emberPrintPaidCount;
    public int chestsFound;
    public int chestsLost;
    public int gearFound;
    public int gearLost;
    public int ability1DefId = None;
    public int ability1UseCount;
    public int ability2DefId = None;
    public int ability2UseCount;
    public int ability3DefId = None;
    public int ability3UseCount;
    public int ability4DefId = None;
    public int ability4UseCount;
    public int item1DefId = None;
    public int item1UseCount;
    public int item2DefId = None;
    public int item2UseCount;
    public int item3DefId = None;
    public int item3UseCount;
    public int item4DefId = None;
    public int item4UseCount;
    public int toolId = None;
    public int toolUseCount;
    public int superUseCount;
    public BattleSessionEndType endType = BattleSessionEndType.Unknown;

    /// <summary>Creates statistics that don't belong to a run.</summary>
    public BattleSessionStats() => areaId = nodeId = None;

    public BattleSessionStats(int areaId, int nodeId)
    {
        (this.areaId, this.nodeId) = (areaId, nodeId);
        RefreshValues();
    }

    /// <summary>Copies the current values of the run and of the hero's equipment. Values that are counted here stay unchanged.</summary>
    public void RefreshValues()
    {
        if (Game.currentStats is { } run)
        {
            (goldEarned, gemsEarned, xpEarned) = (run.goldEarned, run.gemsEarned, run.xpEarned);
            (distance, duration) = (MathF.Max(0, run.distance), run.time);
        }
        if (PlayerManager.CurrentClassInst is not { } current)
            return;
        level = current.level;
        (ability1DefId, ability2DefId, ability3DefId, ability4DefId) = Slots(current, EquipSlotType.Ability);
        (item1DefId, item2DefId, item3DefId, item4DefId) = Slots(current, EquipSlotType.Item);
        toolId = current.GetEquippedTool()?.equippedModDefId ?? None;
    }

    static (int, int, int, int) Slots(CharacterClassInst hero, EquipSlotType type)
    {
        return (Slot(0), Slot(1), Slot(2), Slot(3));

        int Slot(int index) => (int)hero.GetInstanceIdForSlot(type, index);
    }

    // Counts a use of the ability in that slot.

    public void CountAbility(int slot)
    {
        switch (slot)
        {
            case 0:
                ability1UseCount++;
                break;
            case 1:
                ability2UseCount++;
                break;
            case 2:
                ability3UseCount++;
                break;
            case 3:
                ability4UseCount++;
                break;
        }
    }

    public void CountItem(int slot)
    {
        switch (slot)
        {
            case 0:
                item1UseCount++;
                break;
            case 1:
                item2UseCount++;
                break;
            case 2:
                item3UseCount++;
                break;
            case 3:
                item4UseCount++;
                break;
        }
    }
}
