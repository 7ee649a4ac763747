namespace Emberway;

/// <summary>Creates pieces of gear and their perks.</summary>
public static partial class DefManager
{
    /// <summary>Creates a new piece of gear.</summary>
    /// <param name="gearLevel">Ignored: the piece always has the level that is needed to wear it.</param>
    public static GearInstance GenerateGearInstance(GearDef gearDef, Rarity instanceRarity, int gearLevel) =>
        new()
        {
            id = -1,
            gearDefId = gearDef.id,
            rarity = instanceRarity,
            level = gearDef.requiredLevel,
            randomRoll = Rng.Range(0, 101),
        };

    public static float GetGearPerkUnlockValue(int gearPerkId)
    {
        if (GetGearPerkDef(gearPerkId) is not { } perk || _gearValues.GetGearPerkUnlockValues(perk.unlockType) is not { } values)
            return GEAR_PERK_INVALID_XP;
        return perk.rarity switch
        {
            Rarity.Basic => values.BasicValue,
            Rarity.Magical => values.MagicValue,
            Rarity.Rare => values.RareValue,
            Rarity.Mythic => values.MythicValue,
            Rarity.Legendary => values.LegendaryValue,
            _ => GEAR_PERK_INVALID_XP,
        };
    }

    /// <summary>A perk for the piece: of its own rarity, or with one of the selectors also of a lower rarity; -1 when there is none.</summary>
    public static int GetRandomGearPerkDefIdForRandomType(int randomPerkType, Rarity gearInstanceRarity, GearDef gearDef, int[] chosenGearPerkDefIds)
    {
        var orLower = randomPerkType == GEAR_PERK_TYPE_RANDOM_SAME_RARITY_OR_LOWER;
        var fitting = gearPerkDefs
            .Values.Where(perk =>
                perk.canBeRandomlySelected
                && perk.applicableGearSubtypes.Contains(gearDef.subtype)
                && (orLower ? perk.rarity <= gearInstanceRarity : perk.rarity == gearInstanceRarity)
                && !chosenGearPerkDefIds.Contains(perk.id)
            )
            .ToList();
        return fitting.Count > 0 ? fitting.RandElement()!.id : GEAR_PERK_TYPE_NONE;
    }
}
