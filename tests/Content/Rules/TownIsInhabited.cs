namespace Emberway.Tests.Content.Rules;

/// <summary>Everybody who has a house in the town lives there or can be met on a road, and has something to offer or to say.</summary>
public sealed class TownIsInhabited : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var met = Game
            .Def.AdventureMap.nodeIdLookup!.Values.SelectMany(node => node.playerControls)
            .Where(control => control.controlTypes.Contains(PlayerControlNC.PlayerControlType.NPCStateChange))
            .Select(control => control.chara)
            .ToHashSet();
        var nodes = Game.Def.vellTownDef.nodes;
        foreach (var node in nodes)
        {
            if (!node.homeAtFirst && !met.Contains(node.resident))
                yield return $"{node.resident} never comes home to house {node.id}";
            if (Game.Def.charDefs.GetChar(node.resident) is null)
                yield return $"House {node.id} belongs to {node.resident}, who has no name";
            if (node.type == VellTownNodeType.Merchant && DefManager.GetMerchDef(node.defId) is null)
                yield return $"House {node.id} is shop {node.defId}, which does not exist";
            foreach (var tree in (DialogueTreeId[])[node.greeting, node.talk])
            {
                if (tree != DialogueTreeId.None && Game.Def.dialogueTreeData.GetDialogueTreeById(tree) is null)
                    yield return $"In house {node.id} somebody wants to say {tree}, which does not exist";
            }
        }
        foreach (var stranger in met.Where(chara => !nodes.Exists(node => node.resident == chara)))
            yield return $"{stranger} is sent home from the road, but has no house";
    }
}
