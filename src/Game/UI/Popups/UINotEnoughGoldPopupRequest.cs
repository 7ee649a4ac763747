namespace Emberway;

/// <summary>Offers the missing gold of a purchase for gems.</summary>
public sealed class UINotEnoughGoldPopupRequest() : UIRequest(UISubType.PopupNotEnoughGold, UIType.Popup)
{
    /// <summary>The view that makes the request.</summary>
    public string fromUi = "";

    /// <summary>The missing gold.</summary>
    public long goldAmount;
    public Action? retryPurchaseCallback;
    public Action? notEnoughGemsCallback;
}
