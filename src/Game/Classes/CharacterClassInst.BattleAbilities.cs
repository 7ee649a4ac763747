namespace Emberway;

/// <summary>The equipped abilities, as the hero takes them into a run.</summary>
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

    /// <summary>For an owned ability, or for one that is only cast by its id.</summary>
    public static BattleAbility? CreateBattleAbility(AbilityInst? inst, int overrideDefId)
    {
        var ability = BattleAbility.Create(inst?.abilityDefId ?? overrideDefId);
        if (ability is not null)
            ability._ability = inst;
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
