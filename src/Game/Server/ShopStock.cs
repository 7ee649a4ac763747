namespace Emberway;

/// <summary>The changing goods of the shop, with the time at which each part expires.</summary>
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
