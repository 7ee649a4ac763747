/*
 * Lists the upgrade prices of one ability tier; index 0 holds the price for level 1.
 */
namespace Emberway;

public class AbilityCost : OrvDefinition
{
    public int tier;
    public AbilityCost.UpgradeCost[] upgradeCosts = [];

    public class UpgradeCost
    {
        public int cost;
    }
}
