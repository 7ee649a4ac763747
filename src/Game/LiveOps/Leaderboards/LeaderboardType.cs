/*
 * Selects the kind of ranking, which decides how its defId and score are read.
 */
namespace Emberway;

public enum LeaderboardType
{
    Minigame = 0,
    Dungeon = 1,
    Fishing = 2,
    Distance = 3,
}
