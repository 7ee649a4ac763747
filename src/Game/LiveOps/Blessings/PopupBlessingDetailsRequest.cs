namespace Emberway;

/// <summary>Shows a blessing from the shop.</summary>
public sealed class PopupBlessingDetailsRequest() : UIRequest(UISubType.PopupBlessingDetails, UIType.Popup)
{
    public IAPShopBlessingDef? def;
}
