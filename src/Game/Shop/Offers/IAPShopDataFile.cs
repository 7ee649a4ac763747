namespace Emberway;

public class IAPShopDataFile : BaseDataFile
{
    public float goldToGemRatio = 0.00125f;
    public float gemToEnergyRatio = 5;
    public int dailyAdRevives = 5;
    public int dailyFreeBoosts = 1;
    public List<IAPShopSectionType> sectionDisplayOrder = [];
    public FreeItemsDef freeItems = new();
    public IAPShopGoldItemDef[] goldItems = [];
    public IAPShopEventCurrencyDef[] eventItems = [];
    public IAPShopEnergyItemDef[] energyItems = [];
    public IAPShopBlessingDef[] blessings = [];
    public IAPSpecialGear specialGear = new();
    public int itemExpireTimeMinutes;
    public IAPShopItemSlotDef[] itemSlots = [];
    public int gearExpireTimeMinutes;
    public IAPShopSlotWeights[] gearSlots = [];
    public IAPShopGearRarityCurrencyWeight[] gearRarityCurrencyTypeWeights = [];
    public int chestExpireTimeMinutes;
    public IAPShopChestWeights[] chestSlots = [];
    public IAPShopChestWeights freeChestSlot = new();
    public IAPShopFacebookDef facebookBonus = new();
    public IAPShopTwitterDef twitterBonus = new();
    public IAPShopAdWatchDef[] adWatchBonuses = [];
    public int adStackSize = 5;
    public int adExpireTimeMinutes = 1440;
    public int rewardedAdCount = 20;
    public IAPShopKeyItemDef[] goldExpansionDefs = [];
    public IAPShopKeyItemDef[] invExpansionDefs = [];
    public int randomRelicGemCost = 25;
    public int randomRelicCount = 1;

    Dictionary<int, IAPShopGoldItemDef> goldItemsById = [];

    public void Initialize()
    {
        DropEmpty(ref goldItems);
        DropEmpty(ref eventItems);
        DropEmpty(ref energyItems);
        DropEmpty(ref blessings);
        DropEmpty(ref itemSlots);
        DropEmpty(ref gearSlots);
        DropEmpty(ref gearRarityCurrencyTypeWeights);
        DropEmpty(ref chestSlots);
        DropEmpty(ref adWatchBonuses);
        DropEmpty(ref goldExpansionDefs);
        DropEmpty(ref invExpansionDefs);
        goldItemsById = goldItems.FirstBy(offer => offer.id);
        foreach (var offer in invExpansionDefs)
            offer.iapType = IAPShopKeyItemType.InventoryExpansion;
    }

    /// <summary>A catalogue from the server may have gaps in its lists.</summary>
    static void DropEmpty<T>(ref T[] offers)
        where T : class => offers = [.. offers.Where(offer => offer is not null)];

    public IAPShopGoldItemDef? GetGoldItem(int id) => goldItemsById.GetValueOrDefault(id);
}
