namespace Emberway;

public enum MonsterAIType
{
    StateDriven = 0,
    CloseBuddy = 1,
    None = 2,
}
