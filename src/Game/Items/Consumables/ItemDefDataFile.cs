namespace Emberway;

public class ItemDefDataFile : BaseDataFile
{
    public float gemCostToGoldCostRatio = 8.3f;
    public ItemDef[] itemDefs = [];
}
