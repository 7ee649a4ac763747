namespace Emberway;

/// <summary>Shows a key item from the shop.</summary>
public sealed class PopupKeyItemDetailsRequest() : UIRequest(UISubType.PopupKeyItemDetails, UIType.Popup)
{
    public IAPShopKeyItemDef? def;
}
