namespace Emberway;

/// <summary>How the hero fares.</summary>
public sealed class UIPlayerStatusPopupRequest() : UIRequest(UISubType.PopupPlayerStatus, UIType.Popup)
{
    public PlayerStatusTab startingTab;
}
