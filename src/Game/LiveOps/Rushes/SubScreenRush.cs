/*
 * Shows a running or announced rush and leads the player into it. Open fetches the player's state
 * where needed, Init picks the rush and resets the flags, SetRush fills the fixed content, and
 * Refresh redraws the times and buttons on each Tick. The buttons don't start the run themselves:
 * PayToPlay waits for the reply and calls Play, which sets playOnClose and closes the window, and
 * TransOutCR launches the run after the closing transition. The flags payingToStart,
 * successfullyPayed and playOnClose therefore decide both which buttons show and what closing
 * does.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The current or next rush, with its description, possible rewards, remaining time and the start button.</summary>
public sealed class SubScreenRush : UIWindow
{
    const int SkullDepth = 10;
    const int SkullPitch = 14;
    const int SkullRowWidth = 138;
    const int LevelGap = 4;
    const float EnteringTime = 1;
    const float PopTime = 0.4f;

    readonly List<CmpRushReward> rewards = [];
    readonly OrvSprite raidOrvSprite = new();

    RushDef? activeRush;

    /// <summary>The rush hadn't started yet when the window was last updated.</summary>
    bool announced;

    bool playOnClose;
    /// <summary>
    /// True from the payment request until its reply; it blocks paying again, playing and going
    /// back.
    /// </summary>
    bool payingToStart;
    /// <summary>
    /// Whether the last full Refresh offered the pay button, so that the next can tell when the
    /// wait has just ended.
    /// </summary>
    bool wasShowingPayButton;
    bool successfullyPayed;

    Transform Title_T = null!;
    UILabel Title_UILabel = null!;
    UILabel Description_UILabel = null!;
    UISprite RaidBG_UISprite = null!;
    UILabel RaidLevel_UILabel = null!;
    UILabel RaidLevelValue_UILabel = null!;
    UIGrid SkullGrid_UIGrid = null!;
    UIGrid RewardGrid_UIGrid = null!;
    UILabel RaidEndsText_UILabel = null!;
    UILabel EntryReadyText_UILabel = null!;
    Transform EntryReadyTimeIcon_T = null!;
    OrvLabel PayAmount_OrvLabel = null!;
    Transform Pay_T = null!;
    OrvButton Pay_OrvButton = null!;
    Transform Play_T = null!;
    OrvButton Play_OrvButton = null!;
    OrvButton Close_OrvButton = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;

    /// <summary>
    /// Requests the player's state and opens the window with the reply. For a rush that is only announced there is no state, so the window opens at
    /// once.
    /// </summary>
    public static void Open(Action? failed = null)
    {
        if (Rushes.ActiveRush() is null && Rushes.PreviewRush() is not null)
        {
            UI.ShowSubScreen(UISubType.SubScreenRush);
            return;
        }
        Rushes.FetchPlayersActiveRush(success =>
        {
            if (success)
            {
                UI.ShowSubScreen(UISubType.SubScreenRush);
                return;
            }
            UI.Tell("ui_request_failed_title", "ui_request_failed_body");
            failed?.Invoke();
        });
    }

    protected override void OnMade()
    {
        (transInPos, transOutPos) = (UIPosition.TopCenter, UIPosition.BottomCenter);
        raidOrvSprite.Init(RaidBG_UISprite);
        Close_OrvButton.Subscribe(Back);
        Pay_OrvButton.Subscribe(PayToPlay, SoundFXType.UiClickPositive);
        Play_OrvButton.Subscribe(Play, SoundFXType.UiClickPositive);
    }

    public override void Init()
    {
        base.Init();
        activeRush = Rushes.ActiveRush() ?? Rushes.PreviewRush();
        // The flags are cleared before Refresh below, which reads them to choose the buttons.
        announced = false;
        (Rushes.endingRush, successfullyPayed, payingToStart, playOnClose, wasShowingPayButton) = (false, false, false, false, false);
        UIComponents.HideSpinner(Spinner_OrvUIAnim);
        if (activeRush is { } rush)
            SetRush(rush);
        Refresh();
    }

    void SetRush(RushDef rush)
    {
        (Title_UILabel.Text, Description_UILabel.Text, RaidBG_UISprite.Sprite) = (rush.Name, rush.Desc, rush.LargeIcon);
        (RaidLevel_UILabel.Text, RaidLevelValue_UILabel.Text) = (RushDef.CurrentRushLevelString, $"{rush.CurrentRushLevel}");
        // Runs after both texts are set, because it measures their printed width.
        CenterLevel();
        RaidBG_UISprite.MakePixelPerfect();
        // The icons move closer together when the row would get too wide: 9 tiers give 138 / 9 =
        // 15, capped at 14, while 12 tiers give 11. The inner Max avoids a division by zero.
        SkullGrid_UIGrid.CellWidth = int.Min(SkullPitch, SkullRowWidth / int.Max(1, rush.MaxTier));
        SkullGrid_UIGrid.PopulateWithSprites(
            Game.Def.uiAtlas!,
            [.. Enumerable.Range(0, rush.MaxTier).Select(tier => tier < rush.CurrentPlayerTier ? "icon_difficulty_full" : "icon_difficulty_empty")],
            SkullDepth
        );
        // SetRush runs again on a language change, so the earlier entries go first; otherwise the
        // rewards would show twice.
        UIComponents.CleanupOrvCmpList(rewards);
        foreach (var reward in rush.rushRewardGear.Where(reward => reward.isExclusive))
        {
            var shown = CmpRushReward.Spawn(RewardGrid_UIGrid.Transform);
            shown.SetContent(rush, reward);
            rewards.Add(shown);
        }
        RewardGrid_UIGrid.Reposition();
    }

    /// <summary>Places the level's caption and number side by side, centred as a group.</summary>
    void CenterLevel()
    {
        // Each label moves by half of the other's width plus the gap. Caption 60 and number 20
        // give x = -12 and 32, so labels pivoted at their centres span -42 to 18 and 22 to 42.
        var (caption, number) = (RaidLevel_UILabel.PrintedSize.X, RaidLevelValue_UILabel.PrintedSize.X);
        MoveTo(RaidLevel_UILabel, -(number + LevelGap) / 2);
        MoveTo(RaidLevelValue_UILabel, (caption + LevelGap) / 2);
    }

    static void MoveTo(UILabel label, float x) => label.Transform.LocalPosition = label.Transform.LocalPosition with { X = MathF.Round(x) };

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        if (activeRush is { } rush)
            SetRush(rush);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        Refresh();
    }

    void Refresh()
    {
        if (activeRush is not { } rush)
            return;
        if (rush.CanPreview)
        {
            announced = true;
            RaidEndsText_UILabel.Text = Game.TEXT("ui_common_readyin").Replace("{TIME}", rush.GetPreviewTimeLeft().ToCondensedHMSLeftString());
            EntryReadyText_UILabel.Text = "";
            ShowWayIn(free: false, pay: false, waits: false);
            return;
        }
        var left = rush.timeSpan.TimeLeft;
        // The rush started while the window was open, so the player's state is requested now.
        // Clearing announced first keeps later ticks from asking again; the reply needs no
        // handling because Refresh reads playerRushInstance each time.
        if (announced && left > TimeSpan.Zero)
        {
            announced = false;
            Rushes.FetchPlayersActiveRush(_ => { });
        }
        if (left <= TimeSpan.Zero)
        {
            RaidEndsText_UILabel.Text = Game.TEXT("ui_common_not_active");
            EntryReadyText_UILabel.Text = "";
            ShowWayIn(free: false, pay: false, waits: false);
            return;
        }
        RaidEndsText_UILabel.Text = Game.TEXT("ui_common_available_for_time").Replace("{TIME}", left.ToCondensedHMSLeftString());
        // Until the state arrives only the end time changes, and the buttons stay as they were.
        if (Rushes.playerRushInstance is not { } state)
            return;
        var wait = ServerManager.GetTimeSpanUntil(state.freePlayTimeStampUnix);
        // A wait under one second, or already past, counts as free: 0.9 seconds shows the play
        // button, 1.0 still the price.
        var free = wait < TimeSpan.FromSeconds(1);
        UI.SetPriceLabel(PayAmount_OrvLabel, $"{state.GemCost}", PlayerManager.Gems >= state.GemCost);
        EntryReadyText_UILabel.Text =
            successfullyPayed ? Game.TEXT("ui_common_entering") + "..."
            : free ? Game.TEXT("ui_common_challenge_mode_playready")
            : Game.TEXT("ui_common_readyin").Replace("{TIME}", wait.ToHMSTimeLeftString());
        // Both buttons vanish once a payment or launch is under way, while the waiting icon stays
        // until the payment succeeds.
        var open = !payingToStart && !successfullyPayed && !playOnClose;
        ShowWayIn(free && open, !free && open, !free && !successfullyPayed);
        // Fires only when the wait runs out in the open window; Init clears wasShowingPayButton,
        // so opening with a free entry ready shows no fireworks.
        if (free && wasShowingPayButton && open)
            CelebrateFreePlay();
        wasShowingPayButton = !free && open;
    }

    void ShowWayIn(bool free, bool pay, bool waits)
    {
        Play_T.SetActive(free);
        Pay_T.SetActive(pay);
        EntryReadyTimeIcon_T.SetActive(waits);
    }

    void CelebrateFreePlay()
    {
        Fireworks(3);
        raidOrvSprite.Highlight(Game.Def.onQuickShowHighlight);
        TweenRoutines.Pop(Play_T, PopTime, PopTime);
    }

    void Fireworks(int count)
    {
        UI.ShowFireworkLine(RaidBG_UISprite, count, 0.05f, true);
        UI.ShowFireworkLine(RaidBG_UISprite, count, 0.05f, false);
    }

    void PayToPlay()
    {
        if (!CanClick() || payingToStart || activeRush is null || Rushes.playerRushInstance is not { } state)
            return;
        if (PlayerManager.Gems < state.GemCost)
        {
            UI.ShowNotEnoughGems(true);
            return;
        }
        // Set before the request so that a second press returns at the check above.
        payingToStart = true;
        UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        Rushes.PayToStartRush(success =>
        {
            // Must be false before Play runs, since Play returns while a payment is pending.
            payingToStart = false;
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
            successfullyPayed = success;
            if (success)
                Play();
            else
                UI.Tell("ui_request_failed_title", "ui_request_failed_body");
        });
    }

    void Play()
    {
        if (!CanClick() || payingToStart || playOnClose || Rushes.currentActiveRush is not { } rush)
            return;
        rush.startingPlayerTier = rush.CurrentPlayerTier;
        // Closing with this set makes TransOutCR launch the run; a second press returns above.
        playOnClose = true;
        Close();
    }

    /// <summary>The window can't be closed while gems are being paid.</summary>
    protected override void Back()
    {
        if (CanClick() && !payingToStart)
            Close();
    }

    protected override IEnumerator TransOutCR()
    {
        if (successfullyPayed)
        {
            Fireworks(20);
            Audio.PlaySound(SoundFXType.UIAreaCompleteAppear);
            raidOrvSprite.Highlight(Game.Def.onShowHighlight);
            TweenRoutines.Pop(Title_T, PopTime, PopTime);
            yield return Wait.Seconds(EnteringTime);
        }
        yield return base.TransOutCR();
        // Back closes without playOnClose, so the window just goes away. The state and area are
        // read again here because they may have changed during the transition.
        if (!playOnClose || Rushes.playerRushInstance is not { } state || Rushes.currentActiveRush?.Area is not { } area)
            yield break;
        // A paid entry skips this, so only free runs are counted.
        if (!successfullyPayed)
            MetricManager.Submit(MetricType.RushFreePlay);
        (state.currentRunTime, state.monsterKills, playOnClose) = (0, 0, false);
        SideModes.Launch(area, StartGameType.Adventure, StartGameEntryPoint.RushSubScreen);
    }

    public override void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(rewards);
        base.Cleanup();
    }
}
