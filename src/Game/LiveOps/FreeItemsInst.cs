namespace Emberway;

/// <summary>The shop's free items of the hour and which of them were taken.</summary>
public sealed class FreeItemsInst
{
    public const int TOTAL_OPS = 4;

    public int generatedTimestamp;
    public List<RewardDef> opportunities = [];
    public List<int> collectedIndexes = [];
}
