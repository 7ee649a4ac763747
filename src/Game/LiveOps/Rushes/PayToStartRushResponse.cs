/*
 * Brings the new rush state; costWasFree decides whether a payment is reported and heard.
 */
namespace Emberway;

public sealed class PayToStartRushResponse : BaseServerResponse
{
    public PlayerRushInstance? playerRushInstance;
    public long newGemBalance;
    public bool costWasFree;
    public bool success;
}
