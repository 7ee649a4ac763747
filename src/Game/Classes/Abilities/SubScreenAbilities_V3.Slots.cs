namespace Emberway;

/// <summary>The three ability slots. After a click on "Equip" the player selects one of them for the ability.</summary>
public sealed partial class SubScreenAbilities_V3
{
    UIGrid CurrentGrid_UIGrid = null!;
    UILabel CurrentAbilitiesLabel_UILabel = null!;
    OrvLabel EquipLabel_OrvLabel = null!;
    OrvButton CancelButton_OrvButton = null!;

    public readonly List<CmpAbility> cmpEquipSlots = [];
    public OrvButton EquipButton_OrvButton = null!;

    public bool InEquipMode { get; private set; }

    void MakeEquipSlots()
    {
        while (cmpEquipSlots.Count < EquipSlot.MAX_ABILITY_SLOTS)
        {
            var slot = CmpAbility.Spawn(CurrentGrid_UIGrid.Transform);
            slot.index = cmpEquipSlots.Count;
            cmpEquipSlots.Add(slot);
        }
        CurrentGrid_UIGrid.Reposition();
    }

    void RefreshEquipSlots()
    {
        foreach (var slot in cmpEquipSlots)
            slot.SetContent(DefManager.GetAbilityDef((int)Hero.GetInstanceIdForSlot(EquipSlotType.Ability, slot.index)), OnClickAbilityEquipSlot);
    }

    void EquipClicked() => EnableEquipMode(true);

    void CancelEquipModeClicked() => EnableEquipMode(false);

    public void EnableEquipMode(bool enable)
    {
        InEquipMode = enable;
        CancelButton_OrvButton.Object.SetActive(enable);
        EquipButton_OrvButton.Object.SetActive(!enable && curSelectedAbility is { owned: true });
        foreach (var slot in cmpEquipSlots)
            slot.EnableEquipMode(enable);
        CurrentAbilitiesLabel_UILabel.Text = Game.TEXT(enable ? "ui_subscreen_abilities_choose_slot" : "ui_subscreen_abilities_current_abilities");
    }

    void OnClickAbilityEquipSlot(CmpAbility slot, bool playClickSound)
    {
        if (InEquipMode)
            Equip(slot);
        else if (CellOf(slot.def?.id) is { } cell)
            OnClickAbility(cell, playClickSound);
    }

    void Equip(CmpAbility slot)
    {
        if (curSelectedAbility is not { canEquip: true, inst: { } ability } cell)
            return;
        ability.Equip(Hero, EquipSlotType.Ability, slot.index);
        CmpUIAnim.ShowStarBurst(slot.transform.Position.Vec2(), slot.transform);
        Audio.PlaySound(SoundFXType.UiEquipAbility);
        OnClickAbility(cell, true);
    }
}
