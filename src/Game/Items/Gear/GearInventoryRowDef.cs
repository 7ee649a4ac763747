/*
 * Sets a row's price; an unset currency means Gold, the enum's zero.
 */
namespace Emberway;

public class GearInventoryRowDef
{
    public CurrencyType currencyType;
    public int cost;
}
