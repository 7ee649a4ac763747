namespace Emberway;

/// <summary>Kinds of things that carry a "new" badge.</summary>
public enum NotificationType
{
    Items = 0,
    Skill = 1,
    Class = 2,
    Ability = 3,
    Gear = 4,
    Tools = 5,
    PlayerPerks = 6,
    CharmCards = 7,
    KeyItems = 8,
    Mail = 9,
    Chests = 10,
    Minigame = 11,
    Dungeon = 12,
    VellTown = 13,
    Quest = 14,
    Count = 15,
}
