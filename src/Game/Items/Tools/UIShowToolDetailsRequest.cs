namespace Emberway;

/// <summary>Shows a tool.</summary>
public sealed class UIShowToolDetailsRequest() : UIRequest(UISubType.PopupToolDetails, UIType.Popup)
{
    public ToolInst? toolInst;

    /// <summary>The inventory card of the tool; null when the tool was just found.</summary>
    public CmpInventoryItem? cmpInventory;

    /// <summary>The list of the card, for the arrows.</summary>
    public CmpInventoryItem[] cards = [];
}
