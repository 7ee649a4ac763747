namespace Emberway;

/// <summary>Several dialogue lines of one character.</summary>
public sealed class PopupDialogChainRequest() : UIRequest(UISubType.PopupDialog, UIType.Popup)
{
    public Character character = Character.None;
    public string[] messages = [];
    public Action? onFinish;
    public DialogMood mood = DialogMood.Normal;
}
