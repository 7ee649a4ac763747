namespace Emberway;

/// <summary>Map nodes support only the first five; with any other the condition never holds.</summary>
public enum ConditionComparison
{
    Equalto = 0,
    LessThan = 1,
    LessThanOrEqualTo = 2,
    GreaterThanOrEqualTo = 3,
    GreaterThan = 4,
    NotEqualTo = 5,
}
