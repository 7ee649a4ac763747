namespace Emberway;

/// <summary>Says that nobody is at home in a house of the town.</summary>
public sealed class PopupLocationClosedRequest() : UIRequest(UISubType.PopupLocationClosed, UIType.Popup)
{
    public int nodeDefId;
}
