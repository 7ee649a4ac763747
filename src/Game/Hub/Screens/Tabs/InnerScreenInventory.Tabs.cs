namespace Emberway;

/// <summary>A tab for each kind of thing, with a badge while something new lies in it.</summary>
public sealed partial class InnerScreenInventory
{
    static readonly Vector2 iconLow = new(0, 10);
    static readonly Vector2 iconHigh = new(0, 12);

    sealed record Tab(InventoryType Type, EquipSlotType Slot, OrvButton Button, UISprite Sprite, Transform Icon, TweenPosition Tween, OrvUIAnim Badge);

    Tab[] tabs = [];

    OrvButton WeaponTab_OrvButton = null!;
    OrvButton ArmorTab_OrvButton = null!;
    OrvButton HelmetTab_OrvButton = null!;
    OrvButton AccessoryTab_OrvButton = null!;
    OrvButton ToolTab_OrvButton = null!;
    OrvButton ItemTab_OrvButton = null!;
    Transform WeaponTabIcon_T = null!;
    Transform ArmorTabIcon_T = null!;
    Transform HelmetTabIcon_T = null!;
    Transform AccessoryTabIcon_T = null!;
    Transform ToolTabIcon_T = null!;
    Transform ItemTabIcon_T = null!;
    OrvUIAnim WeaponTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim ArmorTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim HelmetTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim AccessoryTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim ToolTabNewIcon_OrvUIAnim = null!;
    OrvUIAnim ItemTabNewIcon_OrvUIAnim = null!;

    void MakeTabs() => tabs =
    [
        Make(InventoryType.Weapons, EquipSlotType.Weapon, WeaponTab_OrvButton, WeaponTabIcon_T, WeaponTabNewIcon_OrvUIAnim),
        Make(InventoryType.Armor, EquipSlotType.Armor, ArmorTab_OrvButton, ArmorTabIcon_T, ArmorTabNewIcon_OrvUIAnim),
        Make(InventoryType.Helmets, EquipSlotType.Helmet, HelmetTab_OrvButton, HelmetTabIcon_T, HelmetTabNewIcon_OrvUIAnim),
        Make(InventoryType.Accessories, EquipSlotType.Accessory, AccessoryTab_OrvButton, AccessoryTabIcon_T, AccessoryTabNewIcon_OrvUIAnim),
        Make(InventoryType.Tools, EquipSlotType.Tool, ToolTab_OrvButton, ToolTabIcon_T, ToolTabNewIcon_OrvUIAnim),
        Make(InventoryType.Items, EquipSlotType.Item, ItemTab_OrvButton, ItemTabIcon_T, ItemTabNewIcon_OrvUIAnim),
    ];

    Tab Make(InventoryType type, EquipSlotType slot, OrvButton button, Transform icon, OrvUIAnim badge)
    {
        button.Subscribe(() => ShowInvOfType(type, false), SoundFXType.UiTabSwitch);
        badge.Object.SetActive(false);
        return new Tab(type, slot, button, button.Object.Get<UISprite>()!, icon, UI.AddTweenFromTo(icon.Object, iconLow, iconHigh, UI.curves.playerStatArrow), badge);
    }

    void ShowTabs()
    {
        foreach (var tab in tabs)
            UI.SetTabSelected(tab.Type == selectedInventoryType, tab.Sprite, tab.Icon, tab.Tween);
    }

    EquipSlotType SlotOf(InventoryType type) => Array.Find(tabs, tab => tab.Type == type)?.Slot ?? EquipSlotType.None;

    public override bool CheckForNewNotifications()
    {
        var any = false;
        foreach (var tab in tabs)
        {
            var isNew = HasNew(tab.Type);
            any |= isNew;
            if (tab.Badge.Object.ActiveSelf == isNew)
                continue;
            if (isNew)
                tab.Badge.PlayAnimation(UIAnimationType.NewNotification);
            else
                tab.Badge.Object.SetActive(false);
        }
        return any;
    }

    static bool HasNew(InventoryType type) => PlayerManager.CurrentClassInst is { } hero && Listed(type).Exists(thing => thing.DO_NOT_USE_IsNew(hero));

    /// <summary>Whether anything lies in the bags that the player hasn't looked at.</summary>
    public static bool HasNewThings() => Enumerable.Range(0, (int)InventoryType.Items + 1).Any(type => HasNew((InventoryType)type));

    /// <summary>For whoever points at a tab.</summary>
    public void GetTabToPointTo(InventoryType type, out Transform? pointTarget, out Transform? passTarget) =>
        pointTarget = passTarget = Array.Find(tabs, tab => tab.Type == type)?.Button.Transform;

    public static InventoryType GetInventoryTypeForGear(GearInstance gear) => gear.GearDef.type switch
    {
        GearType.Helmet => InventoryType.Helmets,
        GearType.Armor => InventoryType.Armor,
        GearType.Weapon => InventoryType.Weapons,
        GearType.Accessory => InventoryType.Accessories,
        _ => InventoryType.None,
    };
}
