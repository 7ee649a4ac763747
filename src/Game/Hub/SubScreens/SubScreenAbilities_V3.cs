namespace Emberway;

/// <summary>
/// The three abilities that the class takes along, the one that is chosen, and a list of all there are, or of that one's enchantments.
/// Abilities are bought, raised and put into slots here.
/// </summary>
public sealed partial class SubScreenAbilities_V3 : UIWindow
{
    OrvButton Close_OrvButton = null!;
    Content? curContent;

    public static SubScreenAbilities_V3? instance;

    public CmpAbility? curSelectedAbility;

    static CharacterClassInst Hero => PlayerManager.CurrentClassInst!;

    protected override void OnMade()
    {
        instance = this;
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(TryClose, SoundFXType.UiClickNegative);
        EquipButton_OrvButton.Subscribe(EquipClicked);
        CancelButton_OrvButton.Subscribe(CancelEquipModeClicked, SoundFXType.UiClickNegative);
        EnchantButton_OrvButton.Subscribe(SwitchMode, SoundFXType.UiTabSwitch);
        BuyButton_OrvButton.Subscribe(TryBuyingSelected);
        UpgradeButton_OrvButton.Subscribe(TryUpgradingSelected);
        PowerBonusButton_OrvButton.Subscribe(() => UI.ShowPowerupPopup(GenericMilestone.Type.Ability));
    }

    public override void SetContent(UIRequest request) => curContent = request as Content;

    public override void Init()
    {
        base.Init();
        MakeEquipSlots();
        EnableEquipMode(false);
        RefreshEquipSlots();
        FillGroups();
        mode = Mode.Ability;
        SetCurrentMode();
        SelectFirst(curContent?.slotIndex ?? 0);
        SetPowerLevel(false);
        PowerFlash_UISprite.Object.SetActive(false);
    }

    /// <summary>What lies in the slot, or for an empty one the first ability of all.</summary>
    void SelectFirst(int slotIndex)
    {
        var held = (int)Hero.GetInstanceIdForSlot(EquipSlotType.Ability, slotIndex);
        var cell = CellOf(held < 0 ? abilityDefs.FirstOrDefault()?.id : held)
            ?? cmpAbilityGroups.FirstOrDefault()?.cmps.ElementAtOrDefault(slotIndex)
            ?? Cells.FirstOrDefault();
        if (cell is null)
            return;
        OnClickAbility(cell, false);
        BringIntoSight(cell);
    }

    public void OnClickAbility(CmpAbility cell, bool playClickSound)
    {
        if (playClickSound)
            Audio.PlaySound(cell.isUnlockedFromNode ? SoundFXType.UIUnitLocked : SoundFXType.UiSkillSelect);
        if (cell.inst is { isNew: true } seen)
        {
            seen.isNew = false;
            PlayerManager.SavePlayerData(toCloud: false);
        }
        cell.Refresh();
        curSelectedAbility = cell;
        foreach (var other in Cells)
            other.SetSelected(other == cell);
        RefreshEquipSlots();
        EnableEquipMode(false);
        RefreshEnchantButtonNotif();
        ShowDetails(cell);
        FillEnchantments(cell);
    }

    /// <summary>Leaving the list counts as having seen it. What can be enchanted keeps its badge.</summary>
    void HaveSeenAll()
    {
        var news = Cells.Select(cell => cell.inst).Where(ability => ability is { isNew: true }).ToList();
        if (news.Count == 0)
            return;
        news.ForEach(ability => ability!.isNew = false);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <summary>Leaves the choice of a slot first.</summary>
    public void TryClose()
    {
        EnableEquipMode(false);
        Close();
    }

    protected override void Back() => TryClose();

    public override void Cleanup()
    {
        base.Cleanup();
        HaveSeenAll();
        UIComponents.CleanupOrvCmpList(cmpAbilityGroups);
        UIComponents.CleanupOrvCmpList(cmpEnchantments);
        curSelectedAbility = null;
    }

    /// <summary>The slot whose ability is chosen at first.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenAbilities_V3, UIType.SubScreen)
    {
        public int slotIndex;
    }

    /// <summary>What the list shows.</summary>
    public enum Mode
    {
        Ability = 0,
        Enchantment = 1,
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
