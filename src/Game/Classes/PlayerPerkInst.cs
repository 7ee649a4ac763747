namespace Emberway;

/// <summary>An owned perk; all classes share them.</summary>
public sealed partial class PlayerPerkInst
{
    public int perkDefId;
    public bool active;
}
