namespace Emberway;

/// <summary>A key item that the shop offers.</summary>
public sealed class PopupKeyItemDetailsRequest() : UIRequest(UISubType.PopupKeyItemDetails, UIType.Popup)
{
    public IAPShopKeyItemDef? def;
}
