namespace Emberway;

public enum MonsterStateConditionComparison
{
    None = 0,
    True = 1,
    False = 2,
    Equalto = 3,
    LessThan = 4,
    LessThanOrEqualTo = 5,
    GreaterThanOrEqualTo = 6,
    GreaterThan = 7,
    NotEqualTo = 8,
}
