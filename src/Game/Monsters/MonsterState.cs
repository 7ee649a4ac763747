namespace Emberway;

public enum MonsterState
{
    Alive = 0,
    Dying = 1,
    Dead = 2,
}
