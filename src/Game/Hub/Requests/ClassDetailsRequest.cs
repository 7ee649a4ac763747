namespace Emberway;

/// <summary>A class, by its card.</summary>
public sealed class ClassDetailsRequest() : UIRequest(UISubType.PopupClassDetails, UIType.Popup)
{
    public CmpInventoryItem? item;

    /// <summary>The list it stands in, to turn to its neighbours.</summary>
    public CmpInventoryItem[] cards = [];
}
