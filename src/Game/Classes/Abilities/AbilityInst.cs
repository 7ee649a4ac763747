/*
 * Keeps a class's progress in one ability: its level, its owned enchantments and which enchantment
 * unlocks the player has seen. The definition and the owning class aren't serialized, so
 * Initialize has to attach them after loading. Without a definition the ability counts as maxed,
 * its values are 0 and enchantments can't be added or upgraded. An unlock first enters the new
 * list and moves to the seen list through SeenNewEnchantmentUnlocks.
 */
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>An ability that a class has unlocked.</summary>
public sealed class AbilityInst
{
    public CharacterClass classDefId;
    public int abilityDefId;
    public int level;
    public int xp;
    public bool isNew;
    public List<EnchantmentInst> enchantments = [];
    public List<int> seenUnlockedEnchantmentIds = [];
    public List<int> newUnlockedEnchantmentIds = [];

    public bool MaxLevel => def is null || level >= def.maxUpgradeLevel;

    /// <summary>The gold price of the next level.</summary>
    public int UpgradeCost => def is null ? int.MaxValue : AI_DefManager.abilityCostData.GetUpgradeCost(level, def.Tier);

    /// <summary>One of the ability's values, at its own level or at the level that the current place allows.</summary>
    public float GetValue(int index, float attributeValue, int levelBonus)
    {
        if (def is null || index < 0 || index >= def.values.Length)
            return 0;
        // The clamp applies to the ability's own level, and levelBonus is added afterwards, so
        // bonuses aren't clamped here. With baseVal 10, growthVal 2, an allowed level of 5 and a
        // bonus of 3 the result is 10 + 2 * 7 = 24. Without a player the stored level is used.
        var allowed = Game.player.OrNone()?.ClampedPowerLevelVal(level) ?? level;
        return def.values[index].baseVal + def.values[index].growthVal * (levelBonus + allowed - 1);
    }

    public bool HasNewUnlockedEnchantments() => newUnlockedEnchantmentIds.Count > 0;

    public void SeenNewEnchantmentUnlocks()
    {
        // Except drops ids that were already seen, and ToArray completes the comparison before the
        // seen list grows. The new list must be cleared after this, not before.
        seenUnlockedEnchantmentIds.AddRange(newUnlockedEnchantmentIds.Except(seenUnlockedEnchantmentIds).ToArray());
        newUnlockedEnchantmentIds.Clear();
    }

    public EnchantmentInst? GetEnchantmentInst(int id) => enchantments.Find(enchantment => enchantment.id == id);

    /// <summary>Returns false when the ability doesn't offer the enchantment or already has it.</summary>
    public bool AddEnchantment(int id)
    {
        // Comparing with true also covers a null definition, which is refused like an enchantment
        // that isn't offered.
        if (def?.enchantments.Any(offered => offered.id == id) != true || GetEnchantmentInst(id) is not null)
            return false;
        enchantments.Add(new EnchantmentInst { id = id, level = 1 });
        return true;
    }

    public bool UpgradeEnchantment(int id, int level)
    {
        if (
            def is null
            || GetEnchantmentInst(id) is not { } owned
            || AI_DefManager.abilityEnchantmentData.GetDefOfId(id) is not { } enchantment
            || owned.level >= enchantment.maxLevel
        )
            return false;
        // Steps past the maximum are cut off: level 4 plus 3 with a maxLevel of 5 gives 5, and the
        // method still returns true. No gold is taken here.
        owned.level = Math.Min(owned.level + level, enchantment.maxLevel);
        return true;
    }

    /// <summary>
    /// Searches all ability slots that the class returns, whereas AbilityInventoryItem looks
    /// through the open ones.
    /// </summary>
    public bool IsEquipped(CharacterClassInst classInst) =>
        Array.Exists(classInst.GetEquipSlotsOfType(EquipSlotType.Ability), slot => slot.defId == abilityDefId);

    public void Equip(CharacterClassInst classInst, EquipSlotType type, int index) => classInst.Equip(type, index, abilityDefId);

    public void EquipOnCurrentClass(int index) => PlayerManager.CurrentClassInst?.Equip(EquipSlotType.Ability, index, abilityDefId);

    const int LevelTextDepth = 1000;

    /// <summary>Shows the ability's level as a text that slams onto the screen there.</summary>
    public void ShowLevelText(Transform transform) =>
        UI.ShowTextSlamFade(
            MaxLevel ? Game.TEXT("ui_common_maxed") : Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{level}"),
            transform.Position,
            UILabelColorType.White,
            null,
            LevelTextDepth
        );

    /// <summary>
    /// Null until Initialize runs, and also when the lookup finds no definition.
    /// </summary>
    [JsonIgnore]
    public Ability_Def? def;

    [JsonIgnore]
    public CharacterClassInst? characterInst;

    /// <summary>
    /// Both references must be set before the check, which reads the offered enchantments from def
    /// and the level from characterInst. Returning this allows chaining.
    /// </summary>
    public AbilityInst Initialize(CharacterClassInst classInst)
    {
        def = DefManager.GetAbilityDef(abilityDefId);
        characterInst = classInst;
        CheckForNewEnchantmentUnlocks();
        return this;
    }

    /// <summary>Marks the enchantments that the class's level has unlocked. Those that are available from the start aren't announced.</summary>
    public bool CheckForNewEnchantmentUnlocks()
    {
        var any = false;
        foreach (var offered in def?.enchantments ?? [])
        {
            var enchantment = AI_DefManager.abilityEnchantmentData.GetDefOfId(offered.id);
            // An unknown or disabled enchantment is skipped. The |= operator calls the method for
            // each match, even when any is already true, so several unlocks can be recorded in one
            // pass.
            if (enchantment is { enabled: true, playerReqLevel: > 1 } && characterInst!.level >= enchantment.playerReqLevel)
                any |= TryAddNewEnchantmentUnlock(offered.id);
        }
        return any;
    }

    /// <summary>
    /// Looking in both lists keeps an id from being announced twice, however often the check runs.
    /// </summary>
    public bool TryAddNewEnchantmentUnlock(int enchantmentId)
    {
        if (seenUnlockedEnchantmentIds.Contains(enchantmentId) || newUnlockedEnchantmentIds.Contains(enchantmentId))
            return false;
        newUnlockedEnchantmentIds.Add(enchantmentId);
        return true;
    }
}
