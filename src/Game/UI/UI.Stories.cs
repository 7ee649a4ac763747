namespace Emberway;

/// <summary>Who speaks, tips and long texts.</summary>
public static partial class UI
{
    public static void ShowDialogPopup(DialogueData dialogueData) => PopupRequests.Enqueue(new PopupDialogRequest { data = dialogueData });

    public static void ShowDialogPopup(Character character, params string[] messages) => Game.StartCR(ShowDialogPopupCR(character, messages));

    public static void ShowDialogChainPopup(Character character, string[] messages, Action? onFinish = null, DialogMood mood = DialogMood.Normal) =>
        PopupRequests.Enqueue(new PopupDialogChainRequest { character = character, messages = messages, onFinish = onFinish, mood = mood });

    /// <summary>Line after line in one window, and ends with it; somebody may close that early.</summary>
    /// <param name="messages">In the player's language already.</param>
    public static IEnumerator ShowDialogPopupCR(Character character, params string[] messages)
    {
        if (messages.Length == 0)
            yield break;
        var finished = false;
        ShowDialogChainPopup(character, messages, () => finished = true);
        yield return Wait.While(() => !finished && (PopupRequests.Any(request => request.subType == UISubType.PopupDialog) || IsPopupActive(UISubType.PopupDialog)));
    }

    public static void ShowTipPopup(PopupTipContent content)
    {
        (content.subType, content.type) = (UISubType.PopupTip, UIType.Popup);
        PopupRequests.Enqueue(content);
    }

    /// <param name="returnTo">Asked for again when the text has been closed.</param>
    public static void ShowTextReaderPopup(string title, string assetToRead, UIRequest? returnTo = null) =>
        PopupRequests.Enqueue(new UITextReaderRequest { title = title, textAssetName = assetToRead, returnTo = returnTo });
}
