namespace Emberway;

public partial class RushDefsFile : BaseDataFile
{
    public float gemCostPerSecond = 1;
    public int requiredRaidLevel = 10;
    public RushDef[] rushDefs = [];
}
