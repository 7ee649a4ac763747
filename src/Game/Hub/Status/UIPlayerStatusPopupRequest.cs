namespace Emberway;

/// <summary>Opens the hero's status at a tab.</summary>
public sealed class UIPlayerStatusPopupRequest() : UIRequest(UISubType.PopupPlayerStatus, UIType.Popup)
{
    public PlayerStatusTab startingTab;
}
