namespace Emberway;

/// <summary>A talk that branches by answers and by what has happened.</summary>
public partial class DialogueTree : OrvData
{
    public string dialogueTreeTokenPrefix = "";
    public DialogueTreeId dialogueTree;
    public List<DialogueNode> nodes = [];
    public List<DialogueSubNode> topNodes = [];
}
