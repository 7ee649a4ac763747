namespace Emberway;

/// <summary>What stands on the shop's changing shelves, each until its own time.</summary>
public sealed class ShopStock
{
    public int itemsExpireUnixTimestamp;
    public IAPShopItemInst[] items = [];
    public int gearExpireUnixTimestamp;
    public IAPShopGearInst[] gear = [];
    public int chestsExpireUnixTimestamp;
    public IAPShopChestInst? freeChest;
    public IAPShopChestInst[] chests = [];
}
