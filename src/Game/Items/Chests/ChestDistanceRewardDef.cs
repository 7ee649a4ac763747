namespace Emberway;

public partial class ChestDistanceRewardDef
{
    public int distance;
    public int chestDefId;
    public string iconName = "";
}
