namespace Emberway;

/// <summary>A tool.</summary>
public sealed class UIShowToolDetailsRequest() : UIRequest(UISubType.PopupToolDetails, UIType.Popup)
{
    public ToolInst? toolInst;

    /// <summary>Its card; none when it was just found.</summary>
    public CmpInventoryItem? cmpInventory;

    /// <summary>The list it stands in, to turn to its neighbours.</summary>
    public CmpInventoryItem[] cards = [];
}
