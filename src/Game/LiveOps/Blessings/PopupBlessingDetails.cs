/*
 * Shows a shop offer for a blessing and buys it through the common offer window. SetContent takes
 * the definition from the request and fills in the text, then Tick keeps the time and the buy
 * button up to date. Without a blessing, both leave the window's content as it is.
 */
namespace Emberway;

/// <summary>The details of a blessing in the shop: effect, duration, and the remaining time if the player has it already.</summary>
public sealed class PopupBlessingDetails : OfferWindow
{
    IAPShopBlessingDef? curDef;

    protected override IIAPShopItem? Offer => curDef;

    public override void SetContent(UIRequest request)
    {
        // A request of another type gives null, which the check below catches.
        curDef = (request as PopupBlessingDetailsRequest)?.def;
        if (curDef?.Blessing is not { } blessing)
            return;
        ShowOffer($"{blessing.LocalizedDesc}\n{blessing.DurationText}");
        ShowTimeLeft();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        ShowTimeLeft();
    }

    void ShowTimeLeft()
    {
        if (curDef?.Blessing is not { } blessing)
            return;
        Duration_UILabel.Text = blessing.TimeLeftText;
        // Repeated with each tick, so the button becomes usable as soon as the player reaches the
        // required level.
        BuyButton_OrvButton.EnableButton(!blessing.IsLocked);
    }

    protected override void AskAgain() => UI.ShowBlessingDetailsPopup(curDef);

    /// <summary>
    /// Needs curDef. Sends fromShop and the sale, so that the server can tell this purchase from
    /// one at the alchemist, which calls the same function. The metric is sent only for a reply
    /// with success.
    /// </summary>
    protected override void Buy() =>
        Ask<BlessingActivateResponse>(
            new BlessingActivateRequest
            {
                function = "BlessingService.PurchaseBlessing",
                blessingId = curDef!.blessingDefId,
                fromShop = true,
                salesDef = curDef.salesDef,
            },
            reply => reply.success,
            _ => MetricManager.Submit(MetricType.NOT_USED_16, "EffectId", curDef!.blessingDefId)
        );
}
