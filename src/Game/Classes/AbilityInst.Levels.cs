namespace Emberway;

public sealed partial class AbilityInst
{
    public bool MaxLevel => def is null || level >= def.maxUpgradeLevel;

    /// <summary>Gold for the next level.</summary>
    public int UpgradeCost => def is null ? int.MaxValue : AI_DefManager.abilityCostData.GetUpgradeCost(level, def.Tier);

    /// <summary>One of the ability's numbers, at its level or at what the place allows the hero.</summary>
    public float GetValue(int index, float attributeValue, int levelBonus)
    {
        if (def is null || index < 0 || index >= def.values.Length)
            return 0;
        var allowed = Game.player.OrNone()?.ClampedPowerLevelVal(level) ?? level;
        return def.values[index].baseVal + def.values[index].growthVal * (levelBonus + allowed - 1);
    }

    public bool HasNewUnlockedEnchantments() => newUnlockedEnchantmentIds.Count > 0;

    public void SeenNewEnchantmentUnlocks()
    {
        seenUnlockedEnchantmentIds.AddRange(newUnlockedEnchantmentIds.Except(seenUnlockedEnchantmentIds).ToArray());
        newUnlockedEnchantmentIds.Clear();
    }

    public EnchantmentInst? GetEnchantmentInst(int id) => enchantments.Find(enchantment => enchantment.id == id);

    /// <summary>False when the ability doesn't offer it or has it already.</summary>
    public bool AddEnchantment(int id)
    {
        if (def?.enchantments.Any(offered => offered.id == id) != true || GetEnchantmentInst(id) is not null)
            return false;
        enchantments.Add(new EnchantmentInst { id = id, level = 1 });
        return true;
    }

    public bool UpgradeEnchantment(int id, int level)
    {
        if (def is null || GetEnchantmentInst(id) is not { } owned || AI_DefManager.abilityEnchantmentData.GetDefOfId(id) is not { } enchantment || owned.level >= enchantment.maxLevel)
            return false;
        owned.level = Math.Min(owned.level + level, enchantment.maxLevel);
        return true;
    }

    public bool IsEquipped(CharacterClassInst classInst) => Array.Exists(classInst.GetEquipSlotsOfType(EquipSlotType.Ability), slot => slot.defId == abilityDefId);

    public void Equip(CharacterClassInst classInst, EquipSlotType type, int index) => classInst.Equip(type, index, abilityDefId);

    public void EquipOnCurrentClass(int index) => PlayerManager.CurrentClassInst?.Equip(EquipSlotType.Ability, index, abilityDefId);
}
