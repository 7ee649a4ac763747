namespace Emberway;

public class IAPShopGearRarityWeight
{
    public Rarity rarity;
    public int weight;
    public int quantity;
}
