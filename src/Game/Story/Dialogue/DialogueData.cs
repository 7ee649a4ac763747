namespace Emberway;

/// <summary>One spoken line, and who wants to hear of it.</summary>
public sealed class DialogueData
{
    /// <summary>In the player's language already.</summary>
    public string preLocalizedText = "";
    public Character speaker = Character.None;
    public DialogMood mood = DialogMood.Normal;

    /// <summary>From 1 on, in place of the speaker's own speed.</summary>
    public int charsPerSecondOverride = -1;
    public float startDelay;

    /// <summary>The window closes after this line.</summary>
    public bool oneShot;
    public bool autoNext;

    /// <summary>Told the answer's place, or -1 for a plain Next.</summary>
    public Action<int>? choiceCallback;
    public Action? onTypeComplete;
    public Action? onEnd;

    /// <summary>From two on the player has to choose.</summary>
    public DialogueChoice[]? dialogueChoices;
    public int dialogFlag = -1;
    public int itemTurnInFlag = -1;
}
