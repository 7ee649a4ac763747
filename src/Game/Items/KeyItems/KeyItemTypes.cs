namespace Emberway;

public enum KeyItemTypes
{
    None = -1,
    RenownStone = 0,
    SmallPouch = 1,
    MediumPouch = 2,
    LargePouch = 3,
    GiantPouch = 4,
    MerchantPouch = 5,
    TrunkKey = 6,
    AdmissionTicket = 7,
    DungeonKey = 8,
    GuildBadge = 9,
    WoodenRod = 10,
    IronRod = 11,
    SilverRod = 12,
    GoldRod = 13,
    CrystalRod = 14,
    VirtuousSignet = 15,
    MonsterGuide = 16,
    MageMark = 17,
    FightersCrest = 18,
    ShadowTalisman = 19,
}
