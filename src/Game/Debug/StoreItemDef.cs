/*
 * Plain data of one store item: its kind, id and prices.
 */
namespace Emberway;

public class StoreItemDef
{
    public int id;
    public StoreItemType type;
    public int typeDefId;
    public bool costsGems;
    public int goldCost;
    public int gemCost;
}
