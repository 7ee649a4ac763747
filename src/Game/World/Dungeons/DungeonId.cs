namespace Emberway;

/// <summary>Each dungeon has the id of its area.</summary>
public enum DungeonId
{
    GoblinFortress = 7,
    ForestTemple = 15,
    DoomCastle = 20,
}
