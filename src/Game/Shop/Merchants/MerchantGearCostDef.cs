namespace Emberway;

public class MerchantGearCostDef
{
    public CurrencyType type;
    public int weight;
    public float costPercentIncrease;
}
