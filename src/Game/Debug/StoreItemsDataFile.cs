/*
 * Holds the store items in one array, empty by default.
 */
namespace Emberway;

public partial class StoreItemsDataFile : BaseDataFile
{
    public StoreItemDef[] storeItemDefs = [];
}
