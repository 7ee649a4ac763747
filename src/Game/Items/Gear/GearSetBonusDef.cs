namespace Emberway;

/// <summary>A perk for whoever wears that many pieces of one set.</summary>
public sealed class GearSetBonusDef
{
    public int numGear;
    public int gearPerkDefId;
}
