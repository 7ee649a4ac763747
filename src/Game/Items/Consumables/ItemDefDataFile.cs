/*
 * Holds the item defs, sorted by id for the def editor.
 */
namespace Emberway;

public class ItemDefDataFile : BaseDataFile
{
    public float gemCostToGoldCostRatio = 8.3f;
    public ItemDef[] itemDefs = [];

    public override void ProcessDataForDefEditor() => Sort(itemDefs, def => def.id);
}
