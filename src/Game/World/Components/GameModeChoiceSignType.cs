/*
 * Selects the sign of a GameModeChoiceNC, set separately from its gameMode.
 */
namespace Emberway;

public enum GameModeChoiceSignType
{
    Minigame = 0,
    Dungeon = 1,
    Fishing = 2,
}
