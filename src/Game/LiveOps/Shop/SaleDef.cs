/*
 * Holds one sale, whose saleAmount is a percentage that SalesDef applies.
 */
namespace Emberway;

public class SaleDef
{
    public bool isAmountBonus = true;
    public int saleAmount = 20;
    public ServerTimeSpans timeSpans = new();
}
