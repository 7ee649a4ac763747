namespace Emberway;

/// <summary>The event tab: the current raid with its rewards, or the event that runs together with it.</summary>
public sealed partial class InnerScreenEvent : UIInnerScreen
{
    const int UsualLevel = 10;
    const float PayDelay = 0.2f;
    const float FetchDelay = 0.5f;

    public static InnerScreenEvent? instance;

    Transform Event_T = null!;
    Transform Season_T = null!;
    UILabel TitleLabel_UILabel = null!;
    UILabel TimeRemainingLabel_UILabel = null!;
    UILabel DescriptionLabel_UILabel = null!;
    OrvButton PlayButton_OrvButton = null!;
    UISprite PlayButton_UISprite = null!;
    OrvLabel PlayLabel_OrvLabel = null!;
    OrvLabel EnergyCostLabel_OrvLabel = null!;
    Transform PlayHighlight_T = null!;
    Transform LevelLocked_T = null!;
    UILabel LockedLabel_UILabel = null!;

    MapRaidDef? currentDef;
    SpecialEvent? specialEvent;
    bool isSpecialEvent;
    bool oldCanAfford;

    /// <summary>Prevents a second start of the raid in the same visit.</summary>
    bool launched;

    /// <summary>The seconds that the time label shows; null while it is empty.</summary>
    int? secondsLeft;

    static LiveOps.Raid? Raid => LiveOps.inst?.raid;

    bool IsSelected => ScreenGame.selectedInnerScreen == this;

    protected override void OnMade()
    {
        instance = this;
        TimeRemainingLabel_UILabel.Text = "";
        PlayButton_OrvButton.Subscribe(ClickedPlay);
        PlayerManager.OnEnergyChange += () => SetPlayButton(false);
        MakeStrips();
        MakeSeason();
    }

    [StaticReset]
    internal static void ResetStatics() => instance = null;

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        foreach (var reward in (CmpEventReward[])[.. cmpTotalDistRewards, .. cmpBestDistRewards])
            reward.LocalizationChanged(newLanguage);
        SetLocalizedText();
    }

    public override void Init()
    {
        base.Init();
        instance = this;
        if (!LiveOps.RaidActive || Raid is not { } raid)
            return;
        currentDef = MapRaids.GetDefOfId(raid.raidId);
        specialEvent = SpecialEvent.Instance;
        isSpecialEvent = specialEvent is not null;
        Event_T.SetActive(!isSpecialEvent);
        Season_T.SetActive(isSpecialEvent);
        if (isSpecialEvent)
            InitSpecialEvent();
        else
            InitEvent();
        SetLocalizedText();
        launched = false;
        SetPlayButton(true);
    }

    void SetLocalizedText()
    {
        TitleLabel_UILabel.Text = currentDef?.Name ?? "";
        DescriptionLabel_UILabel.Text = currentDef?.Desc ?? "";
        EnergyCostLabel_OrvLabel.label.Text = $"x{currentDef?.EnergyCost}";
        TellDistances();
        TellSeason();
        secondsLeft = secondsLeft is null ? null : -1;
    }

    void SetPlayButton(bool force)
    {
        var canAfford = currentDef is { } def && PlayerManager.Energy >= def.EnergyCost;
        var levelReached = Raid is { } raid && PlayerManager.PlayerLevel >= raid.minPlayerLevelEntry;
        PlayButton_UISprite.Object.SetActive(levelReached);
        LevelLocked_T.SetActive(!levelReached);
        if (levelReached && (force || canAfford != oldCanAfford))
        {
            if (canAfford && !oldCanAfford && IsSelected)
                Game.JuiceCombo(PlayButton_UISprite, true);
            PlayButton_UISprite.Sprite = canAfford ? "button_small_green" : "button_small_red";
            foreach (var label in (OrvLabel[])[PlayLabel_OrvLabel, EnergyCostLabel_OrvLabel])
                label.SetColorAndStroke(UILabelColorType.White, canAfford ? UILabelStrokeType.DarkGreen : UILabelStrokeType.Red);
            PlayHighlight_T.SetActive(canAfford);
        }
        if (!levelReached)
            LockedLabel_UILabel.Text = RequiredLevel;
        oldCanAfford = canAfford;
    }

    static string RequiredLevel => Game.TEXT("ui_required_level").Replace("{LEVEL}", $"{Raid?.minPlayerLevelEntry ?? UsualLevel}");

    void ClickedPlay()
    {
        if (launched || Raid is not { } raid || currentDef is not { } def)
            return;
        if (PlayerManager.PlayerLevel < raid.minPlayerLevelEntry)
        {
            UI.ShowText(RequiredLevel, PlayButton_UISprite.Transform.Position, UILabelColorType.Red);
            return;
        }
        if (PlayerManager.Energy < def.EnergyCost)
        {
            Audio.PlaySound(SoundFXType.UiClickNegative);
            UI.ShowNotEnoughEnergyPopup();
            return;
        }
        if (!LiveOps.RaidActive)
            return;
        launched = true;
        Audio.PlaySound(SoundFXType.FishingCaughtAFish);
        var cost = def.EnergyCost;
        PlayerManager.ModifyEnergy(-cost, false);
        MapRaids.InitRaid(raid);
        CountEntry(cost);
        var floor = def.GetCurrentIArea()!;
        Game.InitiateGameLaunchSequence(
            new StartGameParams(StartGameType.Raid, floor.GetMapAreaDef(), new AreaDifficulty(), floor, def, StartGameEntryPoint.Raid),
            1
        );
    }

    static void CountEntry(int cost)
    {
        var progress = MapRaids.CurrentCompletion!;
        progress.entryCount++;
        if (!progress.sentUniquePlayMetric)
        {
            progress.sentUniquePlayMetric = true;
            OrvMetrics.raids.uniquePlayCount.Set(1);
            if (progress.specialEvent is not null)
                OrvMetrics.specialEvent.uniquePlaycount.Set(1);
        }
        OrvMetrics.raids.totalPlayCount.Add(1);
        OrvMetrics.tapsAndSinks.energySinkRaid.Add(cost);
        OrvMetrics.tapsAndSinks.energySinkRun.Set(cost);
        OrvMetrics.session.totalAreasEntered.Add(1);
        if (Game.FIRST_SESSION)
            OrvMetrics.PlayerMetrics?.FS_areasEntered.Add(1);
    }

    /// <summary>Also called while another tab is open.</summary>
    public override void Tick(float dt)
    {
        base.Tick(dt);
        var wasRunning = secondsLeft is not null;
        ShowTimeLeft();
        if (wasRunning && secondsLeft is null)
            RaidHasEnded();
        if (isSpecialEvent)
            ShowTimeToReset();
    }

    void ShowTimeLeft()
    {
        int? left = Raid is { timeSpan.IsActive: true } raid ? (int)raid.timeSpan.TimeLeft.TotalSeconds : null;
        if (left == secondsLeft)
            return;
        secondsLeft = left;
        TimeRemainingLabel_UILabel.Text = left is { } seconds ? InTime("ui_common_ends_in", seconds) : "";
    }

    static string InTime(string token, int seconds) =>
        Game.TEXT(token).Replace("{TIMESPAN}", TimeSpan.FromSeconds(Math.Max(0, seconds)).ToCondensedHMSLeftString());

    /// <summary>Returns to the hero's tab, pays the rewards that weren't collected, and loads the next raid.</summary>
    static void RaidHasEnded()
    {
        ScreenGame.instance.OrNone()?.SelectTab(InnerScreenType.InnerScreenPlayer_V3, false, null);
        Game.DelayedFunction(MapRaids.SettleIfOver, PayDelay);
        Game.DelayedFunction(MapRaids.FetchLatestRaid, FetchDelay);
    }

    public override bool CheckForNewNotifications() =>
        LiveOps.RaidActive && Raid is { } raid && MapRaids.IsNew(raid)
        || SpecialEventCompletion.Instance is { } progress
            && (progress.CanCollectChallenge() || progress.showDailyRolloverNotif && SpecialEvent.Instance is not null);

    public override bool ShowYellowTab() => SpecialEventCompletion.Instance?.CanCollectChallenge() == true;

    /// <summary>A raid can replace the tab's icon from its announcement to its end.</summary>
    public override bool OverrideTabIcon(out string icon)
    {
        icon =
            Raid is { raidTabIcon.Length: > 0 } raid && (raid.timeSpan.IsActive || raid.timeSpan.TimeUntil > TimeSpan.Zero)
                ? raid.raidTabIcon
                : "General/icon_events";
        return true;
    }
}
