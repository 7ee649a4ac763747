/*
 * Groups the weights for choosing a slot's gear type and rarity.
 */
namespace Emberway;

public partial class IAPShopSlotWeights
{
    public IAPShopGearSlotTypeWeight[] typeWeights = [];
    public IAPShopGearRarityWeight[] rarityWeights = [];
}
