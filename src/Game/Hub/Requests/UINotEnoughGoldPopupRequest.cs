namespace Emberway;

/// <summary>Gems in place of the gold that is missing.</summary>
public sealed class UINotEnoughGoldPopupRequest() : UIRequest(UISubType.PopupNotEnoughGold, UIType.Popup)
{
    /// <summary>The view that asks.</summary>
    public string fromUi = "";

    /// <summary>How much is missing.</summary>
    public long goldAmount;
    public Action? retryPurchaseCallback;
    public Action? notEnoughGemsCallback;
}
