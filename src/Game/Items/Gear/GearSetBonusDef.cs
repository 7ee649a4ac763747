namespace Emberway;

/// <summary>A perk for that many equipped pieces of one set.</summary>
public sealed class GearSetBonusDef
{
    public int numGear;
    public int gearPerkDefId;
}
