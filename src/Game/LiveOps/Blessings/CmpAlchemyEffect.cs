/*
 * Shows one blessing and carries out its purchase. SetContent fills the card, after which
 * UpdateTimers rewrites the times once a second and ShowPrice switches between price and free use.
 * A click goes through PurchaseBlessing to the server, and Answered takes the reply: on success it
 * fills the card again, tells the screen through onSuccessfulPurchase and plays the effects. Cards
 * are pooled, so Spawn and Destroy must clear what an earlier use left behind.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A blessing in the alchemist's list, with its price or free use and the remaining time.</summary>
public sealed class CmpAlchemyEffect : OrvCmp
{
    public const string CMP_NAME = "CmpAlchemyEffect";

    public OrvButton ActivateButton_OrvButton = null!;
    UILabel Name_UILabel = null!;
    UILabel Desc_UILabel = null!;
    OrvLabel Cost_OrvLabel = null!;
    Transform Free_T = null!;
    UILabel FreeUseTime_UILabel = null!;
    UILabel CurrentDuration_UILabel = null!;
    UILabel AdditionalDuration_UILabel = null!;
    UILabel LockText_UILabel = null!;
    UISprite Icon_UISprite = null!;
    UISprite CurrencyIcon_UISprite = null!;
    UISprite BgFlash_UISprite = null!;
    Transform Notif_T = null!;
    Transform LockedContainer_T = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;

    /// <summary>
    /// Null before SetContent and after Destroy; the methods that can run at such times check it.
    /// </summary>
    BlessingDef? def;
    /// <summary>
    /// The server time for which the timers were last written; null makes UpdateTimers write them
    /// at once.
    /// </summary>
    int? secondsShown;

    /// <summary>Called after a purchase; the second argument is true for a free use.</summary>
    public Action<BlessingDef, bool>? onSuccessfulPurchase;

    /// <summary>
    /// Is -1 while the card has no blessing.
    /// </summary>
    public int Id => def?.id ?? -1;

    /// <summary>
    /// Looked up at each use, so that a blessing granted in the meantime is found.
    /// </summary>
    BlessingInst? Inst => BlessingManager.Get(Id);

    public static CmpAlchemyEffect Spawn(Transform parent)
    {
        var card = UIComponents.ObjFromTemplate<CmpAlchemyEffect>(CMP_NAME, parent)!;
        card.ActivateButton_OrvButton.Subscribe(card.PurchaseBlessing, SoundFXType.UiClickPositive);
        card.BgFlash_UISprite.Alpha = 0;
        // A reused card may still have the spinner of a request that was never answered on it, and
        // PurchaseBlessing ignores clicks while the spinner is visible.
        card.ShowWaiting(false);
        return card;
    }

    public void SetContent(BlessingDef blessing)
    {
        def = blessing;
        Name_UILabel.Text = blessing.LocalizedName;
        Desc_UILabel.Text = blessing.LocalizedDesc;
        AdditionalDuration_UILabel.Text = blessing.DurationText;
        Icon_UISprite.Show(Game.Def.miscAtlas, blessing.IconSpriteName);
        CurrencyIcon_UISprite.Sprite = blessing.currencyType.GetIconName();
        CurrencyIcon_UISprite.MakePixelPerfect();
        LockText_UILabel.Text = Game.TEXT("ui_common_requireslevel").Replace("{LEVEL}", $"{blessing.requiredLevel}");
        LockedContainer_T.SetActive(blessing.IsLocked);
        ActivateButton_OrvButton.Object.SetActive(!blessing.IsLocked);
        // Without this, UpdateTimers would skip a card that is filled twice within the same
        // second, and the old times or language would remain.
        secondsShown = null;
        ShowPrice(blessing);
        UpdateTimers();
    }

    /// <summary>Called after each purchase, because the player may no longer be able to afford this blessing.</summary>
    public void RefreshPrice()
    {
        if (def is not null)
            ShowPrice(def);
    }

    void ShowPrice(BlessingDef blessing)
    {
        // A locked blessing is never offered for free, even if its free use is ready.
        var free = !blessing.IsLocked && BlessingInst.HasFreeUse(Inst, blessing);
        // Another hour is something new to a player who only wanted one.
        ActivateButton_OrvButton.meaning = (free, Inst?.expirationUnixTimestamp);
        Notif_T.SetActive(free);
        Free_T.SetActive(free);
        CurrencyIcon_UISprite.Object.SetActive(!free);
        Cost_OrvLabel.Object.SetActive(!free);
        // The label is filled even when it is hidden by a free use, so the last argument must
        // follow the balance each time.
        UI.SetPriceLabel(Cost_OrvLabel, blessing.cost.ToCommaString(), PlayerManager.CanAfford(blessing.currencyType, blessing.cost));
        UIComponents.CenterCurrencyIconAndPriceLabel(CurrencyIcon_UISprite, Cost_OrvLabel.label);
    }

    /// <summary>Called once a second.</summary>
    public void UpdateTimers()
    {
        // Tick comes every frame, but the texts change only once a second.
        if (def is not { } blessing || secondsShown == ServerManager.CurrentUnixTime)
            return;
        secondsShown = ServerManager.CurrentUnixTime;
        CurrentDuration_UILabel.Text = blessing.IsLocked ? "" : blessing.TimeLeftText;
        // Both labels are at the same place.
        AdditionalDuration_UILabel.Object.SetActive(!BlessingInst.IsFreeUseTicking(Inst));
        // While the wait lasts, the countdown takes the place of the added duration. A text that
        // is still there after the wait shows that it has just ended, so the price is updated once
        // and not every second.
        if (BlessingInst.IsFreeUseTicking(Inst))
            FreeUseTime_UILabel.Text = Game.TEXT("ui_alchemy_shop_free_use_in")
                .Replace("{TIME}", ServerManager.GetTimeLeftString(Inst!.freeUseExpireUnixTimestamp));
        else if (FreeUseTime_UILabel.Text != "")
            ClearFreeUseTime(blessing);
    }

    /// <summary>
    /// Emptying the text keeps UpdateTimers from coming here again. ShowPrice then offers the free
    /// use that has just become available.
    /// </summary>
    void ClearFreeUseTime(BlessingDef blessing)
    {
        FreeUseTime_UILabel.Text = "";
        ShowPrice(blessing);
    }

    public void Tick(float dt) => UpdateTimers();

    /// <summary>Going to the shop closes the alchemist's screen.</summary>
    static void ShowNotEnoughGems() => UI.ShowNotEnoughGems(true, () => SubScreenAlchemy.instance.OrNone()?.Close());

    /// <summary>
    /// Checks the lock, a running request and the balance in this order before anything is sent. It
    /// is also handed to the gold popup as a callback, so a second attempt passes the same checks
    /// again.
    /// </summary>
    void PurchaseBlessing()
    {
        if (def is not { IsLocked: false } blessing || Spinner_OrvUIAnim.Object.ActiveSelf)
            return;
        // Decided before the request and passed on to Answered, because the purchase itself can
        // start a new wait and change the result.
        var freeUse = BlessingInst.HasFreeUse(Inst, blessing);
        // A free use skips the balance check, so it works with no money at all.
        if (!freeUse && !PlayerManager.CanAfford(blessing.currencyType, blessing.cost))
        {
            // Only gold has a popup with a way to go on from here; any other currency leads to the
            // message about gems.
            if (blessing.currencyType == CurrencyType.Gold)
                UI.ShowNotEnoughGoldPopup("PurchaseBlessing", blessing.cost, PurchaseBlessing, ShowNotEnoughGems);
            else
                ShowNotEnoughGems();
            return;
        }
        // Hides the button and shows the spinner, which blocks a second purchase until Answered
        // ends the wait.
        ShowWaiting(true);
        // A reply that can't be read, a reply without success and a failed request all reach
        // Answered as false.
        ServerManager.SendRequest(
            new BlessingActivateRequest
            {
                function = "BlessingService.PurchaseBlessing",
                blessingId = blessing.id,
                freeUse = freeUse,
            },
            json => Answered(blessing, freeUse, ServerManager.GetResponseOfType(json, out BlessingActivateResponse reply) && reply.success),
            _ => Answered(blessing, freeUse, false)
        );
    }

    void ShowWaiting(bool waiting)
    {
        ActivateButton_OrvButton.Object.SetActive(!waiting);
        if (waiting)
            UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        else
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
    }

    /// <summary>
    /// Destroy sets def to null, so a reply that comes after the card was removed also ends at the
    /// first check.
    /// </summary>
    void Answered(BlessingDef blessing, bool freeUse, bool success)
    {
        // The card may show another blessing by now.
        if (def != blessing)
            return;
        // Comes before the check for success, so that the button returns after a failure too and
        // the player can try again.
        ShowWaiting(false);
        if (!success)
        {
            UI.Tell("ui_request_failed_title", "ui_request_failed_body");
            return;
        }
        // A free use spends nothing and gets no spending sound.
        if (!freeUse)
            Audio.PlaySound(blessing.currencyType == CurrencyType.Gem ? SoundFXType.UiSpendGems : SoundFXType.UiSpendGold);
        // Shows the new end time and free-use wait, and must come before the callback, which
        // updates the prices of all cards.
        SetContent(blessing);
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        onSuccessfulPurchase?.Invoke(blessing, freeUse);
        if (blessing.GetPurchasePaletteAnim is { } glow)
            Game.displayPlayer.PlayFullPaletteAnim(glow);
        var settings = UI.CurrentSettings!;
        // The callback hides the flash completely, whatever value the curve ends with.
        Game.StartCR(TweenRoutines.Fade(BgFlash_UISprite, 0, settings.BGFlashAmount, settings.BGFlashTime, UI.curves.bgFlash), () =>
            BgFlash_UISprite.Alpha = 0
        );
    }

    /// <summary>
    /// The texts were translated when they were set, so the whole card is filled again.
    /// </summary>
    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        if (def is not null)
            SetContent(def);
    }

    public override void Destroy()
    {
        // Both references are cleared before the card returns to the pool; otherwise it would keep
        // the old screen's callback and accept a late reply.
        base.Destroy();
        (def, onSuccessfulPurchase) = (null, null);
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
