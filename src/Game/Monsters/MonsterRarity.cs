namespace Emberway;

public enum MonsterRarity
{
    Basic = 0,
    Elite = 1,
    Rare = 2,
    Unique = 3,
    Boss = 4,
    Other = 5,
}
