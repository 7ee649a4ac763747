namespace Emberway;

/// <summary>From 10000 up it is a plain test, below that a value to compare.</summary>
public enum MonsterStateConditionType
{
    None = 0,
    MonsterAp = 1,
    MonsterApPerc = 2,
    MonsterHealthPerc = 3,
    EMPTY = 4,
    PlayerHealthPerc = 5,
    PlayerDistance = 6,
    RandomChance = 7,
    PlayerMadeNoise = 10000,
    PlayerVisible = 10001,
    PlayerAlive = 10002,
    InMeleeRange = 10003,
    AttackReady = 10004,
    CanUseAbility = 10005,
    CanRangeAttack = 10006,
}
