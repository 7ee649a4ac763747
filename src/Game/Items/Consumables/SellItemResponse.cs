/*
 * Brings back a sale's outcome: a success flag and the new gold balance.
 */
namespace Emberway;

public sealed class SellItemResponse : BaseServerResponse
{
    public bool success;
    public long newGoldBalance;
}
