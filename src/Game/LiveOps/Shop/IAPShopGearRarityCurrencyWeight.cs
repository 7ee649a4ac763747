/*
 * Gives a pair of rarity and currency type its weight.
 */
namespace Emberway;

public partial class IAPShopGearRarityCurrencyWeight
{
    public Rarity rarity;
    public int weight;
    public CurrencyType currencyType;
}
