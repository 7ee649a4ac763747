namespace Emberway;

// The shop, for a remote server. The game has its own stock.

public sealed class PurchaseMissingGoldAndComponentsRequest : AuthenticatedServerRequest
{
    public string fromUi = "";
    public long goldAmount;
}

public sealed class PurchaseMissingGoldAndComponentsResponse : BaseServerResponse
{
    public bool success;
    public long serverGoldBalance;
    public long serverGemBalance;
}

public sealed class GetAllIAPShopDataRequest : AuthenticatedServerRequest;

public sealed class GetAllIAPShopDataResponse : BaseServerResponse
{
    public bool success;
    public int itemExpireUnixTime;
    public IAPShopItemInst[] items = [];
    public int gearExpireUnixTime;
    public IAPShopGearInst[] gear = [];
    public IAPShopGearInst[] specialGear = [];
    public int chestExpireUnixTime;
    public IAPShopChestInst[] chests = [];
    public IAPShopChestInst? freeChest;
    public AdBonusData? adsData;
}

public sealed class RefreshIAPShopSectionRequest : AuthenticatedServerRequest
{
    public IAPShopSectionType sectionType;
}

public sealed class RefreshIAPShopSectionResponse : BaseServerResponse
{
    public bool success;
    public int expireUnixTime;
    public IAPShopSectionType sectionType;
    public IAPShopItemInst[] items = [];
    public IAPShopGearInst[] gear = [];
    public IAPShopChestInst[] chests = [];
    public IAPShopChestInst? freeChest;
    public AdBonusData? adsData;
}

public sealed class PurchaseGoldItemRequest : AuthenticatedServerRequest
{
    public int goldItemId;
}

public sealed class PurchaseGoldItemResponse : BaseServerResponse
{
    public bool success;
    public RewardData? rewardData;
}
