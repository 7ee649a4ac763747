namespace Emberway;

/// <summary>A set of gear.</summary>
public sealed class GearSetDef
{
    public int id;
    public GearSetBonusDef[] bonuses = [];

    public string LocalizedName => Game.TEXT($"gear_set_name_{id}");

    public string LocalizedDescription => Game.TEXT($"gear_set_desc_{id}");

    public List<GearSetBonusDef> GetBonusesForGearCount(int numGear) => [.. bonuses.Where(bonus => bonus.numGear <= numGear)];
}
