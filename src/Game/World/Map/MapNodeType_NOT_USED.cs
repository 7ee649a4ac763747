namespace Emberway;

/// <summary>What a node is for. The odd name is old, and content knows it.</summary>
public enum MapNodeType_NOT_USED
{
    Normal = 0,
    Outpost = 1,
    AreaSplit = 2,
    WarpZone = 3,
    GameModeChoice = 4,
    FishingNook = 5,
    Minigame = 6,
    WorldEnd = 1000,
}
