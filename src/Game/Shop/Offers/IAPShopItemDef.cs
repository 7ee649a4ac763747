namespace Emberway;

public class IAPShopItemDef
{
    public int weight;
    public int itemDefId;
    public int maxStackAmount;
    public int stackQuantity;
    public SalesDef salesDef = new();
}
