using Emberway.Utils;

namespace Emberway;

/// <summary>The details of a piece of gear: its attributes and special attack, with buttons to sell, upgrade, scrap or buy it.</summary>
public sealed class PopupGearDetails : UIWindow
{
    const int TextDepth = 1000;

    // Measured from the frame's upper edge: the fixed part, then a row for the special attack, then the buttons.
    const int STARTING_Y = -92;
    const int VERTICAL_PADDING = 2;
    const int ButtonsHeight = 34;
    const int ScrapHeight = 20;
    const int BottomEdge = 9;

    // The attributes of an accessory: two lines fit, and the field grows with each further line.
    const int GiftsTop = -59;
    const int GiftsHeight = 31;
    const int GiftsEdge = 4;
    const int GiftLine = 14;

    Transform Content_T = null!;
    UISprite BG_UISprite = null!;
    UISprite GearFrame_UISprite = null!;
    UISprite GearIcon_UISprite = null!;
    OrvLabel GearName_OrvLabel = null!;
    UILabel GearDesc_UILabel = null!;
    UILabel AttackLabel_UILabel = null!;
    UILabel AttackAmount_UILabel = null!;
    UISprite AttackTypeIcon_UISprite = null!;
    UILabel DPSLabel_UILabel = null!;
    UILabel DPSAmount_UILabel = null!;
    UILabel UpgradeAmount_UILabel = null!;
    UISprite UpgradeBar_Fill_UISprite = null!;
    UIGrid SpecialGrid_UIGrid = null!;
    Transform Buttons_T = null!;
    UILabel DebugInfo_UILabel = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpGearSpecial> _gearSpecialComponents = [];
    readonly OrvSprite iconFlash = new();
    UIDetailsRefs detailRefs = null!;
    Transform Strength_T = null!;

    // An accessory has neither attack nor defence, so its attributes are listed in their place.
    Transform Gifts_T = null!;
    UISprite Gifts_UISprite = null!;
    UILabel GiftsLabel_UILabel = null!;

    UIGearDetailsRequest? _request;
    Action? onBuyCallback;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
        BindButtons();
        iconFlash.Init(GearIcon_UISprite);
        detailRefs = new UIDetailsRefs
        {
            nameLabel = GearName_OrvLabel.label,
            nameOrvLabel = GearName_OrvLabel,
            icon = GearIcon_UISprite,
            frame = GearFrame_UISprite,
            descLineOne = GearDesc_UILabel,
            atkLabel = AttackLabel_UILabel,
            atkAmount = AttackAmount_UILabel,
            attackTypeIcon = AttackTypeIcon_UISprite,
            dpsLabel = DPSLabel_UILabel,
            dpsAmount = DPSAmount_UILabel,
            upgradeVal = UpgradeAmount_UILabel,
            upgradeFill = UpgradeBar_Fill_UISprite,
        };
    }

    public override void SetContent(UIRequest request)
    {
        onBuyCallback = null;
        _request = request as UIGearDetailsRequest;
    }

    public override void Init()
    {
        base.Init();
        iconFlash.Clear();
        Refresh(true);
    }

    public void Refresh(bool relayout)
    {
        if (_request?.gear is not { } gear || (_request.classInst ?? PlayerManager.CurrentClassInst) is not { } wearer)
            return;
        gear.SetUIInfoDetails(detailRefs, wearer);
        Strength_T.SetActive(!gear.IsAccessory);
        Gifts_T.SetActive(gear.IsAccessory);
        GiftsLabel_UILabel.Text = gear.Gifts;
        UIComponents.CleanupOrvCmpList(_gearSpecialComponents);
        if (gear.GearDef.CanDisplaySpecialAttack())
        {
            var row = CmpGearSpecial.Spawn(SpecialGrid_UIGrid.Transform, "cmpSpecialAttack");
            row.SetAttackSpecial(gear);
            _gearSpecialComponents.Add(row);
        }
        SpecialGrid_UIGrid.Reposition();
        DebugInfo_UILabel.Object.SetActive(ScreenDebug.IsDeveloper);
        DebugInfo_UILabel.Text = $"Instance: {gear.id}\nDefId: {gear.gearDefId}";
        UpdateButtonsSection(gear);
        if (!relayout)
            return;
        PlaceButtons();
        ReadjustPopupForContent();
    }

    /// <summary>Fits the height of the window to its content.</summary>
    void ReadjustPopupForContent()
    {
        var moreGifts = MakeRoomForGifts();
        var y = STARTING_Y - moreGifts;
        if (_gearSpecialComponents.Count > 0)
        {
            SpecialGrid_UIGrid.Transform.LocalPosition = new Vector3(0, y - VERTICAL_PADDING - CmpGearSpecial.HEIGHT / 2, 0);
            y -= _gearSpecialComponents.Count * CmpGearSpecial.HEIGHT + VERTICAL_PADDING;
        }
        if (HasButtons)
        {
            Buttons_T.LocalPosition = new Vector3(0, y - ButtonsHeight / 2, 0);
            y -= ButtonsHeight;
            if (Scrap_OrvButton.Object.ActiveSelf)
                y -= ScrapHeight;
        }
        SetHeight(BG_UISprite, BottomEdge - y, Content_T);
    }

    /// <returns>The height that was added to the field.</returns>
    int MakeRoomForGifts()
    {
        var more = Gifts_T.Object.ActiveSelf ? System.Math.Max(0, GiftsLabel_UILabel.Text.Count(letter => letter == '\n') - 1) * GiftLine : 0;
        Gifts_UISprite.SetSize(Gifts_UISprite.Width, GiftsHeight + more);
        GiftsLabel_UILabel.SetSize(GiftsLabel_UILabel.Width, GiftsHeight + more - GiftsEdge);
        Gifts_T.LocalPosition = new Vector3(0, GiftsTop - (GiftsHeight + more) / 2, 0);
        return more;
    }

    protected override IEnumerator TransOutCR()
    {
        yield return base.TransOutCR();
        onBuyCallback?.Invoke();
        onBuyCallback = null;
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(_gearSpecialComponents);
    }

    OrvButton Sell_OrvButton = null!;
    UILabel SellAmount_UILabel = null!;
    OrvButton Upgrade_OrvButton = null!;
    OrvLabel UpgradeCost_OrvLabel = null!;
    OrvButton Scrap_OrvButton = null!;
    OrvButton Buy_OrvButton = null!;
    UISprite BuyCurrencyIcon_UISprite = null!;
    OrvLabel BuyCost_OrvLabel = null!;

    bool HasButtons => _request is { } asked && (asked.showSell || asked.showBuy || Upgrade_OrvButton.Object.ActiveSelf);

    void BindButtons()
    {
        Sell_OrvButton.Subscribe(SellClicked);
        Upgrade_OrvButton.Subscribe(UpgradeClicked, SoundFXType.UiClickPositive);
        Scrap_OrvButton.Subscribe(ScrapClicked);
        Buy_OrvButton.Subscribe(BuyClicked, SoundFXType.UiClickPositive);
    }

    void UpdateButtonsSection(GearInstance gear)
    {
        var upgrades = _request!.showUpgrade && gear.CanUpgrade();
        Sell_OrvButton.Object.SetActive(_request.showSell);
        Upgrade_OrvButton.Object.SetActive(upgrades);
        Buy_OrvButton.Object.SetActive(_request.showBuy);
        Scrap_OrvButton.Object.SetActive(_request.showSell && PlayerManager.GetGearById(gear.gearDefId) == gear && !PlayerManager.IsLastWeapon(gear));
        SellAmount_UILabel.Text = "+" + gear.GetGoldSellCost().ToCommaString();
        var cost = gear.GetUpgradeGoldCost();
        UI.SetPriceLabel(UpgradeCost_OrvLabel, cost.ToCommaString(), PlayerManager.CanAfford(CurrencyType.Gold, cost));
        var (currency, price) = gear.CostsGemsForMerchant() ? (CurrencyType.Gem, gear.GetMerchantGemBuyCost()) : (CurrencyType.Gold, gear.GetMerchantBuyCost());
        UI.SetPriceLabel(BuyCost_OrvLabel, price.ToCommaString(), PlayerManager.CanAfford(currency, price));
        BuyCurrencyIcon_UISprite.Sprite = currency.GetIconName();
    }

    /// <summary>A single button is centred. After the last upgrade "Sell" stays where it is, and doesn't move under the finger.</summary>
    void PlaceButtons()
    {
        Place(Sell_OrvButton, Upgrade_OrvButton.Object.ActiveSelf ? -34 : 0);
        Place(Upgrade_OrvButton, _request!.showSell ? 34 : 0);
    }

    static void Place(OrvButton button, int x) => button.Transform.LocalPosition = button.Transform.LocalPosition with { X = x };

    /// <summary>Only one popup can be open, so this one closes before the confirmation. The inventory card then shows the result.</summary>
    void SellClicked()
    {
        if (!CanClick() || _request?.gear is not { activeServerRequest: false } gear)
            return;
        Close();
        if (CmpInventoryItem.Of(gear) is { } card)
            card.SellGear();
        else
            CmpInventoryItem.ShowSellGearPopup(gear, null, () => CmpInventoryItem.Changed(true));
    }

    /// <summary>Only one popup can be open, so this one closes before the scrap window opens.</summary>
    void ScrapClicked()
    {
        if (!CanClick() || _request?.gear is not { activeServerRequest: false } gear)
            return;
        Close();
        UI.ShowRecycleGearPopup(gear, () => CmpInventoryItem.Changed(true));
    }

    void BuyClicked()
    {
        if (!CanClick())
            return;
        onBuyCallback = _request?.buyCallback;
        Close();
    }

    void UpgradeClicked()
    {
        if (!CanClick() || _request?.gear is not { activeServerRequest: false } gear || !gear.CanUpgrade())
            return;
        var cost = gear.GetUpgradeGoldCost();
        if (PlayerManager.Gold >= cost)
        {
            UpgradeGearLevel(gear, () => Celebrate(gear));
            return;
        }
        var asked = _request;
        Close();
        UI.ShowNotEnoughGoldPopup("GearDetailsUpgradeGearLevel", cost, () => UpgradeGearLevel(gear, () =>
                {
                    CmpInventoryItem.Changed(false);
                    UI.PopupRequests.Enqueue(asked);
                }), () => UI.ShowNotEnoughGems(false));
    }

    void Celebrate(GearInstance gear)
    {
        CmpInventoryItem.Changed(false);
        var (attack, dps) = (AttackAmount_UILabel.Text, DPSAmount_UILabel.Text);
        Refresh(false);
        CountUp(AttackAmount_UILabel, attack);
        CountUp(DPSAmount_UILabel, dps);
        TweenRoutines.Pop(GearIcon_UISprite.Transform, 0.2f, 0.2f);
        CmpUIAnim.ShowStarBurst(GearIcon_UISprite.Transform.Position.Vec2());
        UI.ShowFireworks(GearFrame_UISprite, 6);
        UI.ShowTextSlamFade(
            Game.TEXT("ui_common_level").Replace("{LEVEL}", $"{gear.level}"),
            GearIcon_UISprite.Transform.Position,
            UILabelColorType.White,
            null,
            TextDepth
        );
        iconFlash.Highlight(gear.rarity.GetRarityColor(), 0.8f, 0.4f);
        detailRefs.UpgradedJuice();
        Audio.PlaySound(SoundFXType.UiAbilityUpgrade, gear.level * Audio.data.levelUpgradePitchMod);
    }

    // Selling, deleting and upgrading gear; other screens call these too.

    /// <summary>Loot that isn't in the inventory yet can be sold too. The player's last weapon can't.</summary>
    /// <param name="completeCallback">Called in any case.</param>
    public static void SellGear(GearInstance gear, Action? completeCallback)
    {
        var isOwned = PlayerManager.GetGearById(gear.gearDefId) == gear;
        if (!isOwned || !PlayerManager.IsLastWeapon(gear))
        {
            PlayerManager.ModifyGold(gear.GetGoldSellCost(), true);
            MetricManager.SubmitGearSell(gear);
            PlayerManager.RemoveUnclaimed(gear);
            if (isOwned)
                PlayerManager.GiveUpGear(gear, "FrontIdle");
            PlayerManager.SavePlayerData(toCloud: false);
            Audio.PlaySound(SoundFXType.UiSpendGold);
        }
        completeCallback?.Invoke();
    }

    /// <summary>Deletes the piece after a confirmation, without payment.</summary>
    /// <param name="cancelledCallback">Also called when the piece can't be deleted.</param>
    public static void ShowDeleteGearPopup(GearInstance gear, Action? deletedCallback, Action? cancelledCallback) =>
        UI.ShowConfirmation(
            new ConfirmRequest
            {
                title = Game.TEXT("ui_gear_details_delete_gear_title"),
                body = Game.TEXT(
                    PlayerManager.IsGearCurrentlyEquipped(gear) ? "ui_gear_details_gear_currently_equipped_body" : "ui_gear_details_delete_gear_body"
                ),
                noCallBack = cancelledCallback,
                confirmCallBack = () =>
                    ServerManager.SendRequest(
                        new DeleteGearRequest
                        {
                            function = "PlayerService.DeleteGear",
                            gearId = gear.id,
                            gearDefId = gear.gearDefId,
                        },
                        json =>
                            (
                                ServerManager.GetResponseOfType(json, out DeleteGearResponse reply) && reply.success ? deletedCallback : cancelledCallback
                            )?.Invoke(),
                        _ => cancelledCallback?.Invoke()
                    ),
            }
        );

    // Callbacks for the confirmation about this window's own piece.

    public void GearDeletedCallback() => Close();

    public void GearDeleteCancelledCallback() => UI.PopupRequests.Enqueue(new UIGearDetailsRequest { gear = _request?.gear, classInst = _request?.classInst });

    /// <summary>Buys one upgrade level, if the piece can still be upgraded.</summary>
    /// <param name="completeCallback">Called in any case.</param>
    public static void UpgradeGearLevel(GearInstance gear, Action? completeCallback)
    {
        PlayerManager.UpgradeGear(gear);
        completeCallback?.Invoke();
    }
}
