namespace Emberway;

/// <summary>One dialogue line and its callbacks.</summary>
public sealed class DialogueData
{
    /// <summary>The line's text, already in the player's language.</summary>
    public string preLocalizedText = "";
    public Character speaker = Character.None;
    public DialogMood mood = DialogMood.Normal;

    /// <summary>Characters per second; from 1 on it replaces the speaker's own speed.</summary>
    public int charsPerSecondOverride = -1;
    public float startDelay;

    /// <summary>Closes the window after this line.</summary>
    public bool oneShot;
    public bool autoNext;

    /// <summary>Called with the index of the answer, or -1 for a plain Next.</summary>
    public Action<int>? choiceCallback;
    public Action? onTypeComplete;
    public Action? onEnd;

    /// <summary>The possible answers; with two or more the player has to choose.</summary>
    public DialogueChoice[]? dialogueChoices;
    public int dialogFlag = -1;
    public int itemTurnInFlag = -1;
}
