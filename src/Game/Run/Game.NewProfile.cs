/*
 * Builds the save data of a new player. CreateDefaultSaveData makes the class first, with its
 * empty slots and free skills, and then has StartingGear create the gear and enter it in those
 * same slots. Both end up in one PlayerData, so the class must exist before the gear is made.
 */
namespace Emberway;

public sealed partial class Game
{
    const int StartingInventoryRows = 60;

    /// <summary>A new player: an Adventurer with his first gear and skills, a full day's allowances, and energy for the first runs.</summary>
    public static PlatformSaveData CreateDefaultSaveData()
    {
        var adventurer = NewClass(CharacterClass.Adventurer);
        var energy = DefManager.mapModeFile.newPlayerEnergyAmount;
        var maxEnergy = DefManager.mapModeFile.maxPlayerEnergy;
        // Energy above the cap is kept apart: 30 with a cap of 20 is stored as 20 and 10 over,
        // while 15 is stored as 15 and 0.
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

    /// <summary>With the skills that cost nothing, and bare.</summary>
    public static CharacterClassInst NewClass(CharacterClass character)
    {
        var slots = new List<EquipSlot>();
        // Walks the enum's values from Weapon up to, but not including, Count, so a slot type
        // placed outside that range gets no slots.
        for (var type = EquipSlotType.Weapon; type < EquipSlotType.Count; type++)
            AddEquipSlots(slots, type);
        // A class without a skill tree starts with no skills.
        var tree = DefManager.GetSkillTree(character);
        return new CharacterClassInst
        {
            classDefId = character,
            level = 1,
            equipSlots = [.. slots],
            skills = [.. (tree?.nodes ?? []).Where(node => node.totalSkillPoints == 0).Select(node => new SkillInst { classDefId = (int)character, skillDefId = node.skillDefId, level = 1 })],
        };
    }

    public static void AddEquipSlots(List<EquipSlot> list, EquipSlotType type)
    {
        // Indices start at 0 within each type; a type with a maximum of 0 adds nothing.
        for (var index = 0; index < EquipSlot.GetMaxEquipSlotCountForType(type); index++)
            list.Add(new EquipSlot { slotType = type, slotIndex = index });
    }

    /// <summary>
    /// Returns the pieces and also changes the wearer, whose slots must already be there.
    /// </summary>
    static GearInstance[] StartingGear(CharacterClassInst wearer)
    {
        var owned = new List<GearInstance>();
        // The pieces come in the order of the definitions, not that of startingGear, and their ids
        // follow it.
        foreach (var def in DefManager.GetAllGearDefs().Where(def => PlayerManager.startingGear.Contains(def.id)))
        {
            var gear = DefManager.GenerateGearInstance(def, Rarity.Basic, 1);
            // Counted before the piece is added, so ids run 1, 2, 3 and so on.
            gear.id = owned.Count + 1;
            gear.createdAtUnixTime = ServerManager.CurrentUnixTime;
            owned.Add(gear);
            // Slots hold the definition's id, not the piece's own. Every slot of the type takes
            // it, so of two pieces of one type the later stays in the slots.
            foreach (var slot in wearer.equipSlots.Where(slot => slot.slotType == gear.GetEquipSlotType()))
                slot.defId = gear.gearDefId;
        }
        return [.. owned];
    }
}
