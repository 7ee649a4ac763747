namespace Emberway;

/// <summary>A blessing that the shop offers.</summary>
public sealed class PopupBlessingDetailsRequest() : UIRequest(UISubType.PopupBlessingDetails, UIType.Popup)
{
    public IAPShopBlessingDef? def;
}
