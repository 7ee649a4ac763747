namespace Emberway;

public class GearUpgradeDefs
{
    public int maxLevel;
    public GearUpgradeDef[] upgradeDefs = [];

    public GearUpgradeDef? GetUpgradeDefForRarity(Rarity rarity) => Array.Find(upgradeDefs, def => def.rarity == rarity);
}
