namespace Emberway;

public class GearUpgradeDefs
{
    public int maxLevel;
    public GearUpgradeDef[] upgradeDefs = [];
}
