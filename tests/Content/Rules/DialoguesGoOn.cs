namespace Emberway.Tests.Content.Rules;

public sealed class DialoguesGoOn : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var tree in Game.Def.dialogueTreeData.dialogueTrees)
        {
            var links = tree.topNodes.Concat(tree.nodes.SelectMany(node => node.subNodes));
            foreach (var link in links.Where(link => !tree.nodes.Exists(node => node.id == link.nodeId)))
                yield return $"{tree.dialogueTree} leads to line {link.nodeId}, which does not exist";
            foreach (var node in tree.nodes.Where(node => !content.Texts.Contains(node.token)))
                yield return $"{tree.dialogueTree}: there is no text \"{node.token}\"";
        }
    }
}
