/*
 * Names a side mode; GameModeChoiceNC.EnterAtOnce treats any value other than MiniGame and Dungeon
 * as fishing.
 */
namespace Emberway;

public enum GameModeChoice
{
    MiniGame = 0,
    Dungeon = 1,
    Fishing = 2,
}
