namespace Emberway;

/// <summary>How a run ended.</summary>
public enum BattleSessionEndType
{
    Unknown = -1,
    Death = 0,
    Quit = 1,
    DungeonComplete = 2,
    CutScene = 3,
    RushComplete = 4,
}
