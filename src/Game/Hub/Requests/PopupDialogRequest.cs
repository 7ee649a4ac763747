namespace Emberway;

/// <summary>A line that somebody speaks.</summary>
public sealed class PopupDialogRequest() : UIRequest(UISubType.PopupDialog, UIType.Popup)
{
    public DialogueData? data;
}
