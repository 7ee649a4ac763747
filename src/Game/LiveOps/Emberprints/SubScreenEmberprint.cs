/*
 * Rolls an emberprint's offer, shows it as cards and grants it. Init rolls and lays out the cards,
 * TransInCR applies dragon bonuses, and the button leads, through an advert when one is ready, to
 * AddBonus, which grants the rest. Tick closes the window by timer; TransOutCR reports the offer
 * and tells the listeners. The flag gotAllBonuses ties these steps together: it blocks a second
 * grant, turns the button into a close button and starts the auto-close countdown.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The bonuses that an emberprint offers. A dragon's bonus is given at once; the others have to be accepted.</summary>
public sealed class SubScreenEmberprint : UIWindow
{
    const float AUTO_CLOSE_TIME = 3;
    const float PopTime = 0.2f;
    const int WidthOfGround = 136;
    const int HeightForOne = 52;
    const int HeightForTwo = 102;

    /// <summary>The height of the window without the background of the bonuses.</summary>
    const int HeightAround = 62;

    /// <summary>The label stands in the middle of its button, unless the advert's icon needs room.</summary>
    const float RoomForIcon = 8;

    OrvButton Close_OrvButton = null!;
    OrvButton ActivateButton_OrvButton = null!;
    UILabel ActivateLbl_UILabel = null!;
    Transform ActivateLbl_T = null!;
    Transform AdIcon_T = null!;
    UILabel TitleLabel_UILabel = null!;
    Transform BonusGrid_T = null!;
    UIGrid BonusGrid_UIGrid = null!;
    UISprite BonusesBG_UISprite = null!;
    UISprite BG_UISprite = null!;

    /// <summary>Called once, when the window closes next.</summary>
    public static Action? onClosed;

    readonly OrvSprite titleFlash = new();
    readonly List<CmpEmberBonus> bonusCmps = [];
    List<EmberBonusDef> currentOffer = [];
    float currentAutoCloseTime;
    float currentEmberBonusContinueTime;
    bool gotAllBonuses;
    bool watchedAd;

    static EmberprintBonusDefs Bonuses => Game.emberBonuses;

    protected override void OnMade()
    {
        titleFlash.Init(TitleLabel_UILabel);
        Close_OrvButton.Subscribe(TryClose);
        ActivateButton_OrvButton.Subscribe(ActivateBonuses, SoundFXType.UiClickPositive);
    }

    public override bool SceneCanBeClicked() => false;

    public override void Init()
    {
        base.Init();
        HoldRun();
        (gotAllBonuses, watchedAd, currentAutoCloseTime) = (false, false, AUTO_CLOSE_TIME);
        TitleLabel_UILabel.Text = Game.TEXT("ui_common_emberprint_bonus");
        ActivateLbl_UILabel.Text = Game.TEXT("ui_common_activate");
        // This decides the icon only; ActivateBonuses asks again, as an advert can become ready or
        // expire while the window is open.
        ShowAdIcon(OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT));
        // A looping print offers up to one looping and one dragon bonus, fewer when none are left
        // of a kind. Otherwise a draw from 0 to 100 decides: with a chance of 40, a draw of 35
        // asks for two bonuses and 70 for one.
        currentOffer = Emberprint.instance.OrNone()?.currentNodeCmp is { loopBonusPrint: true }
            ? [.. Bonuses.Roll(EmberBonusType.Loop, 1), .. Bonuses.Roll(EmberBonusType.Dragon, 1)]
            : Bonuses.Roll(EmberBonusType.Normal, Rng.Range(0f, 100) <= Bonuses.twoBonusChance ? 2 : 1);
        // Recorded when offered, not when accepted, so CanShowBonuses refuses this print a second
        // offer even if the player declines.
        if (Emberprint.instance.OrNone() is { } fire)
            Game.currentStats?.offeredEmbers.Add(fire.currentNodeCmp.mapNodeId);
        LayOut();
    }

    void ShowAdIcon(bool shown)
    {
        AdIcon_T.SetActive(shown);
        ActivateLbl_T.LocalPosition = ActivateLbl_T.LocalPosition with { X = shown ? RoomForIcon : 0 };
    }

    void LayOut()
    {
        // Up to one card gives a ground of 52 and a window of 52 + 62 = 114; two cards give 102
        // and 164.
        BonusesBG_UISprite.SetSize(WidthOfGround, currentOffer.Count > 1 ? HeightForTwo : HeightForOne);
        SetHeight(BG_UISprite, BonusesBG_UISprite.Height + HeightAround);
        UIComponents.CleanupOrvCmpList(bonusCmps);
        foreach (var bonus in currentOffer)
        {
            var card = CmpEmberBonus.Spawn(BonusGrid_T);
            // The count before the card is added is its place: 0, then 1.
            card.SetContent(bonus, bonusCmps.Count);
            bonusCmps.Add(card);
        }
        BonusGrid_UIGrid.Reposition();
    }

    protected override IEnumerator TransInCR()
    {
        yield return base.TransInCR();
        TweenRoutines.Pop(TitleLabel_UILabel.Transform, PopTime, PopTime);
        titleFlash.Highlight(Game.Def.onShowHighlight);
        foreach (var card in bonusCmps)
        {
            card.ShowEffect(card.currentBonus.isDragonBonus);
            if (!card.currentBonus.isDragonBonus)
                continue;
            // Applied without a click, which is why AddBonus skips dragon bonuses; otherwise they
            // would be granted twice.
            Bonuses.ApplyToPlayer(card.currentBonus);
            Audio.PlaySound(SoundFXType.UIEmberBonusActivate);
        }
        // Set after the entrance, so auto mode's waiting time doesn't include the animation.
        currentEmberBonusContinueTime = Game.Def.AutoModeDef.emberBonusContinueTime;
    }

    /// <summary>A dragon's bonus is given when the window is open.</summary>
    void TryClose()
    {
        if (CanClick())
            Close();
    }

    void ActivateBonuses()
    {
        if (!CanClick())
            return;
        // After the grant the same button only closes the window.
        if (gotAllBonuses)
            Close();
        else if (OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
            OrvADS.ShowRewardedAd(Watched, OrvADS.DEFAULT_PLACEMENT);
        else
            AddBonus(watchedAd: false);
    }

    /// <summary>When the advert was closed early, the player can try again.</summary>
    void Watched(bool toItsEnd)
    {
        if (!toItsEnd)
            return;
        Game.WatchedRewardedAdDuringRun();
        AddBonus(watchedAd: true);
    }

    void AddBonus(bool watchedAd)
    {
        // The advert's callback and the button both lead here, so the guard keeps a second call
        // from granting again.
        if (gotAllBonuses)
            return;
        (gotAllBonuses, this.watchedAd) = (true, watchedAd);
        foreach (var card in bonusCmps.Where(card => !card.currentBonus.isDragonBonus))
        {
            Bonuses.ApplyToPlayer(card.currentBonus);
            card.ShowEffect(true);
        }
        Audio.PlaySound(SoundFXType.UIEmberBonusActivate);
        ActivateLbl_UILabel.Text = Game.TEXT("ui_common_activated");
        ShowAdIcon(false);
        TweenRoutines.Pop(ActivateButton_OrvButton.Transform, PopTime, PopTime);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        // Neither timer runs during a transition or while an advert is showing.
        if (state != State.Active || OrvADS.IsShowingAd)
            return;
        // Accepting starts the three-second countdown. In auto mode the other timer closes the
        // window even if nothing was accepted, and bonuses other than a dragon's are then not
        // granted.
        if (
            gotAllBonuses && Game.DecrementTimer(ref currentAutoCloseTime, dt)
            || Game.autoModeEnabled && Game.DecrementTimer(ref currentEmberBonusContinueTime, dt)
        )
            Close();
    }

    protected override IEnumerator TransOutCR()
    {
        var isLoopingBonus = Emberprint.instance.OrNone()?.currentNodeCmp is { loopBonusPrint: true };
        // An offer of fewer than two bonuses yields null here instead of throwing, and watchedAd
        // is still false when the player declined.
        EmberBonusTrackRequest.SendTracking(currentOffer.ElementAtOrDefault(0), currentOffer.ElementAtOrDefault(1), watchedAd, isLoopingBonus);
        yield return base.TransOutCR();
        // A dragon's bonus doesn't count by itself: without acceptance the event isn't raised.
        if (gotAllBonuses)
            ScreenHUD.RaiseSucessfulEmberprint();
        // Cleared before the call, so a callback that sets onClosed for the next window doesn't
        // have it wiped.
        var closed = onClosed;
        onClosed = null;
        closed?.Invoke();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(bonusCmps);
    }

    [StaticReset]
    internal static void ResetStatics() => onClosed = null;
}
