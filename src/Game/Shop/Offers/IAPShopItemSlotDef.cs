namespace Emberway;

public class IAPShopItemSlotDef
{
    public int slotIndex;
    public IAPShopItemDef[] items = [];
}
