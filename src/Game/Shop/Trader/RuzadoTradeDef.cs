/*
 * Holds the data of one trade; a requiredVisitedAreaId of -1 means that no visit is needed, and
 * lower sortOrder values are listed first.
 */
namespace Emberway;

public class RuzadoTradeDef
{
    public int id;
    public int itemId;
    public int itemCount;
    public int minTradeLimit;
    public int maxTradeLimit;
    public CurrencyType currencyType;
    public int cost;
    public RewardDef reward = new();
    public int requiredVisitedAreaId = -1;
    public int sortOrder;
}
