/*
 * Holds what a run gathers in its fights, starting anew with each GameStats.
 */
namespace Emberway;

public sealed partial class GameStats
{
    public BattleSessionStats sessionStats = new();
    public float damageDealt;
    public int kills;
}
