/*
 * Requests the ranking of one board and shows it under an overall and a weekly tab. SetContent
 * stores the board and selects the overall tab; SetSelectedTimeframe then marks the tab and
 * LoadLeaderboard clears the view and sends the request. The reply ends in ShowLeaderboardData,
 * which fills the rows and the player's own line, or in ShowFailure. The stored type, id and
 * timeframe also serve as the key by which a late reply is recognised and dropped.
 */
namespace Emberway;

/// <summary>The best results of a minigame, a dungeon, a pond or the road, of all time and of this week.</summary>
public sealed class PopupLeaderboard : UIWindow
{
    /// <summary>
    /// The highest rank that is written out as a number in the player's own line.
    /// </summary>
    const int LowestShownRank = 999;

    /// <summary>
    /// The tab icons move between these two offsets, 2 units apart in height.
    /// </summary>
    static readonly Vector2 iconLow = new(0, 10);
    static readonly Vector2 iconHigh = new(0, 12);

    readonly List<CmpLeaderboardEntry> _leaderboardComponents = [];
    LeaderboardType _leaderboardType;
    int _defId;
    LeaderboardTimeframe _selectedTimeframe;

    /// <summary>The request failed: another tap on the same tab repeats it.</summary>
    bool failed;

    TweenPosition _overallIconTweenPos = null!;
    TweenPosition _weeklyIconTweenPos = null!;
    /// <summary>
    /// Read once in OnMade, so that it holds the position from the layout and not one reached in
    /// the middle of a tween.
    /// </summary>
    Vector3 _arrowLocalStartPosition;

    UILabel Name_UILabel = null!;
    OrvButton TabOverall_OrvButton = null!;
    UISprite TabOverall_UISprite = null!;
    Transform TabOverall_Icon_T = null!;
    OrvButton TabWeekly_OrvButton = null!;
    UISprite TabWeekly_UISprite = null!;
    Transform TabWeekly_Icon_T = null!;
    UILabel TopLabel_UILabel = null!;
    UIScrollView ScrollView_UIScrollView = null!;
    Transform Scroll_T = null!;
    Transform TopContainer_T = null!;
    Transform NoScores_T = null!;
    UILabel NoScores_UILabel = null!;
    Transform YourInfoContainer_T = null!;
    UILabel YourRank_UILabel = null!;
    UILabel YourName_UILabel = null!;
    UILabel YourScore_UILabel = null!;
    UISprite YourIcon_UISprite = null!;
    UISprite YourRankArrow_UISprite = null!;
    TweenPosition YourRankArrow_TweenPosition = null!;
    UILabel RequiresRenownedStone_UILabel = null!;
    UILabel RefreshTime_UILabel = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;
    OrvButton Close_OrvButton = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.MidRight;
        Close_OrvButton.Subscribe(Close);
        CloseOnDim();
        _overallIconTweenPos = UI.AddTweenFromTo(TabOverall_Icon_T.Object, iconLow, iconHigh, UI.curves.playerStatArrow);
        _weeklyIconTweenPos = UI.AddTweenFromTo(TabWeekly_Icon_T.Object, iconLow, iconHigh, UI.curves.playerStatArrow);
        // Both tabs pass false for init, so a tap on the open tab sends nothing unless its last
        // request failed.
        TabOverall_OrvButton.Subscribe(() => SetSelectedTimeframe(LeaderboardTimeframe.Overall, false), SoundFXType.UiTabSwitch);
        TabWeekly_OrvButton.Subscribe(() => SetSelectedTimeframe(LeaderboardTimeframe.Weekly, false), SoundFXType.UiTabSwitch);
        _arrowLocalStartPosition = YourRankArrow_UISprite.Transform.LocalPosition;
        (YourRankArrow_TweenPosition.From, YourRankArrow_TweenPosition.Curve) = (_arrowLocalStartPosition, UI.curves.playerStatArrow);
    }

    public override void SetContent(UIRequest request)
    {
        // The board has to be stored before the tab is selected, because SetSelectedTimeframe
        // loads from these fields.
        if (request is not UIShowLeaderboardRequest board)
            return;
        (_leaderboardType, _defId) = (board.leaderboardType, board.defId);
        Game.ToggleDisplayPlayer(true);
        // Passing true forces a load even if Overall is still selected from an earlier board,
        // where the early return would leave the old list standing.
        SetSelectedTimeframe(LeaderboardTimeframe.Overall, true);
    }

    public override void Init()
    {
        base.Init();
        if (Game.focus == GameFocus.AdventureMode)
            HoldRun();
    }

    public void SetSelectedTimeframe(LeaderboardTimeframe timeframe, bool init)
    {
        if (!init && !failed && timeframe == _selectedTimeframe)
            return;
        _selectedTimeframe = timeframe;
        UI.SetTabSelected(timeframe == LeaderboardTimeframe.Overall, TabOverall_UISprite, TabOverall_Icon_T, _overallIconTweenPos);
        UI.SetTabSelected(timeframe == LeaderboardTimeframe.Weekly, TabWeekly_UISprite, TabWeekly_Icon_T, _weeklyIconTweenPos);
        LoadLeaderboard(_leaderboardType, _defId, timeframe);
    }

    /// <summary>
    /// Sets the title at once, since it needs only the type and id, and hides the rest until one of
    /// the two callbacks shows it again.
    /// </summary>
    public void LoadLeaderboard(LeaderboardType type, int defId, LeaderboardTimeframe timeframe)
    {
        SetTitleForLeaderboardData(type, defId);
        TopContainer_T.SetActive(false);
        NoScores_T.SetActive(false);
        UIComponents.CleanupOrvCmpList(_leaderboardComponents);
        UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        // Cleared before sending, so that more taps on this tab are ignored while the request
        // runs, and so that a failure reported during the call itself is not wiped out.
        failed = false;
        ServerManager.SendRequest(
            new GetLeaderboardRequest
            {
                function = "LeaderboardService.GetLeaderboard",
                type = type,
                defId = defId,
                timeframe = timeframe,
            },
            OnGetLeaderboardCallback,
            _ => ShowFailure()
        );
    }

    /// <summary>Shows the error in place of the list, since a popup would have to wait until this window is closed.</summary>
    void ShowFailure()
    {
        // Lets the next tap on the same tab get past the early return in SetSelectedTimeframe.
        failed = true;
        UIComponents.HideSpinner(Spinner_OrvUIAnim);
        TopContainer_T.SetActive(true);
        NoScores_T.SetActive(true);
        (TopLabel_UILabel.Text, RefreshTime_UILabel.Text) = (Game.TEXT("ui_request_failed_title"), "");
        // The label for an empty list is borrowed for the error; ShowLeaderboardData writes its
        // own text back on each fill.
        NoScores_UILabel.Text = Game.TEXT("ui_request_failed_body");
        YourInfoContainer_T.SetActive(false);
        RequiresRenownedStone_UILabel.Object.SetActive(false);
    }

    /// <summary>Ignores a reply for a tab that is no longer selected.</summary>
    void OnGetLeaderboardCallback(string json)
    {
        // A reply that can't be read, reports no success or has no data ends in the same way as a
        // request that failed.
        if (!ServerManager.GetResponseOfType(json, out GetLeaderboardResponse reply) || reply is not { success: true, leaderboardData: { } data })
        {
            ShowFailure();
            return;
        }
        // Also drops replies for another board, and those that arrive when the window is closed or
        // closing. If the player taps Weekly and then Overall, the weekly reply no longer matches
        // _selectedTimeframe. Returning before HideSpinner leaves the spinner to the request that
        // is still running.
        if (data.type != _leaderboardType || data.defId != _defId || data.timeframe != _selectedTimeframe || state is State.NotActive or State.TransOut)
            return;
        UIComponents.HideSpinner(Spinner_OrvUIAnim);
        TopContainer_T.SetActive(true);
        ShowLeaderboardData(data);
    }

    /// <summary>
    /// The type decides how defId is read: minigame 3 looks up "minigame_name_3", while the road
    /// ignores the id. A negative pond id or an unknown dungeon gives an empty title.
    /// </summary>
    public void SetTitleForLeaderboardData(LeaderboardType type, int defId) =>
        Name_UILabel.Text = type switch
        {
            LeaderboardType.Minigame => Game.TEXT($"minigame_name_{defId}"),
            LeaderboardType.Dungeon => DefManager.GetDungeonDef((DungeonId)defId)?.Name ?? "",
            LeaderboardType.Fishing => defId < 0 ? "" : Game.TEXT($"fishing_nook_name_{defId}"),
            LeaderboardType.Distance => Game.TEXT("ui_leaderboard_distance_title"),
            _ => "",
        };

    void ShowLeaderboardData(LeaderboardData data)
    {
        // The weekly fishing case must stand before the general weekly one, or it would never be
        // reached. The number filled in is the size of the board, not the count of entries
        // received.
        TopLabel_UILabel.Text = Game.TEXT(
                (data.timeframe, data.type) switch
                {
                    (LeaderboardTimeframe.Weekly, LeaderboardType.Fishing) => "ui_leaderboard_top_angler",
                    (LeaderboardTimeframe.Weekly, _) => "ui_leaderboard_top_week",
                    (_, LeaderboardType.Fishing) => "ui_leaderboard_top_nook",
                    _ => "ui_leaderboard_top_overall",
                }
            )
            .Replace("{NUM_PLAYERS}", $"{data.maxEntries}");
        UIComponents.CleanupOrvCmpList(_leaderboardComponents);
        var self = PlatformManager.saveData!.playerData.playerId;
        // Null when the player has no entry. The filter below compares against this same object,
        // so with null it lets all entries through.
        var own = Array.Find(data.entries, entry => entry.playerId == self);
        var height = 0;
        // The player's entry can lie beyond the end of the board. With maxEntries 50, a player at
        // rank 120 appears only in the own line, and one at rank 12 appears in both places.
        foreach (var entry in data.entries.Where(entry => entry != own || entry.rank <= data.maxEntries).OrderBy(entry => entry.rank))
        {
            var row = CmpLeaderboardEntry.Spawn(Scroll_T);
            row.SetContent(data.type, entry);
            // Rows are stacked by hand: each sits below the summed heights of those before it, so
            // rows of height 40 land at 0, -40 and -80.
            row.transform.LocalPosition = new Vector3(0, -height, 0);
            height += row.Height;
            _leaderboardComponents.Add(row);
        }
        // Counts the rows and not the entries, so a board that holds only the player's own entry
        // beyond the limit still counts as empty.
        NoScores_T.SetActive(_leaderboardComponents.Count == 0);
        NoScores_UILabel.Text = Game.TEXT("ui_leaderboard_empty");
        ScrollView_UIScrollView.ResetPosition();
        ShowOwnLine(data, own);
        // -1 is the default of lastUpdateTimeUnix and means that no time is known, so no age is
        // shown.
        RefreshTime_UILabel.Text = data.lastUpdateTimeUnix == -1 ? "" : Age(TimeSpan.FromSeconds(ServerManager.CurrentUnixTime - data.lastUpdateTimeUnix));
    }

    /// <summary>
    /// 59 seconds still count as "now" and 60 do not; a time slightly ahead of the clock gives a
    /// negative age and also counts as "now".
    /// </summary>
    static string Age(TimeSpan age) =>
        age.TotalMinutes < 1
            ? Game.TEXT("ui_leaderboard_updated_now")
            : Game.TEXT("ui_leaderboard_updated_ago").Replace("{TIMESPAN}", age.LocalizedFormattedSpan());

    /// <summary>The player's own rank is only shown with the Renown Stone.</summary>
    void ShowOwnLine(LeaderboardData data, LeaderboardEntryData? own)
    {
        var known = PlayerManager.keyItems.HasKeyItem((int)KeyItemTypes.RenownStone);
        YourInfoContainer_T.SetActive(known);
        // The requirement is only shown when the stone can be found in the current content.
        var stone = DefManager.GetKeyItemDef((int)KeyItemTypes.RenownStone);
        // A missing definition fails the pattern, so the hint stays hidden; the null name then
        // merely removes the placeholder from the text.
        RequiresRenownedStone_UILabel.Object.SetActive(!known && stone is { showIfUnowned: true });
        RequiresRenownedStone_UILabel.Text = Game.TEXT("ui_common_requires_item").Replace("{NAME}", stone?.Name);
        // Rank 999 is shown as "999"; rank 1000, and also a rank of 0, as "999+".
        YourRank_UILabel.Text =
            own is null ? "---"
            : own.rank is >= 1 and <= LowestShownRank ? $"{own.rank}"
            : $"{LowestShownRank}+";
        YourScore_UILabel.Text = own?.GetScoreString(data.type) ?? "---";
        YourName_UILabel.Text = own?.displayData.name ?? PlayerManager.displayData.name;
        // Only the overall fishing board shows the caught fish. The others show the class icon,
        // taken from the entry or, without one, from the current character.
        YourIcon_UISprite.Sprite =
            own is not null && data is { type: LeaderboardType.Fishing, timeframe: LeaderboardTimeframe.Overall }
                ? DefManager.GetFishDefById(own.defId)?.IconName ?? ""
                : CmpLeaderboardEntry.SmallIconOf(own?.displayData.classDefId ?? (int)PlayerManager.CurrentCharacterClass);
        CmpLeaderboardEntry.ShowArrow(YourRankArrow_UISprite, YourRankArrow_TweenPosition, _arrowLocalStartPosition, own);
        // Weekly ranks are not passed on, so they can't replace the overall rank that
        // PlayerManager is told about.
        if (own is not null && data.timeframe == LeaderboardTimeframe.Overall)
            PlayerManager.UpdateOverallLeaderboardRank(data.type, data.defId, own);
    }

    /// <summary>
    /// Answers the ToggleDisplayPlayer(true) of SetContent: in adventure mode the figure is
    /// switched off again, elsewhere it is updated instead.
    /// </summary>
    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(_leaderboardComponents);
        if (Game.focus == GameFocus.AdventureMode)
            Game.ToggleDisplayPlayer(false);
        else
            Game.UpdateDisplayPlayer();
    }
}
