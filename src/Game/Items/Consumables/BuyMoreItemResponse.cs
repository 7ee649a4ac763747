/*
 * Reports whether the purchase succeeded, with new balances and perhaps a stack.
 */
namespace Emberway;

public sealed class BuyMoreItemResponse : BaseServerResponse
{
    public bool success;
    public long newGoldBalance;
    public long newGemBalance;
    public ItemInst? itemInst;
}
