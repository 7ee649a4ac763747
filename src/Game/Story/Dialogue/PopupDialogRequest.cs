namespace Emberway;

/// <summary>A dialogue line of a character.</summary>
public sealed class PopupDialogRequest() : UIRequest(UISubType.PopupDialog, UIType.Popup)
{
    public DialogueData? data;
}
