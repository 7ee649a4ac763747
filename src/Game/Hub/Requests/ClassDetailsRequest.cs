namespace Emberway;

/// <summary>A class, by its card.</summary>
public sealed class ClassDetailsRequest() : UIRequest(UISubType.PopupClassDetails, UIType.Popup)
{
    public CmpInventoryItem? item;
}
