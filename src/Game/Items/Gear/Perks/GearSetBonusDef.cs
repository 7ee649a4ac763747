namespace Emberway;

/// <summary>A perk that is active when that number of pieces of a set are equipped.</summary>
public sealed class GearSetBonusDef
{
    public int numGear;
    public int gearPerkDefId;
}
