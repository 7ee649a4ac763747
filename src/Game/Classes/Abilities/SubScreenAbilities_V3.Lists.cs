namespace Emberway;

/// <summary>The list at the bottom: all abilities in groups, or the enchantments of the selected ability.</summary>
public sealed partial class SubScreenAbilities_V3
{
    const float UntitledSpacing = 3.5f;

    readonly List<CmpAbilityGroup> cmpAbilityGroups = [];
    List<Ability_Def> abilityDefs = [];
    List<IGrouping<int, Ability_Def>> abilityGroups = [];

    UIScrollView Mask_UIScrollView = null!;
    Transform AbilityGrid_T = null!;
    UIGrid EnchantGrid_UIGrid = null!;
    Transform NoEnchantments_T = null!;
    OrvButton EnchantButton_OrvButton = null!;
    UILabel EnchantLabel_UILabel = null!;
    Transform EnchantNotif_T = null!;

    public readonly List<CmpEnchantment> cmpEnchantments = [];
    public Mode mode;
    public float sectionSpacingY;

    public IEnumerable<CmpAbility> Cells => cmpAbilityGroups.SelectMany(group => group.cmps);

    CmpAbility? CellOf(int? abilityId) => Cells.FirstOrDefault(cell => cell.def!.id == abilityId);

    void FillGroups()
    {
        if (abilityDefs.Count == 0)
        {
            abilityDefs = [.. DefManager.GetAllAbilityDefs().Where(def => def.enabled).OrderBy(def => def.sortOrder)];
            abilityGroups = [.. abilityDefs.GroupBy(def => def.group).OrderBy(group => group.Key)];
        }
        // The groups can only calculate their size while they are active.
        AbilityGrid_T.SetActive(true);
        var y = 0f;
        foreach (var abilities in abilityGroups)
        {
            var title = Ability_Def.GetGroupName(abilities.Key);
            var group = CmpAbilityGroup.Spawn(AbilityGrid_T);
            group.transform.LocalPosition = new Vector3(0, y, 0);
            cmpAbilityGroups.Add(group);
            group.SetContent(title, Ability_Def.GetGroupDesc(abilities.Key), abilities, OnClickAbility, cmpAbilityGroups.Count == 1);
            y -= MathF.Round(group.finalBounds.Height + sectionSpacingY * (title == "" ? UntitledSpacing : 1));
        }
    }

    void FillEnchantments(CmpAbility cell)
    {
        UIComponents.CleanupOrvCmpList(cmpEnchantments);
        // The lists are padded with zeros, so enchantment 0 is only valid as the first entry.
        var offered = cell.def!.enchantments.Where((entry, index) => entry.id > 0 || entry.id == 0 && index == 0)
            .Select(entry => AI_DefManager.abilityEnchantmentData.GetDefOfId(entry.id))
            .OfType<AbilityEnchantment>();
        foreach (var enchantment in offered.Where(def => def.enabled).OrderBy(def => def.playerReqLevel))
        {
            var card = CmpEnchantment.Spawn(EnchantGrid_UIGrid.Transform);
            card.transform.SiblingIndex = cmpEnchantments.Count;
            card.SetContent(enchantment, cell.inst, cell.def);
            cmpEnchantments.Add(card);
        }
        EnchantGrid_UIGrid.Reposition();
        if (mode == Mode.Enchantment)
            SetCurrentMode();
    }

    public void SwitchMode()
    {
        EnableEquipMode(false);
        mode = mode == Mode.Ability ? Mode.Enchantment : Mode.Ability;
        if (mode == Mode.Enchantment)
            MarkEnchantmentsSeen();
        SetCurrentMode();
        if (mode == Mode.Ability && curSelectedAbility is { } cell)
            BringIntoSight(cell);
    }

    void MarkEnchantmentsSeen()
    {
        if (curSelectedAbility is not { inst: { } ability } cell || !ability.HasNewUnlockedEnchantments())
            return;
        ability.SeenNewEnchantmentUnlocks();
        PlayerManager.SavePlayerData(toCloud: false);
        RefreshEnchantButtonNotif();
        cell.Refresh();
        RefreshEquipSlots();
    }

    void SetCurrentMode()
    {
        var enchanting = mode == Mode.Enchantment;
        AbilityGrid_T.SetActive(!enchanting);
        EnchantGrid_UIGrid.Object.SetActive(enchanting);
        NoEnchantments_T.SetActive(enchanting && cmpEnchantments.Count == 0);
        EnchantGrid_UIGrid.Reposition();
        Mask_UIScrollView.ResetPosition();
        EnchantLabel_UILabel.Text = Game.TEXT(enchanting ? "ui_common_back" : "ui_subscreen_abilities_enchant");
    }

    /// <summary>Scrolls only as far as necessary.</summary>
    void BringIntoSight(CmpAbility cell)
    {
        var list = Mask_UIScrollView;
        var below = list.Panel.ClipArea.Y - (list.Transform.InverseTransformPoint(cell.transform.Position).Y - UIBounds.Relative(cell.transform).Height);
        list.MoveBy(new Vector2(0, MathF.Round(MathF.Max(below, 0))));
        list.Restrict();
    }

    void RefreshEnchantButtonNotif() => EnchantNotif_T.SetActive(curSelectedAbility?.inst?.HasNewUnlockedEnchantments() == true);
}
