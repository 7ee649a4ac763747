using System.Text.Json.Serialization;

namespace Emberway;

public sealed partial class AbilityInst
{
    [JsonIgnore] public Ability_Def? def;
    [JsonIgnore] public CharacterClassInst? characterInst;

    public AbilityInst Initialize(CharacterClassInst classInst)
    {
        def = DefManager.GetAbilityDef(abilityDefId);
        characterInst = classInst;
        CheckForNewEnchantmentUnlocks();
        return this;
    }

    /// <summary>Notes the enchantments that the class's level has opened. Those open from the start are no news.</summary>
    public bool CheckForNewEnchantmentUnlocks()
    {
        var any = false;
        foreach (var offered in def?.enchantments ?? [])
        {
            var enchantment = AI_DefManager.abilityEnchantmentData.GetDefOfId(offered.id);
            if (enchantment is { enabled: true, playerReqLevel: > 1 } && characterInst!.level >= enchantment.playerReqLevel)
                any |= TryAddNewEnchantmentUnlock(offered.id);
        }
        return any;
    }

    public bool TryAddNewEnchantmentUnlock(int enchantmentId)
    {
        if (seenUnlockedEnchantmentIds.Contains(enchantmentId) || newUnlockedEnchantmentIds.Contains(enchantmentId))
            return false;
        newUnlockedEnchantmentIds.Add(enchantmentId);
        return true;
    }
}
