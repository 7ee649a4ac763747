namespace Emberway;

/// <summary>Opens the entrance of a minigame or a dungeon.</summary>
public sealed class UIMiniEntranceRequest() : UIRequest(UISubType.SubScreenMiniEntrance, UIType.SubScreen)
{
    public CmpGameInfo.Type infoType;
    public Action? onLeave;
    public Action? onStart;
    public MinigameDef? minigameDef;
    public MinigameInst? minigameInst;
    public DungeonDef? dungeonDef;
    public DungeonInst? dungeonInst;
}
