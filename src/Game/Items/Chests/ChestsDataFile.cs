namespace Emberway;

public partial class ChestsDataFile : BaseDataFile
{
    public float gemCostPerSecond;
    public ChestDef[] chestDefs = [];
    public ChestDistanceEventDef[] chestEventDefs = [];
}
