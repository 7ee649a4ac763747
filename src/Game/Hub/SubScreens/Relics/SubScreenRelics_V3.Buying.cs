/*
 * Sells a batch of random relics and reveals them chest by chest. ShowOffer, called at the end of
 * Init, decides how much of the offer is visible. PurchaseRandomRelic buys and hands the relics to
 * PurchaseRandomRelicCR, which opens one chest after another, then rebuilds the list and selects
 * the last relic. While purchasingRelic is set, no second purchase starts and TryClose does
 * nothing.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Random relics for gems. They are the player's before the first chest is seen.</summary>
public sealed partial class SubScreenRelics_V3
{
    const float FadeTime = 0.2f;
    const float FlashHold = 0.1f;
    const float OfferDelay = 0.3f;
    const string Clips = "UI/UIAnimClips/";

    bool purchasingRelic;

    Transform RandomRelicComponent_T = null!;
    OrvButton RandomRelicBuyButton_OrvButton = null!;
    UILabel RandomRelicTitleLabel_UILabel = null!;
    UILabel RandomRelicCostLabel_UILabel = null!;
    Transform RandomRelicPurchaseContainer_T = null!;
    UISprite BlackBG_UISprite = null!;
    UIOrvAnimator ChestShake_UIOrvAnimator = null!;
    UIOrvAnimator ChestAnimation_UIOrvAnimator = null!;

    void ShowOffer()
    {
        RandomRelicPurchaseContainer_T.SetActive(false);
        UI.SetMaxDimensions(BlackBG_UISprite);
        // A relic without an inst compares null with maxLevel, which is false, so it counts as one
        // that can still grow. The offer goes only when every cell is at its maximum, such as
        // level 5 of 5.
        RandomRelicComponent_T.SetActive(Cells.Any(cell => !(cell.inst?.level >= cell.def.maxLevel)));
        RandomRelicTitleLabel_UILabel.Text = Game.TEXT("ui_relic_popup_random_relic_2").Replace("{VALUE}", $"{DefManager.iapShopData.randomRelicCount}");
        RandomRelicCostLabel_UILabel.Text = PlayerManager.RandomRelicsCost.ToCommaString();
        TryShowingRelicPurchaseButton();
    }

    void TryShowingRelicPurchaseButton()
    {
        foreach (var part in (Transform[])[RandomRelicBuyButton_OrvButton.Transform, RandomRelicTitleLabel_UILabel.Transform])
        {
            part.SetActive(false);
            if (PlayerManager.CanBuyRandomRelics)
                Game.JuicyShow(part, true, OfferDelay);
        }
    }

    void PurchaseRandomRelic()
    {
        if (purchasingRelic || !CanClick())
            return;
        if (PlayerManager.Gems < PlayerManager.RandomRelicsCost)
        {
            UI.ShowNotEnoughGems(true, OnShopRedirect);
            return;
        }
        // Null and an empty list both end here, so the coroutine can rely on there being a last
        // relic to present.
        if (PlayerManager.BuyRandomRelics() is not { Count: > 0 } found)
            return;
        Audio.PlaySound(SoundFXType.UiSpendGems);
        Game.JuicyShow(RandomRelicBuyButton_OrvButton.Transform, false);
        Game.JuicyShow(RandomRelicTitleLabel_UILabel.Transform, false);
        Game.StartCR(PurchaseRandomRelicCR(found));
    }

    void OnShopRedirect() => Close();

    IEnumerator PurchaseRandomRelicCR(List<(Relic Relic, bool WasNew)> found)
    {
        purchasingRelic = true;
        RandomRelicPurchaseContainer_T.SetActive(true);
        yield return TweenRoutines.Fade(BlackBG_UISprite, 0, 1, FadeTime);
        foreach (var (relic, wasNew) in found)
            yield return OpenChestCR(relic, wasNew);
        // Cleared before the state check, so that the early way out does not leave buying and
        // closing blocked.
        purchasingRelic = false;
        // Something else may have taken the screen's place meanwhile.
        if (state != State.Active)
            yield break;
        // Init throws the old cells away and spawns new ones, so Present must come after it and
        // look the relic up again.
        Init();
        Present(found[^1].Relic);
    }

    IEnumerator OpenChestCR(Relic relic, bool wasNew)
    {
        Audio.PlaySound(SoundFXType.UiCollectSequence);
        ChestShake_UIOrvAnimator.PlayOneShotAnim(Game.LoadRes<UIOrvAnimClip>(Clips + "relic_chest_shake"));
        yield return Wait.While(() => ChestShake_UIOrvAnimator.Object.ActiveInTree);
        ChestAnimation_UIOrvAnimator.PlayLoopAnim(Game.LoadRes<UIOrvAnimClip>(Clips + "relic_chest_open"));
        // The white screen covers the change from chest to popup: 0.2 s to fade in, 0.1 s held,
        // 0.2 s to fade out.
        yield return UI.FadeScreen(Color.White, 0, 1, FadeTime);
        ChestAnimation_UIOrvAnimator.Disable();
        UI.QueueNewThingPopup(new PopupNewThingRequest(relic) { title = Game.TEXT(wasNew ? "ui_new_relic" : "ui_relic_found") }, UISubType.None);
        yield return Wait.Seconds(FlashHold);
        yield return UI.FadeScreen(Color.White, 1, 0, FadeTime);
        UI.HideFullScreenColor();
        yield return Wait.While(() => UI.IsShowingPopup() || PopupNewThing.showingNewThing);
    }
}
