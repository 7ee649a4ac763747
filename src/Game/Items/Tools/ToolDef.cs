namespace Emberway;

public partial class ToolDef
{
    public int id;
    public bool disabled;
    public int[] modificationDefIds = [];
    public List<DelayedSoundFX> useSounds = [];
    public int goldUpgradeBaseCost;
    public int goldUpgradeGrowthCost;
    public UpgradeDef upgradeData = new();
    public string onUseAnimation = "tool_";
}
