/*
 * Shows the hero's picture, level, stats and equipment buttons, and works out which purchases and
 * upgrades the player can afford. Init redraws the page from PlayerManager and Game.player, and
 * the public Refresh methods redraw one part after a change. The gear slots and CheckForUpgrades
 * share the static canPurchaseBetter flags, and both recompute them before reading.
 * BestWeaponToBuy doesn't use the flags: it takes the affordable weapons with more attack, works
 * out the damage per second with each, and returns the highest one that is clearly above the
 * present value.
 */
namespace Emberway;

/// <summary>
/// The hub's tab about the hero: appearance, attributes, gear and abilities. Buttons are yellow when an upgrade is affordable or something waits behind
/// them, and have a red mark for what the player hasn't looked at yet; each opens the screen for its subject.
/// </summary>
public sealed class InnerScreenPlayer_V3 : UIInnerScreen
{
    /// <summary>
    /// Factor on the hero's present damage per second that a weapon must exceed in BestWeaponToBuy.
    /// At 200 the limit is 210, so 205 is dropped and 211 is kept.
    /// </summary>
    const float ClearlyBetter = 1.05f;

    UITexture HeroIcon_UITexture = null!;
    OrvButton InfoButton_OrvButton = null!;
    OrvButton CharacterButton_OrvButton = null!;
    UISprite CharacterButton_UISprite = null!;
    OrvButton HandbookTab_OrvButton = null!;
    UISprite HandbookTab_UISprite = null!;
    OrvButton MailTab_OrvButton = null!;

    /// <summary>
    /// Null until the first Init and after ResetStatics, so code that reaches the page through it
    /// has to check.
    /// </summary>
    public static InnerScreenPlayer_V3? instance;

    protected override void OnMade()
    {
        // The picture is what the display camera renders, not a fixed image. That's why Init turns
        // the display player on and gives it the hero's looks.
        HeroIcon_UITexture.Source = Game.displayCamera.Target;
        InfoButton_OrvButton.Subscribe(UI.ShowMoreInfoPopup);
        CharacterButton_OrvButton.Subscribe(() => UI.ShowSubScreen(UISubType.SubScreenPlayer_V3));
        HandbookTab_OrvButton.Subscribe(() => UI.ShowSubScreen(UISubType.SubScreenHandbook));
        MailTab_OrvButton.Subscribe(() => UI.ShowSubScreen(UISubType.SubScreenMailbox));
        WeaponButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Weapon));
        ArmourButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Armor));
        HelmetButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Helmet));
        AccessoryButton_OrvButton.Subscribe(() => UI.ShowGearShop(SubScreenGear_V3.Tab.Accessory));
        // The numbers 0 to 2 are the ability slots, counted as in RefreshAbilitySlots. Button and
        // slot have to keep the same number, or a tap would open the popup for another slot than
        // the one drawn.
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
        // Has to come before the next line, which hands the display data prepared here to the
        // display player.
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
        // These two buttons turn yellow for news, not for affordable upgrades. They and the mail
        // button are set here and not in a Refresh method, so on an open page they keep their look
        // until the next Init.
        CharacterButton_UISprite.Sprite = ButtonSprite(SubScreenPlayer_V3.HasNews());
        HandbookTab_UISprite.Sprite = ButtonSprite(InnerScreenBook.HasNews());
        MailTab_OrvButton.Object.SetActive(Mailbox.HasWaiting);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        // The class name and the level text are translated too, so the level section is rebuilt
        // along with the fixed captions.
        RefreshXPSection();
        SetLocalizedText();
    }

    /// <summary>True when there is something that the player hasn't looked at yet.</summary>
    public override bool CheckForNewNotifications() =>
        PlayerManager.NewWeapon
        || PlayerManager.NewArmor
        || PlayerManager.NewHelmet
        || PlayerManager.NewAccessory
        || PlayerManager.CurrentClassInst is { } hero
            && (hero.HasNewAbilities() || hero.HasNewEnchantmentUnlocks() || hero.HasNewSkills() || hero.HasNewRelics());

    /// <summary>True when the player can spend gold or points to make the hero stronger. A better helmet alone doesn't count.</summary>
    public bool CheckForUpgrades()
    {
        // Gold, level or owned gear may have changed since the flags were last computed, so they
        // are renewed before being read.
        RefreshCanPurchaseBetterGearFlags();
        // The parts after the flags need a hero; without one the result is false, as the flags are
        // false then too. For abilities, one equipped ability with an affordable upgrade is
        // enough.
        return canPurchaseBetterWeapon
            || canPurchaseBetterArmor
            || canPurchaseBetterAccessory
            || PlayerManager.CurrentClassInst is { } hero
                && (hero.CanUpgradeAnySkill() || hero.GetEquipSlotsOfType(EquipSlotType.Ability).Any(slot => IsUpgradable((int)slot.defId)));
    }

    /// <summary>The button is yellow when there is something to do behind it.</summary>
    public static string ButtonSprite(bool inviting) => inviting ? "button_small_yellow" : "button_small_wood";

    /// <summary>
    /// Differs from ButtonSprite in the plain state, where it gives the background of a slot
    /// instead of a wooden button.
    /// </summary>
    static string SlotSprite(bool inviting) => inviting ? "button_small_yellow" : "hub_slot";

    /// <summary>
    /// Takes the same condition as the button's sprite, so that the text outline changes together
    /// with the background: red on yellow, brown otherwise.
    /// </summary>
    static UILabelStrokeType Stroke(bool inviting) => inviting ? UILabelStrokeType.Red : UILabelStrokeType.Brown;

    /// <summary>
    /// Statics outlive the page, so they are put back to their starting values here. A new static
    /// field that holds state needs its own reset in this method.
    /// </summary>
    [StaticReset]
    internal static void ResetStatics()
    {
        instance = null;
        canPurchaseBetterWeapon = canPurchaseBetterArmor = canPurchaseBetterHelmet = canPurchaseBetterAccessory = false;
    }

    // The buttons for the three abilities, the skills and the relics.

    OrvButton Ability1Button_OrvButton = null!;
    OrvButton Ability2Button_OrvButton = null!;
    OrvButton Ability3Button_OrvButton = null!;
    UISprite Ability1Button_UISprite = null!;
    UISprite Ability2Button_UISprite = null!;
    UISprite Ability3Button_UISprite = null!;
    UISprite Ability1Icon_UISprite = null!;
    UISprite Ability2Icon_UISprite = null!;
    UISprite Ability3Icon_UISprite = null!;
    Transform Ability1Notif_T = null!;
    Transform Ability2Notif_T = null!;
    Transform Ability3Notif_T = null!;
    OrvButton SkillButton_OrvButton = null!;
    UISprite SkillButton_UISprite = null!;
    OrvLabel SkillLabel_OrvLabel = null!;
    UIOrvAnimator SkillIcon_UIOrvAnimator = null!;
    Transform SkillNotif_T = null!;
    OrvButton RelicButton_OrvButton = null!;
    UISprite RelicButton_UISprite = null!;
    OrvLabel RelicLabel_OrvLabel = null!;
    UIOrvAnimator RelicIcon_UIOrvAnimator = null!;
    Transform RelicNotif_T = null!;

    public void RefreshAbilitySlots()
    {
        RefreshAbilitySlot(InSlot(0), Ability1Button_UISprite, Ability1Icon_UISprite, Ability1Notif_T);
        RefreshAbilitySlot(InSlot(1), Ability2Button_UISprite, Ability2Icon_UISprite, Ability2Notif_T);
        RefreshAbilitySlot(InSlot(2), Ability3Button_UISprite, Ability3Icon_UISprite, Ability3Notif_T);
    }

    /// <summary>
    /// Gives -1 when there is no hero. IsUpgradable then finds no ability and returns false, so the
    /// slot keeps its plain background.
    /// </summary>
    static int InSlot(int index) => (int)(PlayerManager.CurrentClassInst?.GetInstanceIdForSlot(EquipSlotType.Ability, index) ?? -1);

    public void RefreshAbilitySlot(int abilityId, UISprite buttonSprite, UISprite iconSprite, Transform notif)
    {
        // The background tells whether this one ability can be upgraded, while the mark set below
        // is the same for the three slots. An id without a definition gets the empty icon.
        buttonSprite.Sprite = SlotSprite(IsUpgradable(abilityId));
        iconSprite.Sprite = DefManager.GetAbilityDef(abilityId)?.IconSpriteName ?? "Abilities/ability_icon_empty";
        // All three lead to the same list, so they are marked together.
        notif.SetActive(PlayerManager.CurrentClassInst is { } hero && (hero.HasNewAbilities() || hero.HasNewEnchantmentUnlocks()));
    }

    /// <summary>
    /// False for an ability that isn't owned or is at its highest level, and also without a hero.
    /// The price may use up all the gold: at a cost of 500, having 500 is enough and 499 is not.
    /// </summary>
    static bool IsUpgradable(int abilityId) =>
        PlayerManager.CurrentClassInst?.GetAbilityInstance(abilityId) is { MaxLevel: false } owned && PlayerManager.Gold >= owned.UpgradeCost;

    public void RefreshSkillButton()
    {
        var hero = PlayerManager.CurrentClassInst;
        // Comparing with true turns the null of a missing hero into false.
        var canUpgrade = hero?.CanUpgradeAnySkill() == true;
        Animate(SkillIcon_UIOrvAnimator, canUpgrade);
        SkillLabel_OrvLabel.Stroke = Stroke(canUpgrade);
        SkillButton_UISprite.Sprite = ButtonSprite(canUpgrade);
        // The mark is independent of the yellow background: a skill can be new without being
        // affordable, and affordable without being new.
        SkillNotif_T.SetActive(hero?.HasNewSkills() == true);
    }

    public void RefreshRelicButton()
    {
        // Unlike the skill button, a single condition drives animation, outline, background and
        // mark here. Yellow therefore means unseen relics, not something to buy.
        var fresh = PlayerManager.CurrentClassInst?.HasNewRelics() == true;
        Animate(RelicIcon_UIOrvAnimator, fresh);
        RelicLabel_OrvLabel.Stroke = Stroke(fresh);
        RelicButton_UISprite.Sprite = SlotSprite(fresh);
        RelicNotif_T.SetActive(fresh);
    }

    /// <summary>
    /// Stopping is as needed as playing, because an earlier refresh may have started the icon.
    /// </summary>
    static void Animate(UIOrvAnimator icon, bool on)
    {
        if (on)
            icon.Play();
        else
            icon.Stop();
    }

    // The buttons for the four equipped pieces, which also show whether a better one is affordable.

    OrvButton WeaponButton_OrvButton = null!;
    OrvButton ArmourButton_OrvButton = null!;
    OrvButton HelmetButton_OrvButton = null!;
    OrvButton AccessoryButton_OrvButton = null!;
    UISprite WeaponButton_UISprite = null!;
    UISprite ArmourButton_UISprite = null!;
    UISprite HelmetButton_UISprite = null!;
    UISprite AccessoryButton_UISprite = null!;
    UISprite WeaponIcon_UISprite = null!;
    UISprite ArmourIcon_UISprite = null!;
    UISprite HelmetIcon_UISprite = null!;
    UISprite AccessoryIcon_UISprite = null!;
    Transform WeaponNotif_T = null!;
    Transform ArmourNotif_T = null!;
    Transform HelmetNotif_T = null!;
    Transform AccessoryNotif_T = null!;

    /// <summary>
    /// The four flags tell whether the shop has an affordable, unowned piece ranked above the worn
    /// one. They don't follow gold or level by themselves; whoever reads them calls
    /// RefreshCanPurchaseBetterGearFlags first.
    /// </summary>
    public static bool canPurchaseBetterWeapon;
    public static bool canPurchaseBetterArmor;
    public static bool canPurchaseBetterHelmet;
    public static bool canPurchaseBetterAccessory;

    public void RefreshGearSlots()
    {
        // Comes first, because the backgrounds and the icons of empty helmet and accessory slots
        // below depend on the flags.
        RefreshCanPurchaseBetterGearFlags();
        WeaponButton_UISprite.Sprite = SlotSprite(canPurchaseBetterWeapon);
        ArmourButton_UISprite.Sprite = SlotSprite(canPurchaseBetterArmor);
        HelmetButton_UISprite.Sprite = SlotSprite(canPurchaseBetterHelmet);
        AccessoryButton_UISprite.Sprite = SlotSprite(canPurchaseBetterAccessory);
        WeaponNotif_T.SetActive(PlayerManager.NewWeapon);
        ArmourNotif_T.SetActive(PlayerManager.NewArmor);
        HelmetNotif_T.SetActive(PlayerManager.NewHelmet);
        AccessoryNotif_T.SetActive(PlayerManager.NewAccessory);
        WeaponIcon_UISprite.Sprite = Worn(EquipSlotType.Weapon)?.IconSpriteName ?? "";
        ArmourIcon_UISprite.Sprite = Worn(EquipSlotType.Armor)?.IconSpriteName ?? "";
        // The hair is a gear definition of its own in the helmet slot and counts as no helmet
        // here. Such a slot shows the ready icon when a better helmet is affordable, and the empty
        // icon otherwise.
        HelmetIcon_UISprite.Sprite =
            Worn(EquipSlotType.Helmet) is { id: not GearDef.HAIR_ID } helmet ? helmet.IconSpriteName
            : canPurchaseBetterHelmet ? "Gear/gear_icon_head_ready"
            : "Gear/gear_icon_head_empty";
        // A worn accessory keeps its own icon even when a better one is affordable; then the
        // background alone tells.
        AccessoryIcon_UISprite.Sprite = Worn(EquipSlotType.Accessory)?.IconSpriteName
            ?? (canPurchaseBetterAccessory ? "Gear/gear_icon_accessory_ready" : "Gear/gear_icon_accessory_empty");
    }

    /// <summary>
    /// Looks at position 0 of the slot type. The result is null without a hero, so callers need a
    /// fallback.
    /// </summary>
    static GearDef? Worn(EquipSlotType slot) =>
        PlayerManager.CurrentClassInst is { } hero ? DefManager.GetGearDef((int)hero.GetInstanceIdForSlot(slot, 0)) : null;

    /// <summary>
    /// Static and without access to the widgets, so the flags can be renewed while the page isn't
    /// open.
    /// </summary>
    public static void RefreshCanPurchaseBetterGearFlags()
    {
        RefreshCanPurchaseFlag(EquipSlotType.Weapon, GearType.Weapon, ref canPurchaseBetterWeapon);
        RefreshCanPurchaseFlag(EquipSlotType.Armor, GearType.Armor, ref canPurchaseBetterArmor);
        RefreshCanPurchaseFlag(EquipSlotType.Helmet, GearType.Helmet, ref canPurchaseBetterHelmet);
        RefreshCanPurchaseFlag(EquipSlotType.Accessory, GearType.Accessory, ref canPurchaseBetterAccessory);
    }

    /// <summary>Gear that the player owns doesn't count, equipped or not.</summary>
    public static void RefreshCanPurchaseFlag(EquipSlotType equipSlotType, GearType gearType, ref bool canPurchaseBetter)
    {
        // Cleared first, so that a missing hero leaves false and not the result of an earlier
        // call.
        canPurchaseBetter = false;
        if (PlayerManager.CurrentClassInst is not { } hero)
            return;
        // The sort order serves as the rank. With 3 worn, a piece of rank 4 counts and another of
        // rank 3 doesn't; with nothing worn the bar is -1, so rank 0 is enough. Hair isn't left
        // out here as it is for the helmet icon: its own rank is the bar.
        var worn = Worn(equipSlotType)?.sortOrder ?? -1;
        canPurchaseBetter = DefManager.GetGearDefsOfType(gearType).Exists(def => CanBuy(def, hero) && def.sortOrder > worn);
    }

    /// <summary>
    /// A piece can be bought when the player doesn't own it yet and reaches the required level and
    /// the price. Both limits are inclusive: level 10 is enough for a piece that requires 10.
    /// </summary>
    static bool CanBuy(GearDef def, CharacterClassInst hero) =>
        PlayerManager.GetGearById(def.id) is null && hero.level >= def.requiredLevel && PlayerManager.Gold >= def.goldCost;

    /// <summary>
    /// The affordable weapon with the highest damage per second. It must beat the equipped weapon in attack, and clearly in damage per second, since
    /// the purchase raises the gear power, which helps a fast weapon more. Null if there is none.
    /// </summary>
    public static GearDef? BestWeaponToBuy() =>
        PlayerManager.CurrentClassInst is not { } hero || hero.GetWeapon() is not { } worn
            ? null
            : DefManager
                .GetGearDefsOfType(GearType.Weapon)
                .Where(def => CanBuy(def, hero) && HasMoreAttack(def, worn))
                .Select(def => (Def: def, Damage: Game.player.GetDPSWith(DefManager.GenerateGearInstance(def, Rarity.Basic, def.requiredLevel))))
                .Where(weapon => weapon.Damage > ClearlyBetter * GetDPS(Game.player))
                .OrderByDescending(weapon => weapon.Damage)
                .FirstOrDefault()
                .Def;

    /// <summary>Compares attack, and attack and magic attack together, so that nobody loses more magic attack than the weapon adds in attack.</summary>
    static bool HasMoreAttack(GearDef def, GearInstance worn) =>
        def.atk > worn.GearDef.atk * worn.Forged && def.atk + def.matk > (worn.GearDef.atk + worn.GearDef.matk) * worn.Forged;

    // The hero's class, level and attributes.

    UILabel ClassName_UILabel = null!;
    UILabel LevelLabel_UILabel = null!;
    UILabel XPProgressLabel_UILabel = null!;
    UISprite XPBarFill_UISprite = null!;
    /// <summary>
    /// This label and the five numbered ones caption the values below in the same order: health,
    /// damage per second, attack, defence, magic attack, magic defence. SetLocalizedText and
    /// RefreshStats must keep to it.
    /// </summary>
    UILabel StatLabel_UILabel = null!;
    UILabel StatLabel1_UILabel = null!;
    UILabel StatLabel2_UILabel = null!;
    UILabel StatLabel3_UILabel = null!;
    UILabel StatLabel4_UILabel = null!;
    UILabel StatLabel5_UILabel = null!;
    UILabel HpStatValue_UILabel = null!;
    UILabel DPSStatValue_UILabel = null!;
    UILabel AtkStatValue_UILabel = null!;
    UILabel DefStatValue_UILabel = null!;
    UILabel MatkStatValue_UILabel = null!;
    UILabel MdefStatValue_UILabel = null!;
    UILabel InfoLabel_UILabel = null!;
    UILabel CharacterLabel_UILabel = null!;
    UILabel EditHeroLabel_UILabel = null!;
    UILabel EditAbilitiesLabel_UILabel = null!;

    public void RefreshStats(Player player)
    {
        HpStatValue_UILabel.Text = Shown(Attrib.Health, player.GetAttributeValue(Attrib.Health));
        // Goes through GetDPS instead of Shown, so the number is rounded to a whole one: 1234.6
        // becomes 1235. An exact half goes to the even neighbour, so 2.5 becomes 2.
        DPSStatValue_UILabel.Text = GetDPS(player).ToCommaString();
        AtkStatValue_UILabel.Text = Shown(Attrib.Damage, player.GetAttributeValue(Attrib.Damage));
        DefStatValue_UILabel.Text = Shown(Attrib.Defense, player.GetAttributeValue(Attrib.Defense));
        MatkStatValue_UILabel.Text = Shown(Attrib.MagicDamage, player.GetAttributeValue(Attrib.MagicDamage));
        MdefStatValue_UILabel.Text = Shown(Attrib.MagicDefense, player.GetAttributeValue(Attrib.MagicDefense));
    }

    /// <summary>
    /// Formats a total and not a bonus, hence no plus sign.
    /// </summary>
    static string Shown(Attrib attribute, float value) => AttribAdditions.GetAttribValueString(attribute, value, null, wrap: false, plus: false);

    /// <summary>The same value as in the inventory.</summary>
    public static int GetDPS(Player player) => (int)MathF.Round(player.GetAttributeValue(Attrib.DPS));

    public void RefreshXPSection()
    {
        // Without a hero the labels keep their previous text.
        if (PlayerManager.CurrentClassInst is not { } hero)
            return;
        var highest = hero.level == DefManager.MaxLevel;
        ClassName_UILabel.Text = PlayerManager.PlayerClassNameString;
        // The translated text has to contain the {LEVEL} placeholder, which is replaced by the
        // level and the highest level, such as 12/50.
        LevelLabel_UILabel.Text = Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{hero.level}/{DefManager.MaxLevel}");
        // The cast cuts off fractions, so 1250.7 of 3000 is shown as 1250 of 3000, with the
        // culture's group separators. At the highest level there is nothing left to reach: the
        // text is empty and the bar full.
        XPProgressLabel_UILabel.Text = highest ? "" : $"{(int)hero.currentXp:n0}/{DefManager.GetLevelDef(hero.level)?.xp ?? 0:n0}";
        XPBarFill_UISprite.Sprite = "playerprogress_bar_fill";
        XPBarFill_UISprite.FillAmount = highest ? 1 : hero.XpProgress;
    }

    /// <summary>
    /// Holds the captions that depend on nothing but the language. Init and LocalizationChanged
    /// both call it, so a caption added here is right on opening and after a change of language.
    /// </summary>
    public void SetLocalizedText()
    {
        InfoLabel_UILabel.Text = Game.TEXT("ui_common_stats");
        CharacterLabel_UILabel.Text = Game.TEXT("ui_common_character");
        SkillLabel_OrvLabel.label.Text = Game.TEXT("ui_common_skills");
        RelicLabel_OrvLabel.label.Text = Game.TEXT("ui_common_relics");
        EditHeroLabel_UILabel.Text = Game.TEXT("ui_common_edit_hero");
        EditAbilitiesLabel_UILabel.Text = Game.TEXT("ui_common_edit_abilities");
        StatLabel_UILabel.Text = Game.TEXT("ui_hero_health");
        StatLabel1_UILabel.Text = Game.TEXT("ui_common_dps");
        StatLabel2_UILabel.Text = Attrib.Damage.LocalizedNameEX();
        StatLabel3_UILabel.Text = Attrib.Defense.LocalizedNameEX();
        StatLabel4_UILabel.Text = Game.TEXT("ui_hero_magic_attack");
        StatLabel5_UILabel.Text = Game.TEXT("ui_hero_magic_defence");
    }
}
