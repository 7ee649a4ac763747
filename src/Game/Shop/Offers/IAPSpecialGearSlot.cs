namespace Emberway;

public class IAPSpecialGearSlot
{
    public Rarity rarity = Rarity.Rare;
    public CurrencyType currency = CurrencyType.Gem;
    public int gearDefId = -1;
}
