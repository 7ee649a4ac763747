namespace Emberway;

/// <summary>Places off the normal road, in a real run that has been warped there: <c>Look place barn -at 6 out.png</c>.</summary>
public sealed class PlaceExhibit() : RunExhibit(places)
{
    static readonly Dictionary<string, Action<ScreenHUD>> places = new()
    {
        ["barn"] = _ => GoTo(250),
        ["clearing"] = _ => GoTo(450),
        ["pedlars"] = _ => GoTo(350),
        ["landing"] = _ => GoTo(550),
        ["range"] = _ => SideModes.EnterMinigame(0),
        ["chests"] = _ => SideModes.EnterMinigame(1),
        ["mine"] = _ => SideModes.EnterMinigame(2),
        ["turning"] = _ =>
        {
            PlayerManager.DiscoverMinigame(0, null);
            GoTo(452);
        },
        ["lodge"] = _ => GoTo(1050),
        ["bench"] = _ => GoTo(950),
        ["fork"] = _ => GoTo(850),
        ["ring"] = _ => GoTo(650),
        ["well"] = _ => GoTo(1250),
        ["temple"] = _ => SideModes.EnterDungeon(DungeonId.ForestTemple),
        ["castle"] = _ => SideModes.EnterDungeon(DungeonId.DoomCastle),
        ["dunes"] = _ => Game.WarpToArea(Map.CurrentMap!.GetMapArea((int)RushId.ShiftingSands)!),
        ["cloister"] = _ => Game.WarpToArea(Map.CurrentMap!.GetMapArea((int)RushId.RuinedTemple)!),
        ["fortress"] = _ => SideModes.EnterDungeon(DungeonId.GoblinFortress),
    };

    public override string Kind => "place";

    static void GoTo(int node) => Game.WarpToNode(Map.CurrentMap!.GetMapNode(node)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
}
