/*
 * Asks the server to start a run, whether paid or free.
 */
namespace Emberway;

public sealed class PayToStartRushRequest : AuthenticatedServerRequest
{
    public PlayerRushInstance? playerRushInstance;
}
