namespace Emberway;

/// <summary>
/// The hub's tab of the hero: how he looks and how strong he is, what he wears and what he can do. What could be better now is yellow,
/// what is new wears a badge; each button leads to where that is seen to.
/// </summary>
public sealed partial class InnerScreenPlayer_V3 : UIInnerScreen
{
    UITexture HeroIcon_UITexture = null!;
    OrvButton InfoButton_OrvButton = null!;
    OrvButton CharacterButton_OrvButton = null!;
    Transform CharacterNotif_T = null!;

    public static InnerScreenPlayer_V3? instance;

    protected override void OnMade()
    {
        HeroIcon_UITexture.Source = Game.displayCamera.Target;
        InfoButton_OrvButton.Subscribe(UI.ShowMoreInfoPopup);
        CharacterButton_OrvButton.Subscribe(() => UI.ShowSubScreen(UISubType.SubScreenPlayer_V3));
        WeaponButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Weapon));
        ArmourButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Armor));
        HelmetButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Helmet));
        AccessoryButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Accessory));
        Ability1Button_OrvButton.Subscribe(0, UI.ShowAbilityPopup);
        Ability2Button_OrvButton.Subscribe(1, UI.ShowAbilityPopup);
        Ability3Button_OrvButton.Subscribe(2, UI.ShowAbilityPopup);
        SkillButton_OrvButton.Subscribe(UI.ShowSkillsPopup);
        RelicButton_OrvButton.Subscribe(UI.ShowRelicsPopup);
    }

    public override void Init()
    {
        base.Init();
        instance = this;
        Game.ToggleDisplayPlayer(true);
        PlayerManager.SetDisplayDataFromClass(PlayerManager.CurrentCharacterClass);
        Game.displayPlayer.SetDisplayData(PlayerManager.displayData, "FrontIdle", 1, false);
        RefreshStats(Game.player);
        RefreshXPSection();
        SetLocalizedText();
        RefreshGearSlots();
        RefreshAbilitySlots();
        DailyRollover.Check();
        RefreshSkillButton();
        RefreshRelicButton();
        CharacterNotif_T.SetActive(SubScreenPlayer_V3.HasNews());
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        RefreshXPSection();
        SetLocalizedText();
    }

    /// <summary>Something has come that he hasn't looked at yet.</summary>
    public override bool CheckForNewNotifications() =>
        PlayerManager.NewWeapon || PlayerManager.NewArmor || PlayerManager.NewHelmet || PlayerManager.NewAccessory
        || PlayerManager.CurrentClassInst is { } hero && (hero.HasNewAbilities() || hero.HasNewEnchantmentUnlocks() || hero.HasNewSkills() || hero.HasNewRelics());

    /// <summary>Gold or points could make him stronger. A better helmet alone doesn't count.</summary>
    public bool CheckForUpgrades()
    {
        RefreshCanPurchaseBetterGearFlags();
        return canPurchaseBetterWeapon || canPurchaseBetterArmor || canPurchaseBetterAccessory
            || PlayerManager.CurrentClassInst is { } hero && (hero.skillPoints > 0 || hero.GetEquipSlotsOfType(EquipSlotType.Ability).Any(slot => IsUpgradable((int)slot.defId)));
    }

    /// <summary>Yellow invites; anything else is blue.</summary>
    static string ButtonSprite(bool inviting) => inviting ? "button_small_yellow" : "button_small_blue";

    static UILabelStrokeType Stroke(bool inviting) => inviting ? UILabelStrokeType.Red : UILabelStrokeType.RarityMagical;

    internal static void Forget()
    {
        instance = null;
        canPurchaseBetterWeapon = canPurchaseBetterArmor = canPurchaseBetterHelmet = canPurchaseBetterAccessory = false;
    }
}
