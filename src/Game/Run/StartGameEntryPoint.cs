namespace Emberway;

/// <summary>The place in the game from which a run was started.</summary>
public enum StartGameEntryPoint
{
    Main = 0,
    Emberprint = 1,
    DungeonScreen = 2,
    MinigameScreen = 3,
    VellTown = 4,
    RushSubScreen = 5,
    MapMode = 6,
    Tutorial = 7,
    Raid = 8,
}
