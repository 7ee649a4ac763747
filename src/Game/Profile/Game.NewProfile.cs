namespace Emberway;

public sealed partial class Game
{
    const int StartingInventoryRows = 60;

    static readonly int[] startingGear = [0, 288, 268];
    static readonly int[] startingSkills = [4, 7, 10];

    /// <summary>A new player: an Adventurer with his first gear and skills, a full day's allowances, and energy for the first runs.</summary>
    public static PlatformSaveData CreateDefaultSaveData()
    {
        var adventurer = StartingClass();
        var energy = DefManager.mapModeFile.newPlayerEnergyAmount;
        var maxEnergy = DefManager.mapModeFile.maxPlayerEnergy;
        return new PlatformSaveData
        {
            playerData = new PlayerData
            {
                registerUnixTimestamp = ServerManager.CurrentUnixTime,
                energyUnixStamp = ServerManager.CurrentUnixTime,
                energy = Math.Min(energy, maxEnergy),
                overCapEnergy = Math.Max(0, energy - maxEnergy),
                dailyWheelsLeft = DefManager.mapModeFile.dailyWheelSpins,
                dailyRelicsLeft = DefManager.mapModeFile.dailyFreeRelics,
                adWatchesLeft = DefManager.iapShopData.rewardedAdCount,
                dailyAdRevivesLeft = DefManager.iapShopData.dailyAdRevives,
                dailyFreeBoostsLeft = DefManager.iapShopData.dailyFreeBoosts,
                gearInventoryRows = StartingInventoryRows,
                numHealthPotions = DefManager.globalPlayerDataFile.startingHealthPotions,
                playerMetrics = OrvMetrics.Made<OrvMetrics.Player>(),
                characterData = [adventurer],
                gear = StartingGear(adventurer),
            },
        };
    }

    static CharacterClassInst StartingClass()
    {
        var slots = new List<EquipSlot>();
        for (var type = EquipSlotType.Weapon; type < EquipSlotType.Count; type++)
            AddEquipSlots(slots, type);
        var tree = DefManager.GetSkillTree(CharacterClass.Adventurer);
        return new CharacterClassInst
        {
            classDefId = CharacterClass.Adventurer,
            level = 1,
            equipSlots = [.. slots],
            skills = [.. (tree?.nodes ?? []).Where(node => startingSkills.Contains(node.skillDefId)).Select(node => new SkillInst { classDefId = (int)CharacterClass.Adventurer, skillDefId = node.skillDefId, level = 1 })],
        };
    }

    public static void AddEquipSlots(List<EquipSlot> list, EquipSlotType type)
    {
        for (var index = 0; index < EquipSlot.GetMaxEquipSlotCountForType(type); index++)
            list.Add(new EquipSlot { slotType = type, slotIndex = index });
    }

    static GearInstance[] StartingGear(CharacterClassInst wearer)
    {
        var owned = new List<GearInstance>();
        foreach (var def in DefManager.GetAllGearDefs().Where(def => startingGear.Contains(def.id)))
        {
            var gear = DefManager.GenerateGearInstance(def, Rarity.Basic, 1);
            gear.id = owned.Count + 1;
            gear.createdAtUnixTime = ServerManager.CurrentUnixTime;
            owned.Add(gear);
            foreach (var slot in wearer.equipSlots.Where(slot => slot.slotType == gear.GetEquipSlotType()))
                slot.defId = gear.gearDefId;
        }
        return [.. owned];
    }
}
