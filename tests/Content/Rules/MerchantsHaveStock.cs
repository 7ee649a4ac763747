namespace Emberway.Tests.Content.Rules;

public sealed class MerchantsHaveStock : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var (place, shop) in content.All<MerchantShopDef>())
        {
            foreach (var item in shop.itemIdChances.Where(chance => DefManager.GetItemDef(chance.id) is null))
                yield return $"{place} sells item {item.id}, which does not exist";
            foreach (var part in shop.toolModIdChances.Where(chance => DefManager.GetToolModDef<ToolModDef>(chance.id) is null))
                yield return $"{place} sells tool part {part.id}, which does not exist";
            foreach (var key in shop.keyItemChances.Where(chance => DefManager.GetKeyItemDef(chance.id) is null))
                yield return $"{place} sells key item {key.id}, which does not exist";
            if (shop.treeId != DialogueTreeId.None && !Array.Exists(Game.Def.dialogueTreeData.dialogueTrees, tree => tree.dialogueTree == shop.treeId))
                yield return $"{place} has nothing to say: there is no dialogue {shop.treeId}";
        }
        foreach (var place in DefManager.ruzadoDefFile.nodeDefs.Where(place => !HoldsTrader(place.mapNodeId)))
            yield return $"the trader can't stand at node {place.mapNodeId}: its section has no place for him";
    }

    static bool HoldsTrader(int node) =>
        Game.Def.AdventureMap.GetMapNode(node)?.allComponents.Exists(thing => thing is ClickableNC { clickType: ClickableNC.ClickableType.Ruzado }) == true;
}
