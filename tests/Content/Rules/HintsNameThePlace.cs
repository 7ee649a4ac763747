namespace Emberway.Tests.Content.Rules;

/// <summary>The hint where to find a minigame or a dungeon names the resting place at which its door stands.</summary>
public sealed class HintsNameThePlace : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from node in Game.Def.AdventureMap.mapNodeDefs
        from door in node!.allComponents.OfType<ClickWarpNC>()
        let token = door.clickWarpDef switch
        {
            { warpType: ClickWarpType.Minigame, defId: var game } => $"minigame_hint_{game}",
            { warpType: ClickWarpType.Dungeon, defId: var dungeon } => $"area_hint_{dungeon}",
            _ => null,
        }
        where token is not null && !Game.TEXT(token).Contains(node.OutpostName)
        select $"{token} doesn't name {node.OutpostName}, where the door is";
}
