/*
 * Carries a run's result to the server; Rushes.Settle fills it once per run.
 */
namespace Emberway;

public sealed class EndRushRequest : AuthenticatedServerRequest
{
    public PlayerRushInstance? playerRushInstance;
    public RushId rushDefId;
    public int playerLevel;
    public bool died;
    public bool completed;
}
