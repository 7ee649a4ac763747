namespace Emberway;

public partial class AbilityCost : OrvDefinition
{
    public int tier;
    public AbilityCost.UpgradeCost[] upgradeCosts = [];
}
