namespace Emberway;

/// <summary>The offer to get up again: for gems, for an advert, or not at all.</summary>
public sealed partial class ScreenHUD
{
    const float REVIVE_COUNTDOWN_TIME = 10;

    Transform ContinueContainer_T = null!;
    UILabel ContinueCountdown_UILabel = null!;
    UILabel GemCostVal_UILabel = null!;
    OrvButton GemCostButton_OrvButton = null!;
    OrvButton WatchAdButton_OrvButton = null!;
    OrvButton SkipButton_OrvButton = null!;

    float _reviveSkipTimer;

    /// <summary>A choice has been made and is being carried out.</summary>
    bool _tryingToRevive;

    /// <summary>The player is being asked whether the hero shall get up again.</summary>
    public bool showingReviveUI;

    public bool revived;

    /// <summary>With how much health; none is no revive.</summary>
    public float reviveHealthAmount;

    public IEnumerator ShowReviveUICR()
    {
        Game.player.inReviveSequence = showingReviveUI = true;
        (revived, reviveHealthAmount, _reviveSkipTimer, _tryingToRevive) = (false, 0, 0, false);
        InitiateScreenTransition(HUDScreenTransitions.LevelEnd);
        ClearReviveClickCallbacks();
        var cost = Game.GetCurrentGemReviveCost();
        GemCostVal_UILabel.Text = $"{cost} {Game.TEXT("ui_currency_1")}";
        GemCostButton_OrvButton.EnableButton(PlayerManager.Gems >= cost);
        var advert = OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT);
        WatchAdButton_OrvButton.Object.SetActive(advert && DefManager.globalPlayerDataFile.adForReviveEnabled);
        WatchAdButton_OrvButton.EnableButton(Game.AdReviveReady());
        ContinueContainer_T.Object.SetActive(true);
        yield return Wait.Seconds(0.5f);
        SkipButton_OrvButton.Subscribe(DeclineRevive);
        GemCostButton_OrvButton.Subscribe(PayForGemRevive);
        WatchAdButton_OrvButton.Subscribe(WatchAd);
    }

    /// <summary>Called at each step while the offer stands.</summary>
    public void UpdateSkipTimer()
    {
        if (_tryingToRevive)
        {
            ContinueCountdown_UILabel.Text = Game.TEXT("ui_common_waiting");
            return;
        }
        _reviveSkipTimer += Game.dt;
        var left = MathF.Max(0, MathF.Ceiling(REVIVE_COUNTDOWN_TIME - _reviveSkipTimer));
        ContinueCountdown_UILabel.Text = Game.TEXT("ui_revive_cancels_in").Replace("{TIME}", $"{left}");
        if (_reviveSkipTimer >= REVIVE_COUNTDOWN_TIME)
            SkipRevive();
    }

    public void SkipRevive()
    {
        showingReviveUI = false;
        ContinueCountdown_UILabel.Text = "";
    }

    void DeclineRevive()
    {
        if (_tryingToRevive || !showingReviveUI)
            return;
        SkipRevive();
        if (DefManager.globalPlayerDataFile.adOnSkipReviveEnabled)
            Game.currentStats!.ranEndGameInterstitial = Game.ShowEndOfRunInterstitialAd();
        Audio.PlaySound(Rng.Range(0, 100) switch
        {
            < 20 => SoundFXType.BattleSadAww,
            < 50 => SoundFXType.BattleSadTrombone,
            _ => SoundFXType.UiClickNegative,
        });
    }

    void PayForGemRevive()
    {
        var cost = Game.GetCurrentGemReviveCost();
        if (_tryingToRevive || !showingReviveUI || PlayerManager.Gems < cost)
            return;
        ClearReviveClickCallbacks();
        PlayerStatManager.IncrementStat(PlayerStat.Revives, 1);
        Audio.PlaySound(SoundFXType.UiSpendGems);
        PlayerManager.ModifyGems(-cost);
        Game.RevivePlayer(Game.player, ReviveType.PaidGem, (int)Game.ReviveHPAmount(Game.player), true);
        Game.currentStats!.sessionStats.revivePaidCount++;
        PlayerManager.SavePlayerData(false);
        SkipRevive();
    }

    void WatchAd()
    {
        if (_tryingToRevive || !showingReviveUI)
            return;
        _tryingToRevive = true;
        ClearReviveClickCallbacks();
        OrvADS.ShowRewardedAd(AdWatched, OrvADS.DEFAULT_PLACEMENT);
    }

    void AdWatched(bool success)
    {
        _tryingToRevive = false;
        if (success)
        {
            Game.WatchedRewardedAdDuringRun();
            PlayerManager.TrackRewardedAdWatch();
            OrvMetrics.ads.rewardedAdRevive.Add(1);
            Game.currentStats!.sessionStats.reviveAdsWatched++;
            PlayerManager.ModifyAdRevives(-1, false);
            Game.RevivePlayer(Game.player, ReviveType.WatchedAd, 0, true);
            PlayerManager.SavePlayerData(false);
        }
        SkipRevive();
    }

    void ClearReviveClickCallbacks()
    {
        foreach (var button in (OrvButton[])[GemCostButton_OrvButton, WatchAdButton_OrvButton, SkipButton_OrvButton])
            button.Subscribe(null);
    }

    public IEnumerator HideReviveUICR()
    {
        ClearReviveClickCallbacks();
        ContinueContainer_T.Object.SetActive(false);
        if (revived)
            InitiateScreenTransition(HUDScreenTransitions.LevelBegin);
        yield return null;
    }
}
