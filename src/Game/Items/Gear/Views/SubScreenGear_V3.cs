namespace Emberway;

/// <summary>
/// Shop and wardrobe: all gear of one type, how each piece would change the hero's attributes, and the power from the whole collection.
/// </summary>
public sealed partial class SubScreenGear_V3 : HubPage
{
    TabButton[] tabButtons = [];
    Tab curTab = Tab.None;
    Content? curContent;

    UIGrid GearGrid_UIGrid = null!;
    UIScrollView GearScroll_UIScrollView = null!;

    public static SubScreenGear_V3? instance;

    public readonly List<CmpGear> cmps = [];
    public CmpGear? selected;

    protected override void OnMade()
    {
        base.OnMade();
        tabButtons =
        [
            new(Tab.Weapon, Object, OnTabClick, () => InnerScreenPlayer_V3.canPurchaseBetterWeapon),
            new(Tab.Armor, Object, OnTabClick, () => InnerScreenPlayer_V3.canPurchaseBetterArmor),
            new(Tab.Helmet, Object, OnTabClick, () => InnerScreenPlayer_V3.canPurchaseBetterHelmet),
            new(Tab.Accessory, Object, OnTabClick, () => InnerScreenPlayer_V3.canPurchaseBetterAccessory),
        ];
        FindRows();
        BuyButton_OrvButton.Subscribe(TryBuyingSelected);
        EquipButton_OrvButton.Subscribe(TryEquippingSelected);
        PowerBonusButton_OrvButton.Subscribe(() => UI.ShowPowerupPopup(GenericMilestone.Type.Gear));
    }

    public override void SetContent(UIRequest request) => curContent = request as Content;

    public override void Init()
    {
        base.Init();
        (instance, curTab) = (this, Tab.None);
        RefreshCanBuy();
        SetTab(curContent?.startingTab ?? Tab.Weapon);
        SetPowerLevel(false);
        PowerFlash_UISprite.Object.SetActive(false);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var button in tabButtons)
            button.Tick(dt);
    }

    void OnTabClick(TabButton tab) => SetTab(tab.tabType);

    /// <summary>Lists the cheapest pieces first, and scrolls to the equipped one.</summary>
    public void SetTab(Tab tab)
    {
        if (tab == curTab)
            return;
        HaveSeenAll();
        curTab = tab;
        RefreshTabs();
        selected = null;
        UIComponents.CleanupOrvCmpList(cmps);
        foreach (var def in DefsOf(tab).Where(def => def.id != GearDef.HAIR_ID).OrderBy(def => def.goldCost))
        {
            var cell = CmpGear.Spawn(GearGrid_UIGrid.Transform);
            cell.transform.SiblingIndex = cmps.Count;
            cell.SetContent(def, OnCmpClick);
            cmps.Add(cell);
        }
        GearGrid_UIGrid.Reposition();
        GearScroll_UIScrollView.ResetPosition();
        Details_T.SetActive(cmps.Count > 0);
        if ((cmps.Find(cell => cell.equipped) ?? cmps.FirstOrDefault()) is { } first)
        {
            first.Clicked();
            BringIntoSight(first);
        }
        RefreshTabNotifs();
    }

    /// <summary>Clears the "new" badges. Called when the player leaves a list.</summary>
    void HaveSeenAll() => PlayerManager.ClearNewGearDataFlags(cmps.Select(cell => cell.def.id));

    static List<GearDef> DefsOf(Tab tab) =>
        tab switch
        {
            Tab.Weapon => DefManager.GetGearDefsOfType(GearType.Weapon),
            Tab.Armor => DefManager.GetGearDefsOfType(GearType.Armor),
            Tab.Helmet => DefManager.GetGearDefsOfType(GearType.Helmet),
            Tab.Accessory => DefManager.GetGearDefsOfType(GearType.Accessory),
            _ => [],
        };

    /// <summary>Scrolls until the piece is in the second row, so that the next better ones are visible too.</summary>
    public void BringIntoSight(CmpGear cell)
    {
        GearScroll_UIScrollView.ResetPosition();
        GearScroll_UIScrollView.MoveBy(new Vector2(0, Math.Max(0, -cell.transform.LocalPosition.Y - GearGrid_UIGrid.CellHeight)));
        GearScroll_UIScrollView.Restrict();
    }

    /// <summary>The best affordable weapon; null when the equipped one is better.</summary>
    public CmpGear? GetFirstGearICanBuy() => InnerScreenPlayer_V3.BestWeaponToBuy() is { } best ? cmps.Find(cell => cell.def == best) : null;

    void RefreshAllCmps()
    {
        foreach (var cell in cmps)
            cell.Refresh();
    }

    static void RefreshCanBuy() => InnerScreenPlayer_V3.RefreshCanPurchaseBetterGearFlags();

    void RefreshTabs()
    {
        foreach (var button in tabButtons)
            button.SetSelected(button.tabType == curTab);
    }

    void RefreshTabNotifs()
    {
        bool[] news = [PlayerManager.NewWeapon, PlayerManager.NewArmor, PlayerManager.NewHelmet, PlayerManager.NewAccessory];
        foreach (var button in tabButtons)
            button.notif.SetActive(news[(int)button.tabType]);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        HaveSeenAll();
        UIComponents.CleanupOrvCmpList(cmps);
        selected = null;
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;

    /// <summary>Opens the screen at a certain tab.</summary>
    public sealed class Content() : UIRequest(UISubType.SubScreenGear_V3, UIType.SubScreen)
    {
        public Tab startingTab;
    }

    public enum Tab
    {
        None = -1,
        Weapon = 0,
        Armor = 1,
        Helmet = 2,
        Accessory = 3,
        COUNT = 4,
    }

    /// <summary>A line of the details, with the attribute's name on the left and its value on the right.</summary>
    sealed class AttribDisplay(Transform row)
    {
        readonly UILabel nameLabel = row.Object.Find("RowName")!.Get<UILabel>()!;
        readonly UILabel valueLabel = row.Object.Find("RowValue")!.Get<UILabel>()!;

        public void Show(string name, string value)
        {
            (nameLabel.Text, valueLabel.Text) = (name, value);
            row.SetActive(true);
        }

        public void Hide() => row.SetActive(false);
    }
}
