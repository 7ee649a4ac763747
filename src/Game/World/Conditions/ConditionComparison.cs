namespace Emberway;

/// <summary>Map nodes know the first five; any other never holds for them.</summary>
public enum ConditionComparison
{
    Equalto = 0,
    LessThan = 1,
    LessThanOrEqualTo = 2,
    GreaterThanOrEqualTo = 3,
    GreaterThan = 4,
    NotEqualTo = 5,
}
