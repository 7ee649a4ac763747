namespace Emberway;

public enum MonsterMasteryRewardType
{
    None = -1,
    GoldUp = 0,
    XPUp = 1,
    DropletChanceUp = 2,
    LootDropChanceUp = 3,
    ATKVs = 4,
    DEFVs = 5,
    CritChance = 6,
    InstantKOChance = 7,
    SpecialLootChance = 8,
    ReduceSlowdown = 9,
}
