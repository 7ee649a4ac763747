namespace Emberway;

public sealed class DialogueSeenTracker
{
    public DialogueTreeId dialogueTreeId;
    public int dialogueId;
}
