/*
 * Runs the result screen of a completed area, from the request to the end of the run. SetContent
 * fills the labels, Init hides the elements and holds the run, and the entrance sets canClose when
 * it is done. Tick then waits for a back press or, in auto mode, for the countdown, and TryClose
 * syncs the battle state with Close as its callback. TransOutCR hides everything, lets the prize
 * popups pass and quits the run.
 */
namespace Emberway;

/// <summary>An area has been completed: the run stands still while its result is told line by line, and ends when the player goes on.</summary>
public sealed partial class SubScreenGrades : UIBase
{
    UISprite BGDim_UISprite = null!;
    UILabel TitleLabel_UILabel = null!;
    UIOrvAnimator AreaIcon_UIOrvAnimator = null!;
    UISprite Star_UISprite = null!;
    UILabel DifficultyVal_UILabel = null!;
    UILabel TimeVal_UILabel = null!;
    UILabel BonusGoldAmount_UILabel = null!;
    OrvButton Continue_OrvButton = null!;

    SubscreenGradesRequest currentRequest = null!;
    /// <summary>
    /// True only from the end of the entrance until the first accepted TryClose.
    /// </summary>
    bool canClose;
    float currentGradeContinueTime;

    bool justCompletedStar => currentRequest.newlyCompleted is not null;

    protected override void OnMade()
    {
        Continue_OrvButton.Subscribe(TryClose, SoundFXType.UiClickPositive);
        BonusGoldAd_OrvButton.Subscribe(ClickWatchAd);
        MakeElements();
    }

    public override void SetContent(UIRequest request)
    {
        currentRequest = (SubscreenGradesRequest)request;
        TitleLabel_UILabel.Text = currentRequest.area?.GetName() ?? currentRequest.mapAreaDef.Name;
        AreaIcon_UIOrvAnimator.PlayLoopAnim(currentRequest.mapAreaDef.LoadPicture());
        // The cast drops the fraction, which "c" would otherwise print: 125.9 s becomes 00:02:05.
        TimeVal_UILabel.Text = TimeSpan.FromSeconds((int)currentRequest.time).ToString("c");
        BonusGoldAmount_UILabel.Text = currentRequest.bonusGold.ToCommaString();
        DifficultyVal_UILabel.Text = currentRequest.difficulty.NameWithLegends;
        // A newly earned star starts empty, for FillStarCR to fill during the entrance.
        Star_UISprite.Sprite = justCompletedStar ? "General/star_lg_empty" : "General/star_lg";
        PrepareAdOffer();
    }

    public override void Init()
    {
        base.Init();
        canClose = false;
        HideElements();
        UI.SetMaxDimensions(BGDim_UISprite);
        HoldRun();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (!canClose || OrvADS.IsShowingAd)
            return;
        if (Game.autoModeEnabled)
            currentGradeContinueTime -= dt;
        if (BackPressed() || currentGradeContinueTime <= 0)
            TryClose();
    }

    void TryClose()
    {
        if (!canClose)
            return;
        // Cleared first, so that neither Tick nor another click starts a second sync while Close
        // is still to come.
        canClose = false;
        Game.SyncCurrrentBattleState(Close);
    }

    protected override IEnumerator TransOutCR()
    {
        yield return HideElementsCR();
        yield return PrizesCR();
        // Read before GoOn, so that nothing GoOn does to the state can sway the choice. Only a
        // game that was Paused here is taken to Quitting and the voluntary exit.
        var running = Game.state == GameState.Paused;
        GoOn();
        if (!running)
            yield break;
        Game.SetGameState(GameState.Quitting);
        Game.player.StopWalking(0);
        Game.StartCR(Game.VoluntaryExitCR(DefManager.globalPlayerDataFile.adOnAdventureQuitEnabled, true));
    }

    /// <summary>The wheel, the area's slot machine and the plea for a rating, each where the game has it and one after another.</summary>
    IEnumerator PrizesCR()
    {
        if (PlayerManager.FreeSpinWheels >= 1 && UI.HasView(UISubType.PopupWheel_V3, UIType.Popup))
            UI.ShowWheelRewardsPopup(false);
        // The slot machine needs a MapZoneArea with a spin still to collect; a request without an
        // area skips it.
        if (currentRequest.area is MapZoneArea area && PlatformManager.saveData!.playerData.mapCompletion.CanCollectSlotSpin(area.id) && UI.HasView(UISubType.PopupPopupSlots_V3, UIType.Popup))
            UI.ShowSlotRewardsPopup(area.rewardOverrides);
        if (Game.currentStats is { tryShowingRateUs: true } && !Game.localDataInstance.neverRateUs && UI.HasView(UISubType.PopupRateUs, UIType.Popup))
            UI.ShowPopup(UISubType.PopupRateUs);
        yield return Wait.While(PopupsRemain);
    }

    /// <summary>Asks the queue, so that a request that was dropped holds nobody up.</summary>
    static bool PopupsRemain() => UI.PopupRequests.Count > 0 || UI.IsShowingPopup();
}
