namespace Emberway;

public class MerchantGearChoiceDef
{
    public Rarity rarity;
    public int weight;
    public MerchantGearCostDef[] costs = [];
}
