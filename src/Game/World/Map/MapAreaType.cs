/*
 * Sorts areas into kinds; an area that sets none is Normal, the zero value.
 */
namespace Emberway;

public enum MapAreaType
{
    Normal = 0,
    Dungeon = 1,
    Minigame = 2,
    Fishing = 3,
    Rush = 4,
}
