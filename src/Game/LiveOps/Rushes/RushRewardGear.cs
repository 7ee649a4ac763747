namespace Emberway;

public partial class RushRewardGear
{
    public int gearDefId;
    public int weight;
    public bool isExclusive;
}
