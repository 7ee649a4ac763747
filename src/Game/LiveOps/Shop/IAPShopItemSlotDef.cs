/*
 * Lists the items that belong to one shop slot, by index.
 */
namespace Emberway;

public partial class IAPShopItemSlotDef
{
    public int slotIndex;
    public IAPShopItemDef[] items = [];
}
