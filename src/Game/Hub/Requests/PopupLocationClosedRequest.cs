namespace Emberway;

/// <summary>Nobody is at home there.</summary>
public sealed class PopupLocationClosedRequest() : UIRequest(UISubType.PopupLocationClosed, UIType.Popup)
{
    public int nodeDefId;
}
