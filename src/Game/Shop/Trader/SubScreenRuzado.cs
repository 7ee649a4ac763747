/*
 * Shows the trader's offers and keeps them current while the window is open. Init starts a request
 * through LoadRuzadoData, which puts a spinner in place of the list until the answer comes; on
 * success Refresh rebuilds the rows from PlayerManager.ruzadoData. Each row gets SetRuzadoData as
 * a callback, through which changed offers replace that data and the rows. Tick counts down to the
 * next set of offers, loads again when it is due, and closes the window after a refused request.
 */
namespace Emberway;

/// <summary>The travelling trader's screen, with the items that the trader wants and what the player gets for them.</summary>
public sealed class SubScreenRuzado : UIWindow
{
    OrvButton Close_OrvButton = null!;
    OrvButton Chat_OrvButton = null!;
    OrvUIAnim Chat_OrvUIAnim = null!;
    UILiveEffect Chat_UILiveEffect = null!;
    UILabel RefreshLabel_UILabel = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;
    Transform Scroll_T = null!;
    Transform ScrollBar_T = null!;
    UIScrollView Scroll_UIScrollView = null!;
    UIGrid TradeGrid_UIGrid = null!;

    readonly List<CmpRuzadoTrade> trades = [];
    /// <summary>
    /// Stays true after a refused request, which keeps Tick from counting down or asking again
    /// before the window closes.
    /// </summary>
    bool fetchingData;

    /// <summary>The server has no offers. The window closes after the message; opening it again repeats the request.</summary>
    bool refused;

    public static SubScreenRuzado? instance;

    /// <summary>The trader's dialogue at this place; null for none.</summary>
    public static DialogueTree? currentDialogTree;

    protected override void OnMade()
    {
        instance = this;
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(Close);
        Chat_OrvButton.Subscribe(Listen);
    }

    /// <summary>The bubble floats until the player has listened; then it rests, in a darker colour.</summary>
    void Listen()
    {
        // Init hides the button when currentDialogTree is null, so the tree is expected to be
        // there when it is passed on below.
        if (!CanClick() || DialogueTreeManager.dialogueActive)
            return;
        Chat_OrvUIAnim.Stop();
        Chat_UILiveEffect.Enabled = false;
        DialogueTreeManager.BeginNewDialogueTree(currentDialogTree!);
    }

    public override void Init()
    {
        base.Init();
        if (Game.focus == GameFocus.AdventureMode)
            HoldRun();
        Chat_OrvButton.Object.SetActive(currentDialogTree is not null);
        Chat_UILiveEffect.Enabled = true;
        LoadRuzadoData();
        TipManager.Check(TipType.RuzadoIntro);
    }

    void LoadRuzadoData()
    {
        (fetchingData, refused) = (true, false);
        ShowList(false);
        PlayerManager.LoadRuzadoData(
            () =>
            {
                fetchingData = false;
                ShowList(true);
                Refresh();
            },
            () =>
            {
                refused = true;
                UI.Tell("ui_request_failed_title", "ui_request_failed_body");
            }
        );
    }

    void ShowList(bool shown)
    {
        Scroll_T.SetActive(shown);
        ScrollBar_T.SetActive(shown);
        if (shown)
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
        else
            UIComponents.ShowSpinner(Spinner_OrvUIAnim);
    }

    /// <summary>Called when the server's offers have changed while the window was open.</summary>
    public void SetRuzadoData(RuzadoInstData data)
    {
        PlayerManager.ruzadoData = data;
        Refresh();
    }

    public void Refresh()
    {
        // The old rows go first, since all rows are spawned anew; otherwise a refresh would add a
        // second set to the grid.
        UIComponents.CleanupOrvCmpList(trades);
        foreach (var trade in Offered())
        {
            var row = CmpRuzadoTrade.Spawn(TradeGrid_UIGrid.Transform);
            row.SetContent(trade, SetRuzadoData);
            trades.Add(row);
        }
        // The grid is laid out once the last row is in, and the scroll view is reset on the
        // finished layout.
        TradeGrid_UIGrid.Reposition();
        Scroll_UIScrollView.ResetPosition();
        Scroll_UIScrollView.Restrict();
    }

    /// <summary>
    /// OfType drops ids without a definition, and trades of an unvisited area are left out. The
    /// sort is stable, so trades with equal sortOrder keep the order of availableTradeDefIds.
    /// Missing data gives an empty list.
    /// </summary>
    static IEnumerable<RuzadoTradeDef> Offered() =>
        (PlayerManager.ruzadoData?.availableTradeDefIds ?? [])
            .Select(DefManager.ruzadoDefFile.GetTradeDef)
            .OfType<RuzadoTradeDef>()
            .Where(trade => trade.requiredVisitedAreaId == -1 || PlayerManager.areaData.HasVisitedArea(trade.requiredVisitedAreaId))
            .OrderBy(trade => trade.sortOrder);

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (refused && !UI.IsShowingPopup())
            Close();
        if (PlayerManager.ruzadoData is not { } data || fetchingData)
            return;
        var left = ServerManager.GetTimeSpanUntil(data.refreshTimestampUnix);
        RefreshLabel_UILabel.Text = Game.TEXT("ui_ruzado_offers_refresh").Replace("{TIMESPAN}", left.ToHMSTimeLeftString());
        // LoadRuzadoData sets fetchingData, so the return above prevents a new request per frame
        // until the answer comes. While makingRuzadoRequest is set, the reload waits for a later
        // tick.
        if (data.IsExpired && state == State.Active && !CmpRuzadoTrade.makingRuzadoRequest)
            LoadRuzadoData();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(trades);
    }

    [StaticReset]
    internal static void ResetStatics() => (instance, currentDialogTree) = (null, null);
}
