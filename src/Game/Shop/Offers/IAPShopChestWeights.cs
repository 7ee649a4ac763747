namespace Emberway;

public class IAPShopChestWeights
{
    public IAPShopGearSlotTypeWeight[] typeWeights = [];
    public IAPShopGearIdWeight[] idWeights = [];
}
