namespace Emberway;

public enum ClickWarpType
{
    Minigame = 0,
    Dungeon = 1,
    Fishing = 2,
}
