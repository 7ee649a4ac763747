namespace Emberway;

public class IAPShopGearIdWeight
{
    public int id;
    public int weight;
    public int quantity;
}
