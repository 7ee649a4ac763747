namespace Emberway;

/// <summary>Values from 10000 up are yes-or-no conditions; lower ones are compared with a number.</summary>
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
