namespace Emberway;

public partial class GearUpgradeDefs
{
    public int maxLevel;
    public GearUpgradeDef[] upgradeDefs = [];
}
