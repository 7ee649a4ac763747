namespace Emberway;

public enum MonsterSubType
{
    NONE = 0,
    Magi = 1,
    Knight = 2,
    Boss = 3,
    COUNT = 4,
}
