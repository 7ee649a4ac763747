/*
 * Describes one cost option: a currency, a weight and a percentage.
 */
namespace Emberway;

public partial class MerchantGearCostDef
{
    public CurrencyType type;
    public int weight;
    public float costPercentIncrease;
}
