namespace Emberway;

public enum MonsterAttackType
{
    Melee = 0,
    Ranged = 1,
    Ability = 2,
}
