namespace Emberway;

public enum IAPShopSectionType
{
    Items = 1,
    Gear = 2,
    GemBundles = 3,
    GoldBundles = 4,
    Chests = 5,
    SocialMedia = 6,
    Blessings = 7,
    SpecialGear = 8,
    Expansions = 9,
    EnergyBundles = 10,
    FreeItems = 12,
    EventCurrency = 13,
}
