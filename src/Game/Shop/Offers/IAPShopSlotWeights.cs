namespace Emberway;

public class IAPShopSlotWeights
{
    public IAPShopGearSlotTypeWeight[] typeWeights = [];
    public IAPShopGearRarityWeight[] rarityWeights = [];
}
