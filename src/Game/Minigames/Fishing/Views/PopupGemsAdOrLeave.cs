namespace Emberway;

/// <summary>Shown when the pond is empty or the rod is broken. The player can pay gems, watch an advert, wait or leave.</summary>
public sealed class PopupGemsAdOrLeave : UIWindow
{
    /// <summary>The open window, so that other code can close it when the pond or the rod is ready again.</summary>
    public static PopupGemsAdOrLeave? instance;

    UILabel TitleLabel_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel Subtitle_UILabel = null!;
    UILabel ReplenishLabel_UILabel = null!;
    UILabel RodDurabilityBar_LBL_UILabel = null!;
    UISprite RodDurabilityVal_UISprite = null!;
    UISprite RodDurabilityIcon_UISprite = null!;
    Transform RodDurabilityContainer_T = null!;
    Transform Halmon_T = null!;
    OrvButton WatchAdButton_OrvButton = null!;
    UILabel WatchAd_Desc_UILabel = null!;
    OrvButton GemCostButton_OrvButton = null!;
    OrvLabel GemCostVal_OrvLabel = null!;
    UILabel GemCost_Desc_UILabel = null!;
    UIGrid ButtonBin_UIGrid = null!;
    UIGrid LeaveBin_UIGrid = null!;
    OrvButton QuitButton_OrvButton = null!;
    OrvButton Close_OrvButton = null!;

    /// <summary>A tap for the next cast neither buys anything nor leaves the pond.</summary>
    GuardedButtons choices = null!;

    UIGemsAdOrLeaveRequest _request = new();

    /// <summary>True when the problem has been solved or the player leaves: closing then doesn't restore the controls.</summary>
    bool settled;

    bool Repairs => _request.requestType == GemsAdOrLeaveRequestType.RepairRod;

    static FishingDefsFile Defs => DefManager.fishingDefFile;

    int Cost => Repairs ? FishingManager.RepairCost : Defs.fishReplenishGemCost;

    protected override void OnMade()
    {
        instance = this;
        transInPos = transOutPos = UIPosition.BottomCenter;
        GemCostButton_OrvButton.Subscribe(Pay, SoundFXType.None);
        WatchAdButton_OrvButton.Subscribe(WatchAd);
        QuitButton_OrvButton.Subscribe(ExitNook);
        Close_OrvButton.Subscribe(Close);
        choices = new GuardedButtons(GemCostButton_OrvButton, WatchAdButton_OrvButton, QuitButton_OrvButton);
    }

    public override void SetContent(UIRequest request)
    {
        _request = (UIGemsAdOrLeaveRequest)request;
        settled = false;
        choices.Restart();
        var (what, forced) = (Repairs ? "rodbroken" : "nookEmpty", _request.forced ? "_forced" : "");
        TitleLabel_UILabel.Text = Game.TEXT($"ui_fishing_{what}_title{forced}");
        DescriptionLabel_UILabel.Text = Game.TEXT($"ui_fishing_{what}_desc{forced}");
        Subtitle_UILabel.Text = Repairs ? "" : Game.TEXT("ui_fishing_nookEmpty_subtitle");
        RodDurabilityContainer_T.SetActive(Repairs);
        RodDurabilityIcon_UISprite.Sprite = DefManager.GetKeyItemDef((int)FishingManager.Rod)?.Icon ?? "";
        Halmon_T.SetActive(!Repairs);
        WatchAd_Desc_UILabel.Text = Repairs ? $"+{Math.Min(Defs.adWatchRodRepair, FishingManager.MissingDurability)}" : Game.TEXT("ui_fishing_restock_ad");
        QuitButton_OrvButton.Object.SetActive(!_request.forced);
        WatchAdButton_OrvButton.Object.SetActive(OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT));
        ButtonBin_UIGrid.Reposition();
        Refresh();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        Refresh();
        if (state == State.Active)
            choices.Tick(dt);
        // The pond has been restocked for free.
        if (state == State.Active && !Repairs && !_request.forced && FishingManager.Fishies.Count > 0)
            Close();
    }

    /// <summary>The rod and the pond recover over time, even while this window is open.</summary>
    void Refresh()
    {
        var missing = FishingManager.MissingDurability;
        var left = ServerManager.GetTimeSpanUntil(Repairs ? FishingManager.NextRepairTimeStamp : FishingManager.NextRestockTimeStamp);
        ReplenishLabel_UILabel.Text =
            Repairs && missing == 0
                ? ""
                : Game.TEXT(Repairs ? "ui_fishing_repair_time" : "ui_fishing_restock_time").Replace("{TIME}", left.ToHMSTimeLeftString());
        GemCost_Desc_UILabel.Text = Repairs ? $"+{missing}" : Game.TEXT("ui_fishing_restock_bonus").Replace("{BONUS}", $"{Defs.rareFishForGemReplenish}");
        UI.SetPriceLabel(GemCostVal_OrvLabel, $"{Cost}", PlayerManager.Gems >= Cost);
        GemCostButton_OrvButton.EnableButton(!Repairs || missing > 0);
        WatchAdButton_OrvButton.EnableButton(!Repairs || missing > 0);
        RodDurabilityVal_UISprite.FillAmount = FishingManager.DurabilityPercent();
        RodDurabilityBar_LBL_UILabel.Text = $"{(int)FishingManager.ShownDurability}";
        Close_OrvButton.Object.SetActive(_request.forced || Repairs && !FishingManager.IsRodBroken);
        LeaveBin_UIGrid.Reposition();
    }

    void Pay()
    {
        if (!CanClick())
            return;
        if (PlayerManager.Gems >= Cost)
        {
            Ask(true);
            return;
        }
        StepAside(comeBack => UI.ShowNotEnoughGems(false, onOkay: comeBack));
    }

    /// <summary>Popups open one at a time: this one closes to make room for a message, and opens again with the same offer afterwards.</summary>
    public void StepAside(Action<Action> tell)
    {
        Settle();
        tell(() => UI.ShowGemAdOrLeaveNookPopup(_request.requestType, _request.forced, _request.percent));
    }

    void WatchAd()
    {
        if (!CanClick())
            return;
        OrvADS.ShowRewardedAd(Watched, OrvADS.DEFAULT_PLACEMENT);
    }

    /// <summary>When the advert was closed early, the player can try again.</summary>
    void Watched(bool toItsEnd)
    {
        if (toItsEnd)
            Ask(false);
    }

    void Ask(bool forGems)
    {
        if (Repairs)
            FishingManager.RepairRodRequest(forGems);
        else
            FishingManager.RestockRequest(forGems);
    }

    /// <summary>Closes the window without restoring the controls.</summary>
    public void Settle()
    {
        settled = true;
        Close();
    }

    void ExitNook()
    {
        if (!CanClick())
            return;
        Settle();
        FishingManager.EndFishing(true);
    }

    /// <summary>The back key closes the window if fishing can continue; otherwise it leaves the pond.</summary>
    protected override void Back()
    {
        if (Close_OrvButton.Object.ActiveSelf)
            Close();
        else
            ExitNook();
    }

    protected override IEnumerator TransInCR()
    {
        Window_UIWidget.Alpha = BGDim_UISprite.Alpha = 0;
        if (_request.gracePeriod > 0)
            yield return Wait.Seconds(_request.gracePeriod);
        yield return base.TransInCR();
    }

    protected override IEnumerator TransOutCR()
    {
        yield return base.TransOutCR();
        if (!settled)
            FishingManager.GoOnFishing();
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;
}
