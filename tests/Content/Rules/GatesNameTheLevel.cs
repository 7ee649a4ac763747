namespace Emberway.Tests.Content.Rules;

/// <summary>Where a gate leads into a dungeon, a hero below the level of its monsters is told that level on arrival, in every language.</summary>
public sealed class GatesNameTheLevel : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) => WrongCards().Concat(SilentGates(content));

    static IEnumerable<string> WrongCards() =>
        from dungeon in DefManager.dungeonsDefFile.dungeonDefs
        let level = Game.Def.AdventureMap.GetMapArea((int)dungeon.dungeonId)!.side.Difficulty.monsterLevel
        where level != dungeon.requiredPlayerLevel
        select $"{dungeon.dungeonId}: its monsters have level {level}, its card says {dungeon.requiredPlayerLevel}";

    static IEnumerable<string> SilentGates(WholeContent content) =>
        from node in Game.Def.AdventureMap.mapNodeDefs
        from gate in node!.allComponents.OfType<ClickWarpNC>()
        where gate.clickWarpDef?.warpType == ClickWarpType.Dungeon
        let level = DefManager.GetDungeonDef((DungeonId)gate.clickWarpDef!.defId)!.requiredPlayerLevel
        from table in content.Tables
        where !node.allComponents.OfType<EventNC>().Any(warning => Warns(warning, level, table.Value))
        select $"{node.mapSectionPath}: no {table.Key} text tells a hero below level {level} about the gate";

    static bool Warns(EventNC warning, int level, Dictionary<string, string> texts) =>
        warning.activationConditions.Exists(condition =>
            condition is { type: ConditionType.PlayerLevel, comparer: ConditionComparison.LessThan } && condition.requiredValue == level
        ) && texts.GetValueOrDefault(warning.uiOverlayParams?.textToken ?? "", "").Contains($"{level}");
}
