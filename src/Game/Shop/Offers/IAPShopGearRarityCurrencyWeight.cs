namespace Emberway;

public class IAPShopGearRarityCurrencyWeight
{
    public Rarity rarity;
    public int weight;
    public CurrencyType currencyType;
}
