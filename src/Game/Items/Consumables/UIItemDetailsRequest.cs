namespace Emberway;

/// <summary>Shows an item with the chosen buttons.</summary>
public sealed class UIItemDetailsRequest() : UIRequest(UISubType.PopupItemDetails, UIType.Popup)
{
    public CharacterClassInst? characterClass;
    public bool showSell;
    public bool showUse;
    public CmpInventoryItem? inventoryItem;

    /// <summary>The list of the card, for the arrows.</summary>
    public CmpInventoryItem[] cards = [];

    public ItemInst? item;

    /// <summary>When set, the window has a buy button.</summary>
    public Action? buyCallback;
    public CurrencyType currencyType;

    /// <summary>The price and count, as texts.</summary>
    public string cost = "";
    public string quantity = "";
}
