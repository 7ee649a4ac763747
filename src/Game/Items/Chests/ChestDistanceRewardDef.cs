namespace Emberway;

public class ChestDistanceRewardDef
{
    public int distance;
    public int chestDefId;
    public string iconName = "";
}
