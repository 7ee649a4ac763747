namespace Emberway;

public enum eSupportGiftType
{
    None = 0,
    Gold = 1,
    Gems = 2,
    Energy = 3,
    Relic = 4,
    Gear = 5,
    GiftCurrency = 6,
    SendInSaveData = 7,
    OverwriteSaveData = 8,
    SkillPoints = 9,
    Potions = 10,
    Abilities = 11,
    XP = 12,
    SetLevel = 13,
    FetchRaidInfo = 14,
}
