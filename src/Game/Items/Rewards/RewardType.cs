namespace Emberway;

public enum RewardType
{
    None = 0,
    Gems = 1,
    Gold = 2,
    KeyItem = 3,
    Item = 4,
    XP = 5,
    RareGear = 6,
    RandomItem = 7,
    GearDefId = 8,
    ServerGearInstance = 9,
    UNUSED_was_tool_mod = 10,
    Tool = 11,
    Chest = 12,
    Energy = 13,
    Relic = 14,
    HealthPotion = 15,
    SkillPoints = 16,
    Ability = 17,
    SpecialEventCurrency = 18,
}
