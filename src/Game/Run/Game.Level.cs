namespace Emberway;

public sealed partial class Game
{
    public static StartGameParams? currentStartGameParams;

    /// <summary>Where the hero goes on after a side mode.</summary>
    public static MapNodeDef? nodeToWarpBackTo;

    /// <summary>A detour that leads nowhere: the hero goes on at the area's end.</summary>
    public static void SkipCurrentDungeon(int areaId) => nodeToWarpBackTo = Map.CurrentMap?.GetMapArea(areaId)?.environmentDef?.end;
}
