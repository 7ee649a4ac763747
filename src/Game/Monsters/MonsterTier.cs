namespace Emberway;

public enum MonsterTier
{
    Jobber = 0,
    Normal = 1,
    Boss = 2,
}
