namespace Emberway;

/// <summary>A relic that one class has collected.</summary>
public sealed partial class RelicInst
{
    public int defId;
    public int level;
    public bool isNew;
}
