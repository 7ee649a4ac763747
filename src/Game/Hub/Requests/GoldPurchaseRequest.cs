namespace Emberway;

/// <summary>Asks whether something is worth its price, which stands on the button. Who is called pays it.</summary>
public sealed class GoldPurchaseRequest : ConfirmRequest
{
    public Action<int>? purchaseCallBack;
    public int purchaseCost = -1;

    public override ConfirmRequestType RequestType => ConfirmRequestType.GoldPurchase;
}
