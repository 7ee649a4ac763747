using Emberway.Utils;

namespace Emberway;

/// <summary>The revive prompt. It is open for ten seconds, and the player can choose only once.</summary>
public sealed partial class ScreenHUD
{
    const float REVIVE_COUNTDOWN_TIME = 10;
    const float LootSlideTime = 0.25f;
    const float OfferDelay = 0.5f;

    static readonly Vector3 REVIVE_LOOT_CONTAINER_START_POSITION = new(0, 165, 0);
    static readonly Vector3 REVIVE_LOOT_CONTAINER_END_POSITION = new(0, 70, 0);

    UILabel ContinueCountdown_UILabel = null!;
    UISprite ContinueOverlay_UISprite = null!;
    UIGrid ContinueButtonGrid_UIGrid = null!;
    OrvButton SkipButton_OrvButton = null!;
    Transform UnclaimedLootContainer_T = null!;

    float _reviveSkipTimer;

    /// <summary>Taps that were meant for the fight don't choose.</summary>
    GuardedButtons reviveChoices = null!;

    /// <summary>The player has made a choice, which is being carried out.</summary>
    bool _tryingToRevive;

    /// <summary>The revive prompt is open.</summary>
    public bool showingReviveUI;

    /// <summary>The button for an advert could be used when it was last prepared.</summary>
    bool adWasReady;

    public bool revived;

    /// <summary>The hero's health after the revive; 0 for no revive.</summary>
    public float reviveHealthAmount;

    public IEnumerator ShowReviveUICR()
    {
        _player.inReviveSequence = showingReviveUI = true;
        (revived, reviveHealthAmount, _reviveSkipTimer, _tryingToRevive) = (false, 0, 0, false);
        reviveChoices = new GuardedButtons(GemCostButton_OrvButton, SkipButton_OrvButton, WatchAdButton_OrvButton);
        reviveChoices.Restart();
        UpdateSkipTimer();
        ClearReviveClickCallbacks();
        PreparePhoenixPlumeButton();
        adWasReady = PrepareAdButton();
        PrepareGemButton();
        ContinueButtonGrid_UIGrid.Reposition();
        ShowOnlyRevive();
        leftHint.Vanish();
        rightHint.Vanish();
        if (unclaimedLootDropInlets.Count > 0)
        {
            ShowMysteryAmount();
            UnclaimedLootContainer_T.Object.SetActive(true);
            yield return TweenRoutines.Move(
                UnclaimedLootContainer_T,
                REVIVE_LOOT_CONTAINER_START_POSITION,
                REVIVE_LOOT_CONTAINER_END_POSITION,
                LootSlideTime,
                UI.curves.transIn
            );
            yield return UnclaimedLootDropIn();
        }
        yield return Wait.Seconds(OfferDelay);
        if (!showingReviveUI)
            yield break;
        SkipButton_OrvButton.Subscribe(DeclineRevive);
        EnableGemReviveCallback();
        if (adWasReady)
            EnableAdReviveCallback();
        MetricManager.Submit(MetricType.ReviveShown);
    }

    /// <summary>Called every step while the prompt is open.</summary>
    public void UpdateSkipTimer()
    {
        if (_tryingToRevive)
        {
            ContinueCountdown_UILabel.Text = Game.TEXT("ui_common_waiting");
            return;
        }
        // The countdown only runs once the prompt is visible, which may have to wait for another transition.
        if ((currentMask & HUDElementType.ContinueContainer) != 0)
            _reviveSkipTimer += Game.dt;
        ContinueOverlay_UISprite.FillAmount = 1 - _reviveSkipTimer / REVIVE_COUNTDOWN_TIME;
        var left = (int)MathF.Max(0, MathF.Ceiling(REVIVE_COUNTDOWN_TIME - _reviveSkipTimer));
        var text = Game.TEXT("ui_revive_cancels_in").Replace("{TIME}", $"{left}");
        if (ContinueCountdown_UILabel.Text != text)
            TweenRoutines.Pop(ContinueCountdown_UILabel.Transform);
        ContinueCountdown_UILabel.Text = text;
        if (_reviveSkipTimer >= REVIVE_COUNTDOWN_TIME)
            SkipRevive();
    }

    public void SkipRevive()
    {
        showingReviveUI = false;
        ContinueCountdown_UILabel.Text = "";
    }

    /// <summary>Checked before every choice, so that a second tap has no effect.</summary>
    bool AwaitsChoice => !_tryingToRevive && showingReviveUI;

    void DeclineRevive()
    {
        if (!AwaitsChoice)
            return;
        SkipRevive();
        MetricManager.Submit(MetricType.ReviveSkip);
        if (DefManager.globalPlayerDataFile.adOnSkipReviveEnabled)
            Game.currentStats!.ranEndGameInterstitial = Game.ShowEndOfRunInterstitialAd();
        Audio.PlaySound(
            Rng.Range(0, 100) switch
            {
                < 20 => SoundFXType.BattleSadAww,
                < 50 => SoundFXType.BattleSadTrombone,
                _ => SoundFXType.UiClickNegative,
            }
        );
    }

    void ClearReviveClickCallbacks()
    {
        foreach (var button in (OrvButton[])[GemCostButton_OrvButton, WatchAdButton_OrvButton, SkipButton_OrvButton, ReviveItemBG_OrvButton])
            button.Subscribe(null, SoundFXType.None);
    }

    void ShowOnlyRevive()
    {
        TL_T.Object.SetActive(false);
        TR_T.Object.SetActive(false);
        InsistOnElementBits(HUDElementType.ContinueContainer);
    }

    /// <summary>The hero will get up: shows the buttons of the hero's place, which the death has hidden.</summary>
    public void ShowRunAgain()
    {
        TL_T.Object.SetActive(true);
        TR_T.Object.SetActive(true);
        // A boss's entrance ends with showing them.
        if (Game.currentBoss.OrNone() is { playerSeen: true, playedIntro: false })
            return;
        if (!_player.OnSpecialNode)
            InitiateScreenTransition(HUDScreenTransitions.LevelBegin);
        else if (_player.IsResting)
            OpenOutpost();
    }

    /// <summary>Ends when the prompt has left the screen.</summary>
    IEnumerator HideContinueUI()
    {
        InsistOnElementBits(HUDElementType.None);
        yield return Wait.While(() => inScreenTransition);
    }

    public IEnumerator HideReviveUICR()
    {
        ClearReviveClickCallbacks();
        yield return HideContinueUI();
        if (UnclaimedLootContainer_T.Object.ActiveSelf)
        {
            yield return TweenRoutines.Move(
                UnclaimedLootContainer_T,
                UnclaimedLootContainer_T.LocalPosition,
                REVIVE_LOOT_CONTAINER_START_POSITION,
                LootSlideTime,
                UI.curves.transOut
            );
            UnclaimedLootContainer_T.Object.SetActive(false);
        }
        if (revived)
            ShowRunAgain();
    }
}
