namespace Emberway.Tests.Content.Rules;

/// <summary>Everything that leads off the road names an area that has a first section.</summary>
public sealed class DoorsLeadSomewhere : Rule
{
    static MapNodesDef TheMap => Game.Def.AdventureMap;

    public override IEnumerable<string> Broken(WholeContent content) =>
        from node in TheMap.mapNodeDefs
        from component in node!.allComponents
        where !Leads(component)
        select $"{node.mapSectionPath}: the {component.type} at {component.localPosition} leads nowhere";

    static bool Leads(NodeComponent component) =>
        component switch
        {
            SplitAreaChoiceNC { nodeChoicesIds: var ways } => ways.Count == 2 && ways.TrueForAll(id => TheMap.GetMapNode(id) is not null),
            WarpPortalNC { areaId: var area } => HasStart(area),
            GameModeChoiceNC { gameMode: GameModeChoice.MiniGame, miniGameId: var game } => HasStart(DefManager.GetMiniGameDef(game)?.areaId),
            GameModeChoiceNC { gameMode: GameModeChoice.Dungeon, dungeonId: var dungeon } => HasStart((int)dungeon)
                && DefManager.GetDungeonDef(dungeon) is not null,
            ClickWarpNC { clickWarpDef: { warpType: ClickWarpType.Minigame, defId: var game } } => HasStart(DefManager.GetMiniGameDef(game)?.areaId),
            ClickWarpNC { clickWarpDef: { warpType: ClickWarpType.Dungeon, defId: var dungeon } } => HasStart(dungeon)
                && DefManager.GetDungeonDef((DungeonId)dungeon) is not null,
            _ => true,
        };

    static bool HasStart(int? area) => area is { } id && TheMap.GetMapArea(id) is { environmentDef.start: not null };
}
