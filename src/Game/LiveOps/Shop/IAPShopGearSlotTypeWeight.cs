/*
 * Gives one gear type its weight, as used in typeWeights lists.
 */
namespace Emberway;

public partial class IAPShopGearSlotTypeWeight
{
    public GearType gearType;
    public int weight;
}
