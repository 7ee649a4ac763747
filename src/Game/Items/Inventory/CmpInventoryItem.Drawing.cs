/*
 * Draws what cards of gear, abilities, classes, items and tools have in common, and supplies the
 * button, price and effect helpers that the type-specific code uses. Refresh is the entry:
 * ShowPanel resets the card, Flash plays a requested effect, the header is filled in, and
 * RefreshKind comes last because it replaces parts of the header and offers the buttons. Effects
 * are asked for by setting flashOnRefresh or quickFlashOnRefresh before a refresh. Wait hides
 * buttons during a request, and a later Refresh restores them.
 */
using Emberway.Utils;
using static Emberway.ThingLooks;

namespace Emberway;

/// <summary>The parts that all types of cards share.</summary>
public sealed partial class CmpInventoryItem
{
    const int TextDepth = 1000;
    const int NameWidth = 63;
    const int WideNameWidth = 108;

    static readonly Vector3 LevelOnIcon = new(-70, -7, 0);
    static readonly Vector3 LevelBesideIcon = new(-41, -11, 0);

    /// <summary>
    /// Handles of the started fades, kept so that a new full flash can stop those still running.
    /// </summary>
    readonly List<Routine> flashes = [];

    public void Refresh()
    {
        if (inventoryItem is not { } thing || sold)
            return;
        ShowPanel();
        Flash();
        Bg_UISprite.Sprite = thing.IsEquipped(Current) ? "frame_blue" : "frame_achievement";
        ItemFrame_UISprite.Sprite = thing.GetFrameName();
        ItemIcon_UISprite.Sprite = characterClassDef is { } def ? def.id.FaceName() : thing.GetIconSpriteName();
        ItemIcon_UISprite.MakePixelPerfect();
        // The current class's card has no button beside the name.
        ItemName_OrvLabel.label.Width = characterClassDef?.id == PlayerManager.CurrentCharacterClass ? WideNameWidth : NameWidth;
        ItemName_OrvLabel.label.Text = thing.GetItemName();
        ItemName_OrvLabel.Color = UILabelColorType.White;
        // Two lines begin a pixel higher to keep clear of the cost below them, and a piece's strength to keep clear of the accents in its name.
        var name = ItemName_OrvLabel.Transform;
        // LineCount depends on the width and text set above, so the height is decided after them.
        name.LocalPosition = name.LocalPosition with { Y = isGear || ItemName_OrvLabel.label.LineCount > 1 ? 17 : 16 };
        NewNotif_OrvUIAnim.Show(thing.DO_NOT_USE_IsNew(Current) ? UIAnimationType.NewNotification : UIAnimationType.NONE);
        var (level, own) = (thing.GetModifiedLevel(Current), thing.GetBaseLevel(Current));
        ItemLevel_OrvLabel.label.Text = level < 1 ? "" : LevelText(level);
        // A base level of -1 stays white whatever the modified level is.
        ItemLevel_OrvLabel.Color = own == level || own == -1 ? UILabelColorType.White : UILabelColorType.LightBlue;
        RefreshKind();
    }

    /// <summary>
    /// Clears what an earlier refresh left behind, so that RefreshKind only has to turn on what
    /// applies now.
    /// </summary>
    void ShowPanel()
    {
        // A tool's card has its modifications below, so it is larger.
        foreach (var ground in new[] { Bg_UISprite, BgFlashOL_UISprite })
        {
            ground.SetSize(ground.Width, Height - (ground == Bg_UISprite ? 2 : 4));
            // Moving the centre down by half the extra height keeps the top edge in place: a card
            // 20 taller than CardHeight gets y = -10.
            ground.Transform.LocalPosition = new Vector3(0, (CardHeight - Height) / 2, 0);
        }
        GearContainer_T.SetActive(isGear);
        AbilityContainer_T.SetActive(isAbility);
        ClassContainer_T.SetActive(isCharClass);
        ItemContainer_T.SetActive(isItem);
        ToolContainer_T.SetActive(isTool);
        foreach (var part in new[] { DisabledOverlay_T, EquipButton_OrvButton.Transform, UpgradeButton_OrvButton.Transform, UnlockButton_OrvButton.Transform })
            part.SetActive(false);
        Stack(isGear, false);
        // For gear and abilities a line below the name replaces the level.
        var onIcon = isGear || isAbility;
        ItemLevel_OrvLabel.Transform.LocalPosition = onIcon ? LevelOnIcon : LevelBesideIcon;
        // The icon's frame leaves little room for two digits.
        ItemLevel_OrvLabel.Font = onIcon ? UILabelFontType.OrvFont_10 : UILabelFontType.OrvTitle_12;
        UIComponents.HideSpinner(Spinner_OrvUIAnim);
        // RefreshTool numbers its tiles by this list's count, so the old tiles go first.
        UIComponents.CleanupOrvCmpList(_cmpToolMods);
        EquipButton_OrvButton.clickCallback = UpgradeButton_OrvButton.clickCallback = Bg_OrvButton.clickCallback = null;
    }

    /// <summary>Two buttons share the space of one. The upgrade button shows its verb and price, and gets the larger part.</summary>
    void Stack(bool equipAbove, bool upgradeBelow)
    {
        // When both are shown they meet at y = 5: equip covers 5 to 18 (11.5 ± 6.5) and upgrade
        // -18 to 5 (-6.5 ± 11.5). With equipAbove alone, equip covers 0 to 16 and leaves the space
        // below it free.
        Place(
            EquipButton_OrvButton,
            upgradeBelow ? 11.5f
                : equipAbove ? 8
                : 0,
            upgradeBelow ? 13 : 16
        );
        Place(UpgradeButton_OrvButton, upgradeBelow ? -6.5f : 0, upgradeBelow ? 23 : 28);
    }

    static void Place(OrvButton button, float y, int height)
    {
        button.Transform.LocalPosition = button.Transform.LocalPosition with { Y = y };
        button.sprite!.SetSize(button.sprite.Width, height);
    }

    /// <summary>
    /// The first field that isn't null decides; with none set only the shared parts are drawn.
    /// </summary>
    void RefreshKind()
    {
        if (gear is not null)
            RefreshGear(gear);
        else if (ability is not null)
            RefreshAbility(ability.def);
        else if (characterClassDef is not null)
            RefreshClass(characterClassDef);
        else if (itemInst is not null)
            RefreshItem(itemInst);
        else if (toolInst is not null)
            RefreshTool(toolInst);
    }

    /// <summary>
    /// A hidden button also loses its callback, so it can't start an action that isn't offered.
    /// </summary>
    void Offer(OrvButton button, bool offered, Action action)
    {
        button.Object.SetActive(offered);
        button.clickCallback = offered ? action : null;
    }

    void OfferUpgrade(bool offered, CurrencyType currency, int cost, Action action)
    {
        Offer(UpgradeButton_OrvButton, offered, action);
        ShowPrice(UpgradeCurrencyIcon_UISprite, UpgradeCost_OrvLabel, currency, cost);
    }

    static void ShowPrice(UISprite sign, OrvLabel label, CurrencyType currency, int cost)
    {
        sign.Sprite = currency.GetIconName();
        UI.SetPriceLabel(label, cost.ToCommaString(), PlayerManager.CanAfford(currency, cost));
        // Centring needs the final sprite and text, so it comes last.
        UIComponents.CenterCurrencyIconAndPriceLabel(sign, label.label);
    }

    /// <summary>Disables the buttons until the answer has arrived.</summary>
    void Wait()
    {
        // ShowPanel hides the spinner again on the next refresh, so a request still running then
        // needs another call to Wait.
        UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        HideGearButtons();
        HideItemButtons();
        UnlockButton_OrvButton.Object.SetActive(false);
    }

    void Flash()
    {
        BgFlashOL_UISprite.Alpha = FrameFlash_UISprite.Alpha = 0;
        if (flashOnRefresh)
        {
            // Fades still running would go on setting the alpha that was just put to 0.
            Game.StopCRs(flashes);
            FadeInAndOut(BgFlashOL_UISprite, 1, 0.6f);
            // Behind an open popup only the background flashes.
            if (!UI.IsShowingPopup())
            {
                UI.ShowFireworks(ItemIcon_UISprite, 6);
                FadeInAndOut(FrameFlash_UISprite, 1, 1, 0.1f);
                abilityInst?.ShowLevelText(ItemIcon_UISprite.Transform);
            }
        }
        else if (quickFlashOnRefresh)
        {
            FadeInAndOut(BgFlashOL_UISprite, 0.8f, 0.3f);
        }
        // A request counts for one refresh; when both are set the full flash wins.
        flashOnRefresh = quickFlashOnRefresh = false;
    }

    void FadeInAndOut(UISprite sprite, float most, float time, float delay = 0) =>
        flashes.Add(Game.StartCR(TweenRoutines.Fade(sprite, 0, most, time, Game.Def.curves.flashCurve, delay)));

    public void ShowStarBurst() => CmpUIAnim.ShowStarBurst(ItemIcon_UISprite.Transform.Position.Vec2(), ItemIcon_UISprite.Transform);

    void Slam(string text) => UI.ShowTextSlamFade(text, ItemIcon_UISprite.Transform.Position, UILabelColorType.White, null, TextDepth);

    void Explain(string rule) => UI.ShowText(rule, transform.Position, UILabelColorType.Red);

    void ShootLine(bool goRight) => UI.ShowFireworkLine(Bg_UISprite, 15, 0.05f, goRight);

    /// <summary>
    /// Shifts the pitch in proportion to the level.
    /// </summary>
    static void PlayLevelSound(int level) => Audio.PlaySound(SoundFXType.UiAbilityUpgrade, level * Audio.data.levelUpgradePitchMod);

    public static void PlayEquipSound(IInventoryItem? item)
    {
        if (item is not null)
            Audio.PlaySound(BaseEquipSlot.GetEquipSound(item.GetEquipSlotType(), item));
    }
}
