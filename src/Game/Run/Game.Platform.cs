/*
 * Posts the distance run as a score, except in raids; without current stats it is posted too.
 */
namespace Emberway;

public sealed partial class Game
{
    static void PostDistance(int distance)
    {
        if (currentStats?.gameType != StartGameType.Raid)
            PlatformManager.PostDistanceRanScore(distance);
    }
}
