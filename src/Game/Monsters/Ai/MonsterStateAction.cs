namespace Emberway;

public enum MonsterStateAction
{
    None = 0,
    Idle = 1,
    MeleeAtk = 2,
    RangedAtk = 3,
    Ability = 4,
    Sleep = 5,
    Work = 6,
    Surprised = 7,
    Happy = 8,
    Converse = 9,
    RunAway = 10,
    Wander = 11,
    FunIdle = 12,
    Wake = 13,
}
