/*
 * Draws one shop offer on a pooled card and binds its tap to a purchase, a details popup or
 * another action. Spawn yields a blank card, and SetContent then fills it: the shared parts first,
 * then price, amount and the parts that depend on the offer's type. Some steps write to the same
 * widgets, so their order decides what is shown. Refresh repeats SetContent for the offer kept in
 * shopItem, and Destroy drops that offer before the card returns to the pool.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A card in the shop. It can show any type of offer; a tap buys it or opens its details.</summary>
public sealed partial class CmpIAPShopItem : OrvCmp
{
    /// <summary>
    /// Names both the template used by Spawn and the pool used by Destroy, so the two must agree.
    /// </summary>
    public const string CMP_NAME = "CmpIAPShopItem";

    /// <summary>
    /// Added to width and height alike, which leaves a gap of 2 between cards when
    /// CmpIAPShopSection lays them out.
    /// </summary>
    const int PADDING = 2;
    const float FlashAlpha = 0.8f;
    const float FlashTime = 0.3f;

    public OrvButton BgBacking_OrvButton = null!;
    UILabel NameLabel_UILabel = null!;
    UILabel LevelLabel_UILabel = null!;
    public UISprite Icon_UISprite = null!;
    UISprite IconBacking_UISprite = null!;
    Transform CostSection_T = null!;
    UISprite CurrencyIcon_UISprite = null!;
    OrvLabel CostLabel_OrvLabel = null!;
    Transform FreeLabel_T = null!;
    UILabel CurrencyQuantity_UILabel = null!;
    UISprite CurrencyQuantityIcon_UISprite = null!;
    UILabel Quantity_UILabel = null!;
    UILabel QuantityLeftLabel_UILabel = null!;
    Transform DurationContainer_T = null!;
    UILabel Duration_UILabel = null!;
    Transform SoldOutContainer_T = null!;
    Transform SoldOut_T = null!;
    Transform TimeRemaining_T = null!;
    UILabel TimeRemaining_UILabel = null!;
    Transform SaleContainer_T = null!;
    UILabel SaleBannerLabel_UILabel = null!;
    UISprite SaleBannerSprite_UISprite = null!;
    Transform GemBanner_T = null!;
    UILabel GemBannerLabel_UILabel = null!;
    Transform LegendaryBgHighlight_T = null!;
    Transform FreeBgHighlight_T = null!;
    UISprite FreeBgHighlight_UISprite = null!;
    Transform NewNotification_T = null!;
    UISprite Flash_UISprite = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;
    UIWidget CmpIAPShopItem_UIWidget = null!;

    /// <summary>
    /// Null between Spawn and SetContent and again after Destroy; Refresh and Tick do nothing in
    /// that state.
    /// </summary>
    public IIAPShopItem? shopItem;

    public int Width => CmpIAPShopItem_UIWidget.Width + PADDING;

    public int Height => CmpIAPShopItem_UIWidget.Height + PADDING;

    public int SaleBannerHeight => SaleBannerSprite_UISprite.Height;

    public static CmpIAPShopItem Spawn(Transform parent)
    {
        var card = UIComponents.ObjFromTemplate<CmpIAPShopItem>(CMP_NAME, parent)!;
        // Cards are reused, so the offer, tap action, flash and spinner of an earlier use must not
        // carry over.
        card.shopItem = null;
        card.BgBacking_OrvButton.clickCallback = null;
        card.Flash_UISprite.Alpha = 0;
        UIComponents.HideSpinner(card.Spinner_OrvUIAnim);
        return card;
    }

    const int NameWidth = 42;

    /// <summary>Some names fit on two lines only when they use the whole card.</summary>
    void ShowName(string name)
    {
        // Back to 42 first, since an earlier name may have widened this label to 44. The line
        // count is only meaningful once the new text is set at the normal width.
        NameLabel_UILabel.SetSize(NameWidth, NameLabel_UILabel.Height);
        NameLabel_UILabel.Text = name;
        if (NameLabel_UILabel.LineCount > 2)
            NameLabel_UILabel.SetSize(NameWidth + 2, NameLabel_UILabel.Height);
    }

    public void SetContent(IIAPShopItem offer)
    {
        shopItem = offer;
        offer.IAPShopInitialize();
        SaleContainer_T.SetActive(offer.IsOnSale());
        SaleBannerLabel_UILabel.Text = offer.GetSaleDef()?.SaleString ?? "";
        Duration_UILabel.Text = offer.GetIAPItemDuration();
        DurationContainer_T.SetActive(Duration_UILabel.Text != "");
        ShowName(offer.GetIAPShopName());
        LevelLabel_UILabel.Text = offer.GetIAPShopLevel();
        QuantityLeftLabel_UILabel.Text = offer.GetIAPShopQuantityLeft();
        Quantity_UILabel.Text = offer.GetIAPShopStackAmount();
        Icon_UISprite.Show(offer.GetIAPShopUIAtlas(), offer.GetIAPShopSpriteName());
        Icon_UISprite.MakePixelPerfect();
        IconBacking_UISprite.Object.SetActive(offer.ShowIAPShopItemFrame());
        var rarity = offer.GetIAPShopRarity();
        IconBacking_UISprite.Sprite = rarity == Rarity.None ? Game.PLAIN_FRAME : rarity.GetRarityFrameName();
        var soldOut = offer.IsIAPShopItemSoldOut();
        SoldOutContainer_T.SetActive(soldOut);
        SoldOut_T.SetActive(soldOut);
        // Hidden for every offer here; only Tick turns it on, and only for adverts.
        TimeRemaining_T.SetActive(false);
        LegendaryBgHighlight_T.SetActive(rarity == Rarity.Legendary && !soldOut);
        GemBanner_T.SetActive(false);
        ShowPrice(offer, soldOut);
        ShowAmount(offer);
        // Has to come last: for social media offers it overrides the highlight set by ShowPrice,
        // and for adverts its call to Tick replaces the sold-out mark set above.
        SetKind(offer, soldOut);
    }

    public void Refresh()
    {
        if (shopItem is { } offer)
            SetContent(offer);
    }

    /// <summary>
    /// A sold-out offer shows neither cost nor free label. Otherwise a free chest slot gets the
    /// label, the highlight and the notification, even if it has a currency, while an offer with
    /// CurrencyType.None gets just the label.
    /// </summary>
    void ShowPrice(IIAPShopItem offer, bool soldOut)
    {
        var cost = offer.GetIAPShopCost();
        var isFree = offer is IAPShopChestInst { IsFreeSlot: true };
        CostSection_T.SetActive(!soldOut && !isFree && offer.GetIAPShopCurrencyType() != CurrencyType.None);
        FreeLabel_T.SetActive(!soldOut && (isFree || offer.GetIAPShopCurrencyType() == CurrencyType.None));
        FreeBgHighlight_T.SetActive(!soldOut && isFree);
        NewNotification_T.SetActive(!soldOut && isFree);
        // Clears the blue or cyan tint that SetKind may have left from a social media offer.
        FreeBgHighlight_UISprite.Color = Colors.WHITE;
        CurrencyIcon_UISprite.Sprite = offer.GetIAPShopCurrencyIcon();
        CurrencyIcon_UISprite.MakePixelPerfect();
        UI.SetPriceLabel(CostLabel_OrvLabel, offer.GetIAPShopCostString(), PlayerManager.CanAfford(offer.GetIAPShopCurrencyType(), cost));
        UIComponents.CenterCurrencyIconAndPriceLabel(CurrencyIcon_UISprite, CostLabel_OrvLabel.label);
    }

    void ShowAmount(IIAPShopItem offer)
    {
        CurrencyQuantity_UILabel.Text = offer.GetIAPShopCurrencyQuantity();
        // An empty name means no icon, as for types not listed or an event currency without a
        // running event. The icon is then hidden and the label returns to X = 0, undoing the shift
        // from an earlier centering.
        CurrencyQuantityIcon_UISprite.Sprite = offer switch
        {
            IAPShopGoldItemDef => CurrencyType.Gold.GetIconName(),
            IAPShopEnergyItemDef => CurrencyType.Energy.GetIconName(),
            IAPShopEventCurrencyDef => SpecialEvent.Instance?.currency.GetIconName() ?? "",
            IAPShopAdWatchDef advert => advert.rewardDef.SmallIconName,
            IAPShopFacebookDef or IAPShopTwitterDef => offer.GetIAPShopCurrencyIcon(),
            _ => "",
        };
        CurrencyQuantityIcon_UISprite.Object.SetActive(CurrencyQuantityIcon_UISprite.Sprite != "");
        CurrencyQuantityIcon_UISprite.MakePixelPerfect();
        if (CurrencyQuantityIcon_UISprite.Object.ActiveSelf)
            UIComponents.CenterCurrencyIconAndPriceLabel(CurrencyQuantityIcon_UISprite, CurrencyQuantity_UILabel);
        else
            CurrencyQuantity_UILabel.Transform.LocalPosition = CurrencyQuantity_UILabel.Transform.LocalPosition with { X = 0 };
    }

    /// <summary>Sets the parts that only some offers have, and the action for a tap.</summary>
    void SetKind(IIAPShopItem offer, bool soldOut)
    {
        // The first matching case wins, so the free chest slot must stand before the general chest
        // case: it is bought at once, whereas other chests open their details. Gear is bought from
        // within its popup, through the callback. Types not listed get no action.
        Action? tap = offer switch
        {
            IAPShopGearInst gear => () =>
                UI.ShowGearDetailsPopup(gear, PlayerManager.CurrentClassInst, showSell: false, showReroll: false, showUpgrade: false, showBuyButton: true, () =>
                    PurchaseGear(gear)
                ),
            IAPShopChestInst { IsFreeSlot: true } free => () => PurchaseChest(free),
            IAPShopChestInst chest => () => ShowDetails(chest),
            IAPShopItemInst item => () => ShowDetails(item),
            IAPShopGoldItemDef => PurchaseGoldItem,
            IAPShopEnergyItemDef => PurchaseEnergyItem,
            IAPShopEventCurrencyDef => PurchaseEventCurrencyItemWithGems,
            IAPShopFacebookDef page => () => FollowOnSocialMediaBonus(SocialMediaPlatform.Facebook, page.url, page.rewardDef),
            IAPShopTwitterDef page => () => FollowOnSocialMediaBonus(SocialMediaPlatform.Twitter, page.url, page.rewardDef),
            IAPShopAdWatchDef advert => () => WatchAdvert(advert),
            IAPShopBlessingDef blessing => () => UI.ShowBlessingDetailsPopup(blessing),
            IAPShopKeyItemDef keyItem => () => UI.ShowKeyItemDetailsPopup(keyItem),
            _ => null,
        };
        var banner = offer switch
        {
            IAPShopGoldItemDef gold => gold.bannerToken,
            IAPShopEnergyItemDef energy => energy.bannerToken,
            IAPShopEventCurrencyDef currency => currency.bannerToken,
            _ => "",
        };
        GemBanner_T.SetActive(banner != "");
        GemBannerLabel_UILabel.Text = banner == "" ? "" : Game.TEXT(banner);
        if (offer is IAPShopFacebookDef or IAPShopTwitterDef)
        {
            // ShowPrice has just hidden this highlight, because these offers are not free chest
            // slots.
            FreeBgHighlight_T.SetActive(!soldOut);
            FreeBgHighlight_UISprite.Color = offer is IAPShopFacebookDef ? Game.Def.facebookBlue : Game.Def.twitterCyan;
        }
        // A sold-out card has no action but still answers a tap, with the negative sound.
        BgBacking_OrvButton.Subscribe(soldOut ? null : tap, soldOut ? SoundFXType.UiClickNegative : SoundFXType.UiClick);
        // Each redraw puts the plain sold-out mark back, so the countdown must be restored at
        // once. The section's refresh once a second also reaches Tick this way.
        if (offer is IAPShopAdWatchDef)
            Tick();
    }

    /// <summary>The card for adverts shows the time until more of them are available.</summary>
    public void Tick()
    {
        if (shopItem is not IAPShopAdWatchDef || InnerScreenShop.instance.OrNone() is not { } shop || ScreenGame.selectedInnerScreen != shop)
            return;
        var soldOut = shopItem.IsIAPShopItemSoldOut();
        // The container still follows the sold-out state, but the countdown takes the place of the
        // mark inside SoldOut_T.
        SoldOutContainer_T.SetActive(soldOut);
        SoldOut_T.SetActive(false);
        TimeRemaining_T.SetActive(true);
        TimeRemaining_UILabel.Text = Game.TEXT("ui_iap_ads_ready_in")
            .Replace("{TIMESPAN}", ServerManager.GetTimeLeftString(PlatformManager.saveData!.playerData.dailyResetUnixStamp));
    }

    public void Flash()
    {
        Flash_UISprite.Object.SetActive(true);
        // Runs the alpha between 0 and 0.8 along the flash curve; the callback then sets it to 0,
        // so no tint stays whatever value the curve ends on.
        Game.StartCR(TweenRoutines.Fade(Flash_UISprite, 0, FlashAlpha, FlashTime, UI.curves.bgFlash), () => Flash_UISprite.Alpha = 0);
    }

    public override void Destroy()
    {
        base.Destroy();
        // Keeps a pooled card from holding on to its offer.
        shopItem = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
