/*
 * Holds the shop's items in one array, empty by default.
 */
namespace Emberway;

public class StoreItemsDataFile : BaseDataFile
{
    public StoreItemDef[] storeItemDefs = [];
}
