/*
 * Fills a shop offer window from a blessing's definition and lets the player buy it. SetContent
 * takes the definition from the request and writes the description once. Tick then renews the time
 * left and the button's state, as both can change while the window is open.
 */
namespace Emberway;

/// <summary>A blessing of the shop: what it does, how long, and how much of it the player still has.</summary>
public sealed class PopupBlessingDetails : OfferWindow
{
    IAPShopBlessingDef? curDef;

    protected override IIAPShopItem? Offer => curDef;

    public override void SetContent(UIRequest request)
    {
        curDef = (request as PopupBlessingDetailsRequest)?.def;
        // A request of another type, or a definition without a blessing, ends here before anything
        // is drawn.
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
        // Set again on every tick, so the button follows the blessing's lock without the window
        // being reopened.
        BuyButton_OrvButton.EnableButton(!blessing.IsLocked);
    }

    protected override void AskAgain() => UI.ShowBlessingDetailsPopup(curDef);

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
