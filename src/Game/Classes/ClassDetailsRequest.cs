namespace Emberway;

/// <summary>Shows the class of an inventory card.</summary>
public sealed class ClassDetailsRequest() : UIRequest(UISubType.PopupClassDetails, UIType.Popup)
{
    public CmpInventoryItem? item;

    /// <summary>The list of the card, for the arrows.</summary>
    public CmpInventoryItem[] cards = [];
}
