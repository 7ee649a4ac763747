namespace Emberway;

public partial class AbilityEnchantment : OrvDefinition
{
    public string desc = "";
    public int playerReqLevel;
    public int maxLevel;
    public string nameTokenOverride = "";
    public string descTokenOverride = "";
    public AbilityEnchantment.Value[] values = [];
    public AbilityEnchantment.UpgradeCost[] upgradeCosts = [];
}
