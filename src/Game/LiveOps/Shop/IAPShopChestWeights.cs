/*
 * Groups the weights for choosing gear by slot type and by id.
 */
namespace Emberway;

public partial class IAPShopChestWeights
{
    public IAPShopGearSlotTypeWeight[] typeWeights = [];
    public IAPShopGearIdWeight[] idWeights = [];
}
