/*
 * Indexes the dialogue trees by id when the data is enabled. Before that, and for None or an
 * unknown id, GetDialogueTreeById returns null.
 */
using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All dialogues.</summary>
public sealed class DialogueTreeData : OrvData
{
    public DialogueTree[] dialogueTrees = [];

    [JsonIgnore]
    public Dictionary<DialogueTreeId, DialogueTree> dialogueTreeLookup = [];

    /// <summary>
    /// Trees with the id None are left out, so they can't be found by id.
    /// </summary>
    protected override void OnEnable() =>
        dialogueTreeLookup = dialogueTrees.Where(tree => tree.dialogueTree != DialogueTreeId.None).FirstBy(def => def.dialogueTree);

    public DialogueTree? GetDialogueTreeById(DialogueTreeId id) => dialogueTreeLookup.GetValueOrDefault(id);
}
