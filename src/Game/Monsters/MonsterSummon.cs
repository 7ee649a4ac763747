namespace Emberway;

public enum MonsterSummon
{
    None = 0,
    ReaperSummon = 1,
}
