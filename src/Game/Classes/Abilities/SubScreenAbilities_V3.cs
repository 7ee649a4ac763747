namespace Emberway;

/// <summary>
/// The three equipped abilities, the details of the selected one, and a list of all abilities or of the selected one's enchantments. Abilities are
/// bought, upgraded and equipped here.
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
        Close_OrvButton.Subscribe(TryClose);
        EquipButton_OrvButton.Subscribe(EquipClicked);
        CancelButton_OrvButton.Subscribe(CancelEquipModeClicked);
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

    /// <summary>Selects the ability in the slot; for an empty slot the first ability of the list.</summary>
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

    /// <summary>Clears the "new" badges when the player leaves the list. Abilities with new enchantments keep theirs.</summary>
    void HaveSeenAll()
    {
        var news = Cells.Select(cell => cell.inst).Where(ability => ability is { isNew: true }).ToList();
        if (news.Count == 0)
            return;
        news.ForEach(ability => ability!.isNew = false);
        PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <summary>Cancels the selection of a slot before closing.</summary>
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

    /// <summary>Opens the screen with the ability of that slot selected.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenAbilities_V3, UIType.SubScreen)
    {
        public int slotIndex;
    }

    /// <summary>The type of entries in the list.</summary>
    public enum Mode
    {
        Ability = 0,
        Enchantment = 1,
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
