namespace Emberway;

public partial class DungeonDefsFile : BaseDataFile
{
    public float gemCostPerSecond = 1;
    public DungeonDef[] dungeonDefs = [];
}
