namespace Emberway;

/// <summary>The hub's shop tab: a list of sections with offers. Other screens can scroll it to a section.</summary>
public sealed class InnerScreenShop : UIInnerScreen
{
    /// <summary>The visible height for a section that is scrolled to: the window without the top bar's shortcuts, which overlap it.</summary>
    public const int VisibleHeight = 178;

    const int FirstY = -30;
    const int Overlap = 10;
    const int PatienceWithServer = 60;

    UIScrollView ShopScroll_UIScrollView = null!;
    Transform ScrollPanel_T = null!;
    UIWidget ScrollPanel_UIWidget = null!;
    BoxCollider2D ScrollPanel_BoxCollider2D = null!;

    public static InnerScreenShop? instance;

    /// <summary>True while a purchase waits for the server's reply.</summary>
    public static bool makingPurchase;

    readonly List<CmpIAPShopSection> _allSections = [];

    /// <summary>The profile that the sections were made for; null before they are made. A copy from the cloud replaces the player's profile.</summary>
    PlayerData? customer;

    double asksAgain;

    /// <summary>The player's gold and gems when the colours of the prices were last updated.</summary>
    (int Gold, int Gems) pricedFor;

    /// <summary>All sections from top to bottom.</summary>
    public IReadOnlyList<CmpIAPShopSection> Sections => _allSections;

    protected override void OnMade()
    {
        instance = this;
        ShopScroll_UIScrollView.ContentSource = Content;
        ShopScroll_UIScrollView.DragStarted += StopAllScrolling;
    }

    /// <summary>The scrollable area. It leaves a margin below the last section, so that the tabs don't cover it.</summary>
    Rect Content()
    {
        var height = ScrollPanel_UIWidget.Height + 2 * Overlap;
        return new Rect(-ScrollPanel_UIWidget.Width / 2f, ScrollPanel_T.LocalPosition.Y - height, ScrollPanel_UIWidget.Width, height);
    }

    public override void Init()
    {
        base.Init();
        if (customer == PlatformManager.saveData!.playerData)
            Refresh();
        else
            PopulateShop();
        LoadStock();
        initialized = true;
    }

    /// <summary>Rebuilds the shop after its offers have changed.</summary>
    public void RepopulateShop()
    {
        if (customer is null)
            return;
        PopulateShop();
        LoadStock();
    }

    /// <summary>Rebuilds the shop only when the festival is another one, since the player may be looking at it.</summary>
    public void RaidChanged()
    {
        if (Section(IAPShopSectionType.EventCurrency)?.sectionData.titleToken != Festival?.shopTitleToken)
            RepopulateShop();
    }

    static SpecialEvent? Festival => LiveOps.RaidActive ? SpecialEvent.Instance : null;

    void PopulateShop()
    {
        customer = PlatformManager.saveData!.playerData;
        UIComponents.CleanupOrvCmpList(_allSections);
        PlayerManager.RenewFreeItems();
        CreateSection("ui_iap_free_items", IAPShopSectionType.FreeItems, "ui_iap_section_free_items_toptext");
        CreateSection("ui_iap_section_gold", IAPShopSectionType.GoldBundles, "ui_iap_section_gold_toptext", DefManager.GetIAPShopGoldItems());
        if (Festival is { } running)
            CreateSection(running.shopTitleToken, IAPShopSectionType.EventCurrency, running.shopDescToken, DefManager.GetEnabledIAPShopEventBundles(), RaidEnd);
        CreateSection("ui_iap_section_energy", IAPShopSectionType.EnergyBundles, "ui_iap_section_energy_toptext", DefManager.GetIAPShopEnergyItems());
        CreateSection("ui_iap_section_blessings", IAPShopSectionType.Blessings, "ui_iap_section_blessings_toptext", DefManager.GetIAPShopBlessings());
        CreateSection("ui_iap_section_gems", IAPShopSectionType.GemBundles, "ui_iap_section_gems_toptext").SetGemBundleSectionData();
        CreateSection("ui_iap_section_potions", IAPShopSectionType.Items, "ui_iap_section_potions_toptext", restocks: true);
        CreateSection("ui_iap_section_special_gear", IAPShopSectionType.Gear, "ui_iap_section_special_gear_toptext", restocks: true);
        CreateSection("ui_iap_section_chests", IAPShopSectionType.Chests, "ui_iap_section_chests_toptext", restocks: true);
        CreateSection("ui_iap_section_expansions", IAPShopSectionType.Expansions, "ui_iap_section_expansions_toptext").SetExpansionData();
        if (!PlayerManager.FollowedAllSocialMedia())
            CreateSection("ui_iap_section_daily_bonus", IAPShopSectionType.SocialMedia, "ui_iap_section_daily_bonus_toptext").SetSocialMediaSectionData();
        LayoutSections();
        ShopScroll_UIScrollView.ResetPosition();
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
    }

    static int RaidEnd => LiveOps.inst?.raid is { } raid ? ServerManager.CurrentUnixTime + (int)raid.timeSpan.TimeLeft.TotalSeconds : -1;

    CmpIAPShopSection CreateSection(
        string titleToken,
        IAPShopSectionType type,
        string topMessageToken,
        IEnumerable<IIAPShopItem>? offers = null,
        int expires = -1,
        bool restocks = false
    )
    {
        var section = CmpIAPShopSection.Spawn(ScrollPanel_T);
        section.SetSectionData(
            new IAPShopSectionData
            {
                titleToken = titleToken,
                type = type,
                topMessageToken = topMessageToken,
                canRefresh = restocks,
                expireUnixTime = restocks ? 0 : expires,
                shopItems = [.. offers ?? []],
            }
        );
        _allSections.Add(section);
        return section;
    }

    /// <summary>Arranges the sections from top to bottom in the order of the definitions, and hides empty ones.</summary>
    public void LayoutSections()
    {
        var ordered = _allSections.OrderBy(section => DefManager.GetIAPShopSectionDisplayOrder(section.sectionData.type)).ToList();
        _allSections.Clear();
        _allSections.AddRange(ordered);
        var y = FirstY;
        foreach (var section in _allSections)
        {
            section.gameObject.SetActive(!section.IsEmpty);
            if (section.IsEmpty)
                continue;
            section.transform.LocalPosition = new Vector3(0, y, 0);
            section.CmpIAPShopSection_UIWidget.Height = section.Height;
            y += Overlap - section.Height;
        }
        ScrollPanel_UIWidget.Height = -y;
        ScrollPanel_BoxCollider2D.Size = new Vector2(ScrollPanel_UIWidget.Width, 3 * ScrollPanel_UIWidget.Height);
        ShopScroll_UIScrollView.ForgetBounds();
        ShopScroll_UIScrollView.Restrict();
    }

    /// <summary>True when there are free items that the player hasn't seen.</summary>
    public override bool CheckForNewNotifications() => Game.regeneratedFreeItemsShowNotif;

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (pricedFor != (PlayerManager.Gold, PlayerManager.Gems))
            Refresh();
        // A section may rebuild the list during its tick.
        for (var i = _allSections.Count - 1; i >= 0; i--)
            _allSections.ElementAtOrDefault(i)?.Tick(dt);
    }

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        foreach (var section in _allSections)
            section.LocalizationChanged(newLanguage);
    }

    public void Refresh()
    {
        pricedFor = (PlayerManager.Gold, PlayerManager.Gems);
        foreach (var section in _allSections)
            section.Refresh();
    }

    public CmpIAPShopSection? Section(IAPShopSectionType type) => _allSections.Find(section => section.sectionData.type == type);

    public void RemoveSocialMediaSection()
    {
        if (Section(IAPShopSectionType.SocialMedia) is not { } section)
            return;
        _allSections.Remove(section);
        section.Destroy();
    }

    // Sections with stock from the server.

    /// <summary>Called when the stock of a section has expired.</summary>
    public void SectionIsOver(IAPShopSectionType type)
    {
        if (type == IAPShopSectionType.EventCurrency)
            RepopulateShop();
        else
            LoadStock();
    }

    /// <summary>Requests the stock from the server. Without a reply the request is repeated later.</summary>
    void LoadStock()
    {
        if (Clock.RealTime < asksAgain)
            return;
        asksAgain = Clock.RealTime + PatienceWithServer;
        ServerManager.SendRequest(
            new LoadIAPShopStockRequest { function = "IAPShopService.LoadStock" },
            json =>
            {
                asksAgain = 0;
                if (!ServerManager.GetResponseOfType(json, out LoadIAPShopStockResponse reply) || !reply.success || !Object.Exists())
                    return;
                var stock = reply.stock;
                Section(IAPShopSectionType.Items)?.SetItemSectionData(stock.itemsExpireUnixTimestamp, stock.items);
                Section(IAPShopSectionType.Gear)?.SetGearSectionData(stock.gearExpireUnixTimestamp, stock.gear);
                Section(IAPShopSectionType.Chests)?.SetChestSectionData(stock.chestsExpireUnixTimestamp, stock.freeChest, stock.chests);
                LayoutSections();
            },
            fault => Log.Warning($"The shop's stock didn't come: {fault}")
        );
    }

    public void RefreshItemSection(int expireUnixTimestamp, IAPShopItemInst[] items)
    {
        Section(IAPShopSectionType.Items)?.SetItemSectionData(expireUnixTimestamp, items);
        LayoutSections();
    }

    public void RefreshGearSection(int expireUnixTimestamp, IAPShopGearInst[] gear)
    {
        Section(IAPShopSectionType.Gear)?.SetGearSectionData(expireUnixTimestamp, gear);
        LayoutSections();
    }

    public void RefreshChestSection(int expireUnixTimestamp, IAPShopChestInst? freeChest, IAPShopChestInst[] chests)
    {
        Section(IAPShopSectionType.Chests)?.SetChestSectionData(expireUnixTimestamp, freeChest, chests);
        LayoutSections();
    }

    /// <summary>Called after the purchase of an expansion: the next one takes its place.</summary>
    public void RefreshExpansionSection()
    {
        Section(IAPShopSectionType.Expansions)?.SetExpansionData();
        LayoutSections();
    }

    public CmpIAPShopItem? GetFreeChestItem() =>
        Section(IAPShopSectionType.Chests)?.shopItemComponents.Find(card => card.shopItem is IAPShopChestInst { IsFreeSlot: true });

    public bool IsFreeChestReady() => GetFreeChestItem()?.shopItem is IAPShopChestInst { currentAmount: > 0 };

    /// <summary>-1 when the chests haven't been loaded.</summary>
    public int GetNextFreeChestTimeInSeconds() =>
        Section(IAPShopSectionType.Chests)?.sectionData.expireUnixTime is > 0 and var expires ? ServerManager.GetSecondsUntil(expires) : -1;

    // Scrolling to a section. A drag by the player stops it.

    public void StopAllScrolling()
    {
        foreach (var section in _allSections)
            section.StopCentering();
    }

    void ScrollTo(IAPShopSectionType type)
    {
        StopAllScrolling();
        if (Section(type) is { IsEmpty: false } section)
            section.CenterOnSection();
    }

    public void ScrollToGoldSection() => ScrollTo(IAPShopSectionType.GoldBundles);

    public void ScrollToEnergySection() => ScrollTo(IAPShopSectionType.EnergyBundles);

    public void ScrollToEventCurrencySection() => ScrollTo(IAPShopSectionType.EventCurrency);

    public void ScrollToGemSection() => ScrollTo(IAPShopSectionType.GemBundles);

    public void ScrollToChests() => ScrollTo(IAPShopSectionType.Chests);

    public void ScrollToItemsSection() => ScrollTo(IAPShopSectionType.Items);

    public void ScrollToBlessingSection() => ScrollTo(IAPShopSectionType.Blessings);

    public void ScrollToExpansionsSection() => ScrollTo(IAPShopSectionType.Expansions);

    [StaticReset]
    internal static void ResetStatics() => (instance, makingPurchase) = (null, false);
}
