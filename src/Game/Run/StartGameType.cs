namespace Emberway;

public enum StartGameType
{
    Adventure = 0,
    Dungeon = 1,
    VellTown = 2,
    Minigame = 3,
    NOT_USED_1 = 4,
    MapMode = 5,
    Raid = 6,
}
