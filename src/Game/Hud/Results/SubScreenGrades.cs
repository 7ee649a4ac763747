using Emberway.Utils;

namespace Emberway;

/// <summary>
/// Shown when an area has been completed: the run is paused while the results appear line by line, and ends when the player continues.
/// </summary>
public sealed class SubScreenGrades : UIBase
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
    bool canClose;
    float currentGradeContinueTime;

    bool justCompletedStar => currentRequest.newlyCompleted is not null;

    protected override void OnMade()
    {
        Continue_OrvButton.Subscribe(TryClose, SoundFXType.UiClickPositive);
        BonusGoldAd_OrvButton.Subscribe(ClickWatchAd);
        MakeElements();
    }

    protected override OrvButton? OnlyButton => canClose && !offersAd ? Continue_OrvButton : null;

    public override void SetContent(UIRequest request)
    {
        currentRequest = (SubscreenGradesRequest)request;
        TitleLabel_UILabel.Text = currentRequest.area?.GetName() ?? currentRequest.mapAreaDef.Name;
        AreaIcon_UIOrvAnimator.PlayLoopAnim(currentRequest.mapAreaDef.LoadPicture());
        TimeVal_UILabel.Text = TimeSpan.FromSeconds((int)currentRequest.time).ToString("c");
        BonusGoldAmount_UILabel.Text = currentRequest.bonusGold.ToCommaString();
        DifficultyVal_UILabel.Text = currentRequest.difficulty.NameWithLegends;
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
        canClose = false;
        Game.SyncCurrrentBattleState(Close);
    }

    protected override IEnumerator TransOutCR()
    {
        yield return HideElementsCR();
        yield return PrizesCR();
        var running = Game.state == GameState.Paused;
        GoOn();
        if (!running || Game.GoToEnding())
            yield break;
        Game.SetGameState(GameState.Quitting);
        Game.player.StopWalking(0);
        Game.StartCR(Game.VoluntaryExitCR(DefManager.globalPlayerDataFile.adOnAdventureQuitEnabled, true));
    }

    /// <summary>Shows the prize wheel, the area's slot machine and the request for a rating one after another, each only when it is due.</summary>
    IEnumerator PrizesCR()
    {
        if (PlayerManager.FreeSpinWheels >= 1)
            UI.ShowWheelRewardsPopup(false);
        if (currentRequest.area is MapZoneArea area && PlatformManager.saveData!.playerData.mapCompletion.CanCollectSlotSpin(area.id))
            UI.ShowSlotRewardsPopup(area.rewardOverrides);
        if (Game.currentStats is { tryShowingRateUs: true } && PopupRateUs.CanAsk)
            UI.ShowPopup(UISubType.PopupRateUs);
        yield return Wait.While(PopupsRemain);
    }

    /// <summary>Checks the queue itself, so that a dropped request doesn't block the screen.</summary>
    static bool PopupsRemain() => UI.PopupRequests.Count > 0 || UI.IsShowingPopup();

    // When the area's gold was already paid out before, the player can watch an advert to get it again.

    OrvButton BonusGoldAd_OrvButton = null!;
    UISprite BonusGoldAd_UISprite = null!;
    UILabel BonusGoldAd_LBL_UILabel = null!;

    bool offersAd;

    void PrepareAdOffer()
    {
        offersAd = !justCompletedStar && currentRequest.bonusGold > 0;
        BonusGoldAd_LBL_UILabel.Text = Game.TEXT("ui_subscreen_grade_ad_bonus_gold").Replace("{AMOUNT}", currentRequest.bonusGold.ToCommaString());
    }

    void ClickWatchAd()
    {
        if (!offersAd || !canClick)
            return;
        if (!OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
        {
            OrvADS.LoadRewardedAd(OrvADS.DEFAULT_PLACEMENT);
            UI.ShowText(Game.TEXT("ui_ads_error_body"), BonusGoldAd_UISprite.Transform.Position, UILabelColorType.Red);
            return;
        }
        offersAd = false;
        BonusGoldAd_UISprite.Object.SetActive(false);
        BonusGoldAd_LBL_UILabel.Object.SetActive(false);
        OrvADS.ShowRewardedAd(GiveAdGold, OrvADS.DEFAULT_PLACEMENT);
    }

    void GiveAdGold(bool watched)
    {
        if (!watched)
            return;
        Game.WatchedRewardedAdDuringRun();
        PlayerManager.TrackRewardedAdWatch();
        Game.RewardPlayer(Star_UISprite, RewardType.Gold, currentRequest.bonusGold, 0, true, goldTap: OrvMetrics.tapsAndSinks.goldTapRunBonus);
    }

    // The order of the animation: the results, then the star and the finds, then the buttons.

    const float DimTime = 0.3f;
    const float StarWait = 0.5f;
    const float CountTime = 0.6f;

    UILabel ClearedTitle_UILabel = null!;
    UIWidget AreaAnimContainer_UIWidget = null!;
    UISprite TitleBG_UISprite = null!;
    UISprite StarSelected_UISprite = null!;
    UIWidget StarRays_UIWidget = null!;
    UILabel DifficultyLbl_UILabel = null!;
    UIWidget TimeContainer_UIWidget = null!;
    UISprite StarBorderBottom_UISprite = null!;
    UIWidget BonusGoldContainer_UIWidget = null!;
    UISprite BonusGoldCoin_UISprite = null!;
    UISprite Continue_UISprite = null!;
    UILabel Continue_LBL_UILabel = null!;

    UIElement[] elements = [];
    UIElement[] elements2 = [];

    bool PaysBonus => justCompletedStar && currentRequest.bonusGold > 0;

    void MakeElements()
    {
        elements =
        [
            new(ClearedTitle_UILabel, showWait: 0.01f) { sparkle = true },
            new(AreaAnimContainer_UIWidget, showWait: 0.01f),
            new(TitleBG_UISprite, showWait: 0.01f),
            new(StarSelected_UISprite, showWait: 0.01f),
            new(Star_UISprite, Game.Def.onQuickShowHighlight, showWait: 0.1f),
            new(TitleLabel_UILabel, showWait: 0.1f),
            new(DifficultyLbl_UILabel, showWait: 0.01f),
            new(DifficultyVal_UILabel, showWait: 0.1f),
            new(TimeContainer_UIWidget, showWait: 0.1f),
            new(StarBorderBottom_UISprite, showWait: 0.25f),
            new(BonusGoldContainer_UIWidget, showWait: 0.5f, onShowAction: ShowBonusGold, canShow: () => PaysBonus),
        ];
        elements2 =
        [
            new(BonusGoldAd_LBL_UILabel, showWait: 0.5f, canShow: () => offersAd),
            new(BonusGoldAd_UISprite, showWait: 1, canShow: () => offersAd),
            new(Continue_UISprite, showWait: 0.01f),
            new(Continue_LBL_UILabel, showWait: 0.01f),
        ];
    }

    void HideElements()
    {
        elements.InstaHide();
        elements2.InstaHide();
        StarRays_UIWidget.Alpha = 0;
    }

    protected override IEnumerator TransInCR()
    {
        Audio.PlaySound(SoundFXType.UIAreaCompleteAppear);
        yield return FadeInDimCR(BGDim_UISprite, DimTime);
        yield return elements.Show(sound: SoundFXType.UiAreaCompleteElementAppear);
        if (justCompletedStar)
            yield return FillStarCR();
        StartMotion(FadeInCR(StarRays_UIWidget));
        if (currentRequest.finds.Count > 0)
            yield return Wait.Seconds(StarWait);
        foreach (var find in currentRequest.finds)
            UI.PopupRequests.Enqueue(find);
        yield return Wait.While(PopupsRemain);
        yield return elements2.Show(sound: SoundFXType.UiAreaCompleteElementAppear);
        currentGradeContinueTime = Game.Def.AutoModeDef.gradeContinueTime;
        canClose = true;
    }

    IEnumerator FillStarCR()
    {
        yield return Wait.Seconds(StarWait);
        CmpUIAnim.ShowStarBurst(Star_UISprite.Transform.Position.Vec2());
        Audio.PlaySound(SoundFXType.BattleChestCollect);
        Star_UISprite.Sprite = "General/star_lg";
        TweenRoutines.Pop(Star_UISprite.Transform, 0.3f, 0.6f);
        UI.ShowFireworkLine(TitleBG_UISprite, 8, 0.04f, true);
    }

    void ShowBonusGold()
    {
        StartMotion(TweenRoutines.IntCounter(gold => BonusGoldAmount_UILabel.Text = gold.ToCommaString(), 0, currentRequest.bonusGold, CountTime));
        Game.ShowRewardBits(BonusGoldCoin_UISprite, currentRequest.bonusGold, CurrencyType.Gold);
        CmpTopInfo.Arrive(currentRequest);
    }

    IEnumerator HideElementsCR()
    {
        StartMotion(FadeOutCR(StarRays_UIWidget));
        yield return elements2.Hide(true);
        yield return elements.Hide(true);
        yield return FadeOutDimCR(BGDim_UISprite, DimTime);
    }
}
