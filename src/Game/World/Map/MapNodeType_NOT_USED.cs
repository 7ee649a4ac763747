namespace Emberway;

/// <summary>The purpose of a node. The odd name is kept because content uses it.</summary>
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
