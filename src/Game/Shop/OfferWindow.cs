using Emberway.Utils;

namespace Emberway;

/// <summary>
/// A window with the details of a shop offer and a button to buy it. It can't be closed while the purchase waits for the server's reply.
/// </summary>
public abstract class OfferWindow : UIWindow
{
    protected const int Fireworks = 6;
    protected const float FireworkDelay = 0.2f;

    OrvButton Close_OrvButton = null!;
    protected OrvButton BuyButton_OrvButton = null!;
    OrvLabel BuyButtonLabel_OrvLabel = null!;
    UISprite BuyButtonIcon_UISprite = null!;
    protected UILabel ItemName_UILabel = null!;
    UISprite ItemFrame_UISprite = null!;
    protected UISprite ItemIcon_UISprite = null!;
    protected UILabel DescriptionLabel_UILabel = null!;

    /// <summary>Below the description: the remaining time, or what the player lacks.</summary>
    protected UILabel Duration_UILabel = null!;

    OrvUIAnim Spinner_OrvUIAnim = null!;

    readonly OrvSprite iconFlash = new();
    protected bool inServerRequest;

    /// <summary>The price that the window shows.</summary>
    int priceShown;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.MidLeft;
        Close_OrvButton.Subscribe(Back);
        BuyButton_OrvButton.Subscribe(BuyClicked, SoundFXType.UiClickPositive);
        CloseOnDim();
        iconFlash.Init(ItemIcon_UISprite);
    }

    protected abstract IIAPShopItem? Offer { get; }

    protected override void Back()
    {
        if (!inServerRequest)
            Close();
    }

    protected void ShowOffer(string description)
    {
        if (Offer is not { } offer)
            return;
        iconFlash.Clear();
        ItemName_UILabel.Text = offer.GetIAPShopName();
        ItemIcon_UISprite.Show(offer.GetIAPShopUIAtlas(), offer.GetIAPShopSpriteName());
        ItemIcon_UISprite.MakePixelPerfect();
        ItemFrame_UISprite.Sprite = (offer.GetIAPShopRarity() is var rarity and not Rarity.None ? rarity : Rarity.Basic).GetRarityFrameName();
        DescriptionLabel_UILabel.Text = description;
        BuyButtonIcon_UISprite.Sprite = offer.GetIAPShopCurrencyIcon();
        BuyButtonIcon_UISprite.MakePixelPerfect();
        priceShown = offer.GetIAPShopCost();
        UI.SetPriceLabel(BuyButtonLabel_OrvLabel, offer.GetIAPShopCostString(), PlayerManager.CanAfford(offer.GetIAPShopCurrencyType(), priceShown));
        ShowWaiting(false);
    }

    void ShowWaiting(bool waiting)
    {
        inServerRequest = waiting;
        BuyButton_OrvButton.Object.SetActive(!waiting);
        if (waiting)
            UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        else
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
    }

    /// <summary>The window closes before the prompt about missing money, which takes its place.</summary>
    void BuyClicked()
    {
        if (!CanClick() || inServerRequest || Offer is not { } offer)
            return;
        if (offer.GetIAPShopCost() != priceShown)
        {
            // A sale has begun or ended since the window opened: the new price is shown before the player can buy.
            ShowOffer(DescriptionLabel_UILabel.Text);
            TweenRoutines.Pop(BuyButton_OrvButton.Transform, 0.2f, 0.2f);
            return;
        }
        if (!PlayerManager.CanAfford(offer.GetIAPShopCurrencyType(), priceShown))
        {
            Close();
            if (offer.GetIAPShopCurrencyType() == CurrencyType.Gold)
                UI.ShowNotEnoughGoldPopup(subType.ToString(), priceShown, AskAgain, () => UI.ShowNotEnoughGems(true));
            else
                UI.ShowNotEnoughGems(true);
            return;
        }
        Buy();
    }

    /// <summary>Opens the window again once the player has enough money.</summary>
    protected abstract void AskAgain();

    protected abstract void Buy();

    protected void Ask<T>(BaseServerRequest request, Func<T, bool> succeeded, Action<T> bought)
        where T : BaseServerResponse, new()
    {
        ShowWaiting(true);
        ServerManager.SendRequest(
            request,
            json =>
            {
                ShowWaiting(false);
                if (ServerManager.GetResponseOfType(json, out T reply) && succeeded(reply))
                    Celebrate(() => bought(reply));
                else
                    Refuse();
            },
            _ => Refuse()
        );
    }

    void Refuse()
    {
        ShowWaiting(false);
        Close();
        UI.Tell("ui_request_failed_title", "ui_request_failed_body");
    }

    void Celebrate(Action after)
    {
        Audio.PlaySound(Offer?.GetIAPShopCurrencyType() == CurrencyType.Gold ? SoundFXType.UiSpendGold : SoundFXType.UiSpendGems);
        UI.ShowFireworkLine(DescriptionLabel_UILabel, Fireworks, FireworkDelay, true);
        iconFlash.Highlight(Game.Def.onShowHighlight);
        CmpUIAnim.ShowStarBurst(ItemIcon_UISprite.Transform.Position.Vec2());
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        InnerScreenShop.instance.OrNone()?.Refresh();
        after();
    }
}
