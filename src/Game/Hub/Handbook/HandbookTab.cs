namespace Emberway;

public enum HandbookTab
{
    KeyItems = 0,
    Achievements = 1,
    Perks = 2,
    Beastiary = 3,
    Mail = 4,
}
