/*
 * Brings the player's rush state, which is used only if success is true.
 */
namespace Emberway;

public sealed class GetPlayerRushResponse : BaseServerResponse
{
    public PlayerRushInstance? playerRushInstance;
    public bool success;
}
