namespace Emberway;

/// <summary>An item, with the buttons that are wanted.</summary>
public sealed class UIItemDetailsRequest() : UIRequest(UISubType.PopupItemDetails, UIType.Popup)
{
    public CharacterClassInst? characterClass;
    public bool showSell;
    public bool showUse;
    public CmpInventoryItem? inventoryItem;

    /// <summary>The list it stands in, to turn to its neighbours.</summary>
    public CmpInventoryItem[] cards = [];

    public ItemInst? item;

    /// <summary>With it there is a button to buy.</summary>
    public Action? buyCallback;
    public CurrencyType currencyType;

    /// <summary>Price and count as they are shown.</summary>
    public string cost = "";
    public string quantity = "";
}
