namespace Emberway;

/// <summary>Shows a chest and its possible contents.</summary>
public sealed class UIChestDetailsRequest() : UIRequest(UISubType.PopupChestDetails, UIType.Popup)
{
    public ChestInst? chest;
    public bool showButtons;
    public Action? buyCallback;
    public string buyCost = "";
    public CurrencyType costType;
}
