/*
 * Lays out one shop section and keeps its countdown, sales and free items current. After Spawn,
 * SetSectionData or one of the setters for a kind of stock fills it; apart from free items, which
 * use a grid of tiles, they all go through SetShopItems, which rebuilds the cards and ends in Fit.
 * Fit derives the background, footer and centering point from the container's height, so it has to
 * run after each change of that height. Tick then redraws on sale changes, writes the footer and
 * reports an expired section to InnerScreenShop.
 */
namespace Emberway;

/// <summary>A section of the shop: title, message, and the cards of its offers in rows of three.</summary>
public sealed class CmpIAPShopSection : OrvCmp
{
    public const string CMP_NAME = "CmpIAPShopSection";

    const int ITEMS_PER_ROW = 3;
    const int CONTAINER_HEADER_FOOTER_HEIGHT = 78;
    /// <summary>
    /// Equals EdgeWithFooter minus EdgeWithout, 24 - 9 = 15, so Height and the background shrink by
    /// the same amount without a footer.
    /// </summary>
    const int FooterHeight = 15;
    const int FreeItemsHeight = 79;

    // The distance from the cards to the background's lower edge.
    const int EdgeWithFooter = 24;
    const int EdgeWithout = 9;
    const int BackgroundTop = -17;
    const int CardsTop = -56;

    UILabel TitleLabel_UILabel = null!;
    UILabel Message_UILabel = null!;
    UISprite ItemSectionBg_UISprite = null!;
    Transform ItemsContainer_T = null!;
    UIWidget ItemsContainer_UIWidget = null!;
    Transform RefreshTimeLabel_T = null!;
    UILabel RefreshTimeLabel_UILabel = null!;
    Transform FreeItemsSection_T = null!;
    UIGrid FreeItemsSection_UIGrid = null!;
    Transform CenterObj_T = null!;
    UICenterOnChild CenterObj_UICenterOnChild = null!;
    public UIWidget CmpIAPShopSection_UIWidget = null!;

    public IAPShopSectionData sectionData = new();
    public readonly List<CmpIAPShopItem> shopItemComponents = [];
    public readonly List<CmpFreeItem> cmpFreeItems = [];

    /// <summary>The hash of the sales for which the cards were last drawn.</summary>
    int salesShown;

    public bool IsEmpty => shopItemComponents.Count + cmpFreeItems.Count == 0;

    /// <summary>
    /// An expireUnixTime of -1 means no expiry and so no footer. Gem bundles do have an expiry but
    /// show no footer, and free items have one regardless. Fit reads this, so set expireUnixTime
    /// before laying out.
    /// </summary>
    public bool HasFooter =>
        sectionData.expireUnixTime != -1 && sectionData.type != IAPShopSectionType.GemBundles || sectionData.type == IAPShopSectionType.FreeItems;

    /// <summary>
    /// A container of 79 gives 79 + 78 = 157 with a footer and 79 - 15 + 78 = 142 without.
    /// </summary>
    public int Height => ItemsContainer_UIWidget.Height - (HasFooter ? 0 : FooterHeight) + CONTAINER_HEADER_FOOTER_HEIGHT;

    public static CmpIAPShopSection Spawn(Transform parent)
    {
        var section = UIComponents.ObjFromTemplate<CmpIAPShopSection>(CMP_NAME, parent)!;
        section.sectionData = new IAPShopSectionData();
        section.FreeItemsSection_T.SetActive(false);
        section.StopCentering();
        // Removing the handler first keeps a reused section from subscribing twice; removing one
        // that isn't there does nothing.
        section.CenterObj_UICenterOnChild.Finished -= section.StopCentering;
        section.CenterObj_UICenterOnChild.Finished += section.StopCentering;
        section.RefreshTimeLabel_UILabel.Text = "";
        section.ItemsContainer_UIWidget.Height = FreeItemsHeight;
        return section;
    }

    public void SetSectionData(IAPShopSectionData data)
    {
        sectionData = data;
        WriteHead();
        SetShopItems(data.shopItems);
        // Must follow SetShopItems, which sizes the container by its cards and would give 0 for a
        // section without any.
        if (data.type == IAPShopSectionType.FreeItems)
            RefreshFreeItemData();
    }

    /// <summary>The message is hidden when an offer in the first row is on sale: the sale banner needs its space.</summary>
    void WriteHead()
    {
        TitleLabel_UILabel.Text = Game.TEXT(sectionData.titleToken);
        Message_UILabel.Text = sectionData.shopItems.Take(ITEMS_PER_ROW).Any(offer => offer.IsOnSale()) ? "" : Game.TEXT(sectionData.topMessageToken);
    }

    public void SetShopItems(IEnumerable<IIAPShopItem> items)
    {
        // Copies the sequence before the old cards go, so that a lazy query is evaluated just
        // once.
        sectionData.shopItems = [.. items];
        UIComponents.CleanupOrvCmpList(shopItemComponents);
        var (below, height) = (0, 0);
        // A row of one or two cards is centred.
        var inFirstRow = Math.Min(ITEMS_PER_ROW, sectionData.shopItems.Count);
        foreach (var (i, offer) in sectionData.shopItems.Index())
        {
            var card = CmpIAPShopItem.Spawn(ItemsContainer_T);
            card.SetContent(offer);
            shopItemComponents.Add(card);
            // Leaves space for the sale banners of a later row.
            if (i >= ITEMS_PER_ROW && i % ITEMS_PER_ROW == 0 && sectionData.shopItems.Skip(i).Take(ITEMS_PER_ROW).Any(later => later.IsOnSale()))
                below += card.SaleBannerHeight / 2;
            height = card.Height;
            // X is counted from the middle of the first row: three cards of width W stand at -W, 0
            // and W, two at -W/2 and W/2, one at 0. Later rows keep these columns, so a fourth
            // card stands at -W. Y is the card's centre, below the top by half a card, the full
            // rows above and the banner gaps.
            card.transform.LocalPosition = new Vector3(
                card.Width * (i % ITEMS_PER_ROW - (inFirstRow - 1) / 2f),
                -height / 2 - height * (i / ITEMS_PER_ROW) - below,
                0
            );
        }
        // Rounds the rows up: 4 offers give (4 + 2) / 3 = 2 rows, and none give a height of 0.
        ItemsContainer_UIWidget.Height = below + (sectionData.shopItems.Count + ITEMS_PER_ROW - 1) / ITEMS_PER_ROW * height;
        salesShown = Sales;
        Fit();
    }

    /// <summary>A hash of the current sale of each offer, since one sale may end at the moment when another begins.</summary>
    int Sales => sectionData.shopItems.Aggregate(0, (seen, offer) => seen * 31 + (offer.GetSaleDef()?.GetHashCode() ?? 0));

    /// <summary>
    /// With a container of 79 and a footer, bottom is -56 - 79 - 24 = -159, the background is 142
    /// high and the footer text is at -143. The centering point is capped at half the visible
    /// height, so a section taller than the view scrolls to its top part and not its middle.
    /// </summary>
    void Fit()
    {
        var edge = HasFooter ? EdgeWithFooter : EdgeWithout;
        var bottom = CardsTop - ItemsContainer_UIWidget.Height - edge;
        ItemSectionBg_UISprite.Height = BackgroundTop - bottom;
        RefreshTimeLabel_T.LocalPosition = new Vector3(0, bottom + edge / 2 + 4, 0);
        CenterObj_T.LocalPosition = new Vector3(0, -Math.Min(Height, InnerScreenShop.VisibleHeight) / 2, 0);
    }

    // Sections with stock from the server.

    public void SetItemSectionData(int expireUnixTimestamp, IEnumerable<IAPShopItemInst> items) => SetStock(expireUnixTimestamp, ByPrice(items));

    public void SetGearSectionData(int expireUnixTimestamp, IEnumerable<IAPShopGearInst> gear) => SetStock(expireUnixTimestamp, ByPrice(gear));

    /// <summary>The free chest comes first.</summary>
    public void SetChestSectionData(int expireUnixTimestamp, IAPShopChestInst? freeChest, IEnumerable<IAPShopChestInst> chests) =>
        SetStock(expireUnixTimestamp, [.. freeChest is null ? [] : new[] { freeChest }, .. ByPrice(chests)]);

    /// <summary>
    /// Sorts by currency before cost, since costs in different currencies can't be compared. Equal
    /// offers keep their given order.
    /// </summary>
    static IEnumerable<IIAPShopItem> ByPrice(IEnumerable<IIAPShopItem> offers) =>
        offers.OrderBy(offer => offer.GetIAPShopCurrencyType()).ThenBy(offer => offer.GetIAPShopCost());

    void SetStock(int expireUnixTimestamp, IEnumerable<IIAPShopItem> offers)
    {
        // Set before SetShopItems, whose Fit depends on it. WriteHead comes last because it checks
        // the new first row for sales.
        sectionData.expireUnixTime = expireUnixTimestamp;
        SetShopItems(offers);
        WriteHead();
    }

    // The other sections.

    public void SetGemBundleSectionData()
    {
        const int SecondsOfAnAdvert = 60000;
        sectionData.expireUnixTime = ServerManager.CurrentUnixTime + SecondsOfAnAdvert;
        var bonuses = DefManager.iapShopData.adWatchBonuses;
        // Shows a single bonus, at the index drawn from the weights, or nothing when none are
        // defined.
        SetShopItems(bonuses.Length == 0 ? [] : [bonuses[Utils.Array.Weights([.. bonuses.Select(bonus => bonus.weight)])]]);
    }

    public void SetSocialMediaSectionData() => SetShopItems(DefManager.GetIAPDailyBonuses());

    public void SetExpansionData() => SetShopItems(DefManager.GetIAPExpansions());

    public void RefreshFreeItemData()
    {
        UIComponents.CleanupOrvCmpList(cmpFreeItems);
        FreeItemsSection_T.SetActive(true);
        ItemsContainer_UIWidget.Height = FreeItemsHeight;
        foreach (var (i, reward) in (PlayerManager.FreeItemsInst?.opportunities ?? []).Index())
        {
            var tile = CmpFreeItem.Spawn(FreeItemsSection_UIGrid.Transform);
            // Each tile gets the refresh of all tiles as its callback, because collecting one item
            // makes the next one collectable.
            tile.SetContent(reward, i, RefreshFreeItems);
            cmpFreeItems.Add(tile);
        }
        FreeItemsSection_UIGrid.Reposition();
        Fit();
    }

    void RefreshFreeItems()
    {
        foreach (var tile in cmpFreeItems)
            tile.Refresh();
    }

    public void Refresh()
    {
        WriteHead();
        foreach (var card in shopItemComponents)
            card.Refresh();
        RefreshFreeItems();
        // Without this, Tick would find the same difference again and redraw on each call.
        salesShown = Sales;
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        Refresh();
    }

    public void Tick(float dt)
    {
        // Redraws the cards when a sale has begun or ended, so that they show the actual prices.
        if (salesShown != Sales)
            Refresh();
        // A null time means no countdown: the footer stays empty and the section can't expire.
        // Free items give null until the first is collected.
        var (token, left) = sectionData.type switch
        {
            IAPShopSectionType.EventCurrency => ("ui_iap_bundle_ends_in", LiveOps.inst?.raid?.timeSpan.TimeLeft),
            IAPShopSectionType.FreeItems => ("ui_iap_stock_refreshes_in", PlayerManager.FreeItemsInst?.TimeLeft),
            _ when sectionData.canRefresh && sectionData.expireUnixTime > 0 => (
                "ui_iap_stock_refreshes_in",
                ServerManager.GetTimeSpanUntil(sectionData.expireUnixTime)
            ),
            _ => ("", null),
        };
        WriteFooter(token, left);
        if (sectionData.type == IAPShopSectionType.GemBundles)
            CountDownToAdverts();
        if (sectionData.type == IAPShopSectionType.FreeItems)
        {
            // Free items are replaced in place, so they never reach SectionIsOver.
            if (PlayerManager.RenewFreeItems())
                AnnounceFreeItems();
        }
        else if (left is { TotalSeconds: <= 0 })
            InnerScreenShop.instance.OrNone()?.SectionIsOver(sectionData.type);
    }

    /// <summary>Once a second: who has watched all adverts of the day sees when there are more.</summary>
    void CountDownToAdverts()
    {
        if (advertsCounted == ServerManager.CurrentUnixTime || ScreenGame.selectedInnerScreen != InnerScreenShop.instance)
            return;
        advertsCounted = ServerManager.CurrentUnixTime;
        foreach (var card in shopItemComponents)
            card.Refresh();
    }

    int advertsCounted;

    int? secondsShown;

    /// <summary>
    /// Rewrites the text only when the whole second changes: 12.9 and 12.1 both count as 12.
    /// </summary>
    void WriteFooter(string token, TimeSpan? left)
    {
        var seconds = left is { } time ? (int)time.TotalSeconds : (int?)null;
        if (seconds == secondsShown)
            return;
        secondsShown = seconds;
        RefreshTimeLabel_UILabel.Text = left is null ? "" : Game.TEXT(token).Replace("{TIMESPAN}", left.Value.ToHMSTimeLeftString());
    }

    void AnnounceFreeItems()
    {
        RefreshFreeItemData();
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        // The tiles and notifications are already up to date; sound and sparkles are only for a
        // player who is looking at the shop.
        if (ScreenGame.selectedInnerScreen != InnerScreenShop.instance || !UI.IsInScreenGame() || UI.IsShowingPopup() || UI.IsShowingSubscreen())
            return;
        Audio.PlaySound(SoundFXType.UiHudDiscoveredArea);
        foreach (var tile in cmpFreeItems)
        {
            UI.ShowFireworkLine(tile.Icon_UISprite, 10, 0, true);
            tile.Icon_UISprite.Sparkle(2, 5, 0.05f);
        }
    }

    /// <summary>Scrolls the list smoothly until this section is in view.</summary>
    public void CenterOnSection() => CenterObj_UICenterOnChild.Enabled = true;

    public void StopCentering() => CenterObj_UICenterOnChild.Enabled = false;

    public override void Destroy()
    {
        base.Destroy();
        StopCentering();
        UIComponents.CleanupOrvCmpList(shopItemComponents);
        UIComponents.CleanupOrvCmpList(cmpFreeItems);
        // Spawn empties the label, so a kept value could make WriteFooter skip the first text of
        // the next use.
        secondsShown = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
