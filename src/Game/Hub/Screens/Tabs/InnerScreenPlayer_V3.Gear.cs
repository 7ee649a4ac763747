namespace Emberway;

/// <summary>The four things that he wears, and whether he could buy something better.</summary>
public sealed partial class InnerScreenPlayer_V3
{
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

    public static bool canPurchaseBetterWeapon;
    public static bool canPurchaseBetterArmor;
    public static bool canPurchaseBetterHelmet;
    public static bool canPurchaseBetterAccessory;

    public void RefreshGearSlots()
    {
        RefreshCanPurchaseBetterGearFlags();
        WeaponButton_UISprite.Sprite = ButtonSprite(canPurchaseBetterWeapon);
        ArmourButton_UISprite.Sprite = ButtonSprite(canPurchaseBetterArmor);
        HelmetButton_UISprite.Sprite = ButtonSprite(canPurchaseBetterHelmet);
        AccessoryButton_UISprite.Sprite = ButtonSprite(canPurchaseBetterAccessory);
        WeaponNotif_T.SetActive(PlayerManager.NewWeapon);
        ArmourNotif_T.SetActive(PlayerManager.NewArmor);
        HelmetNotif_T.SetActive(PlayerManager.NewHelmet);
        AccessoryNotif_T.SetActive(PlayerManager.NewAccessory);
        WeaponIcon_UISprite.Sprite = Worn(EquipSlotType.Weapon)?.IconSpriteName ?? "";
        ArmourIcon_UISprite.Sprite = Worn(EquipSlotType.Armor)?.IconSpriteName ?? "";
        HelmetIcon_UISprite.Sprite = Worn(EquipSlotType.Helmet) is { id: not GearDef.HAIR_ID } helmet ? helmet.IconSpriteName : canPurchaseBetterHelmet ? "Gear/gear_icon_head_ready" : "Gear/gear_icon_head_empty";
        AccessoryIcon_UISprite.Sprite = Worn(EquipSlotType.Accessory)?.IconSpriteName ?? (canPurchaseBetterAccessory ? "Gear/gear_icon_accessory_ready" : "Gear/gear_icon_accessory_empty");
    }

    static GearDef? Worn(EquipSlotType slot) => PlayerManager.CurrentClassInst is { } hero ? DefManager.GetGearDef((int)hero.GetInstanceIdForSlot(slot, 0)) : null;

    public static void RefreshCanPurchaseBetterGearFlags()
    {
        RefreshCanPurchaseFlag(EquipSlotType.Weapon, GearType.Weapon, ref canPurchaseBetterWeapon);
        RefreshCanPurchaseFlag(EquipSlotType.Armor, GearType.Armor, ref canPurchaseBetterArmor);
        RefreshCanPurchaseFlag(EquipSlotType.Helmet, GearType.Helmet, ref canPurchaseBetterHelmet);
        RefreshCanPurchaseFlag(EquipSlotType.Accessory, GearType.Accessory, ref canPurchaseBetterAccessory);
    }

    /// <summary>What he owns already doesn't count, worn or not.</summary>
    public static void RefreshCanPurchaseFlag(EquipSlotType equipSlotType, GearType gearType, ref bool canPurchaseBetter)
    {
        canPurchaseBetter = false;
        if (PlayerManager.CurrentClassInst is not { } hero)
            return;
        var worn = Worn(equipSlotType)?.sortOrder ?? -1;
        canPurchaseBetter = DefManager.GetGearDefsOfType(gearType).Exists(def => PlayerManager.GetGearById(def.id) is null
            && hero.level >= def.requiredLevel && PlayerManager.Gold >= def.goldCost && def.sortOrder > worn);
    }
}
