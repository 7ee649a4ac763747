namespace Emberway;

/// <summary>How often one item, ability or weapon was used.</summary>
public sealed class UsageData
{
    public UsageType type;
    public int defId;
    public long useCount;
}
