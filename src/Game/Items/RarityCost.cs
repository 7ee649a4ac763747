namespace Emberway;

public class RarityCost
{
    public Rarity rarity = Rarity.Rare;
    public CurrencyType currencyType = CurrencyType.Gem;
    public int baseCost;
    public float growthCost;
}
