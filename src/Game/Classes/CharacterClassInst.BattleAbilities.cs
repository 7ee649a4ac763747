namespace Emberway;

/// <summary>The equipped abilities as they are used in a run.</summary>
public sealed partial class CharacterClassInst
{
    public void CreateBattleAbilities()
    {
        for (var slot = 0; slot < GetNumberOfEquipSlots(EquipSlotType.Ability); slot++)
            CreateBattleAbility(slot);
        Game.player.CheckElementalExclusivity();
    }

    public void CreateBattleAbility(int slotIndex)
    {
        var owned = GetAbilityInstance((int)GetInstanceIdForSlot(EquipSlotType.Ability, slotIndex));
        Game.player.SetBattleAbility(slotIndex, owned is null ? null : CreateBattleAbility(owned, -1));
    }

    /// <summary>
    /// Creates the ability for an owned instance, or for an id only; in that case it has no owner and the strength of the first level.
    /// </summary>
    public static BattleAbility? CreateBattleAbility(AbilityInst? inst, int overrideDefId)
    {
        inst ??= new AbilityInst
        {
            abilityDefId = overrideDefId,
            level = 1,
            def = DefManager.GetAbilityDef(overrideDefId),
        };
        var ability = BattleAbility.Create(inst.abilityDefId);
        ability?.SetAbilityInst(inst);
        return ability;
    }

    public static BattleAbility? CastAbilityDefId(int defId, bool freeCast)
    {
        if (CreateBattleAbility(null, defId) is not { } ability)
            return null;
        Game.player.AddCastedNonEquippedAbility(ability);
        ability.Use(freeCast);
        return ability;
    }
}
