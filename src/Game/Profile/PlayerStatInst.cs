namespace Emberway;

/// <summary>One lifetime statistic.</summary>
public sealed class PlayerStatInst
{
    public int stat;
    public long amount;
}
