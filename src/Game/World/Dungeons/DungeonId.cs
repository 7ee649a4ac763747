namespace Emberway;

/// <summary>A dungeon is known by the id of its area.</summary>
public enum DungeonId
{
    GoblinFortress = 7,
    ForestTemple = 15,
    DoomCastle = 20,
}
