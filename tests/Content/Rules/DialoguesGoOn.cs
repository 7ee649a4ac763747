namespace Emberway.Tests.Content.Rules;

public sealed class DialoguesGoOn : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var tree in Game.Def.dialogueTreeData.dialogueTrees)
        {
            bool LeadsNowhere(DialogueSubNode link) => !tree.nodes.Exists(node => node.id == link.nodeId);
            foreach (var link in tree.topNodes.Where(LeadsNowhere))
                yield return $"{tree.dialogueTree} begins with line {link.nodeId}, which does not exist";
            foreach (var node in tree.nodes)
            foreach (var link in node.subNodes.Where(LeadsNowhere))
                yield return $"{tree.dialogueTree}: after {node.NodeIdentifier(link.priority, link.weight)} comes line {link.nodeId}, which does not exist";
            foreach (var node in tree.nodes.Where(node => !content.Texts.Contains(node.token)))
                yield return $"{tree.dialogueTree}: there is no text \"{node.token}\"";
        }
    }
}
