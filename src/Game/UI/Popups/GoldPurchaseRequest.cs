namespace Emberway;

/// <summary>Asks the player to confirm a price, which is shown on the button. The callback takes the payment.</summary>
public sealed class GoldPurchaseRequest : ConfirmRequest
{
    public Action<int>? purchaseCallBack;
    public int purchaseCost = -1;

    public override ConfirmRequestType RequestType => ConfirmRequestType.GoldPurchase;
}
