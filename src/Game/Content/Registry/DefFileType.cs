namespace Emberway;

public enum DefFileType
{
    All = 0,
    Areas = 1,
    AreaWaves = 2,
    WaveDefs = 3,
    Monsters = 4,
    Gear = 5,
    PlayerXP = 6,
    Skills = 7,
    SkillTree = 8,
    Abilities = 9,
    AbilityEnchantments = 10,
    AbilityCosts = 11,
    Relics = 12,
    Milestones = 13,
    Raids = 14,
    RaidFloors = 15,
    RaidWaves = 16,
    RaidRewards = 17,
    SpecialEventData = 18,
    COUNT = 19,
}
