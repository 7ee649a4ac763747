using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>A dialogue that branches by the player's answers and by conditions.</summary>
public class DialogueTree : OrvData
{
    public string dialogueTreeTokenPrefix = "";
    public DialogueTreeId dialogueTree;
    public List<DialogueNode> nodes = [];
    public List<DialogueSubNode> topNodes = [];

    [JsonIgnore]
    Dictionary<int, DialogueNode> _nodeLookup = [];

    public void Init() => _nodeLookup = nodes.FirstBy(node => node.id);

    public DialogueNode? GetNodeById(int id) => _nodeLookup.GetValueOrDefault(id);

    /// <summary>The tokens of all lines of the dialogue in the current language.</summary>
    public IReadOnlyList<string> GetRawTokens() => dialogueTreeTokenPrefix == "" ? [] : LocalizationManager.GetTokensBeginningWith(dialogueTreeTokenPrefix);
}
