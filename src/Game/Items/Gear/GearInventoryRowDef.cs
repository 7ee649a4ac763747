namespace Emberway;

public partial class GearInventoryRowDef
{
    public CurrencyType currencyType;
    public int cost;
}
