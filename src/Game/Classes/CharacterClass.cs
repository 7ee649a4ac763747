namespace Emberway;

public enum CharacterClass
{
    None = -1,
    Adventurer = 0,
    Warrior = 1,
    Mage = 2,
    Rogue = 3,
    Count = 4,
}
