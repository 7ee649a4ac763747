namespace Emberway;

/// <summary>The games of the fair, five to a page. One that has been found can be played from here.</summary>
public sealed class InnerScreenMiniGames : UIInnerScreen
{
    const int SlotsAPage = 5;
    const int SlotSize = 32;
    const float InfoHeight = 129;
    const int InfoOrder = 4;
    const int FrameDepth = 1;
    const float FirstStep = 0.05f;

    /// <summary>A play has been asked for: a second touch doesn't ask again.</summary>
    public static bool startingMinigame;

    /// <summary>The gateway hasn't answered yet.</summary>
    static bool speedingUpCooldown;

    [StaticReset]
    internal static void ResetStatics() => speedingUpCooldown = startingMinigame = false;

    Transform MiniGamesPageGrid_T = null!;
    UIGrid MiniGamesPageGrid_UIGrid = null!;
    UICenterOnChild MiniGamesPageGrid_UICenterOnChild = null!;
    UIGrid MiniGamesSelectionGrid_UIGrid = null!;
    Transform Main_T = null!;
    UIWidget Main_UIWidget = null!;

    readonly List<CmpGrid> pages = [];
    readonly List<CmpMiniGameSlot> totalSlots = [];
    readonly List<CmpMiniSelection> pageMiniSelections = [];
    CmpGameInfo miniGameInfo = null!;
    CmpMiniGameSlot? selectedSlot;
    MinigameDef? minigameToStart;
    int pageCount;

    public int selectedPageIndex;

    protected override void OnMade()
    {
        main = Main_UIWidget;
        MiniGamesPageGrid_UICenterOnChild.Centered += OnPageCenter;
        miniGameInfo = CmpGameInfo.Spawn(Main_T, InfoOrder);
        miniGameInfo.transform.LocalPosition = new Vector3(0, InfoHeight, 0);
        miniGameInfo.Refresh_OrvButton.clickCallback = OnRefreshClick;
        miniGameInfo.Ready_OrvButton.clickCallback = () => OnClickReady(false, 0);
    }

    public override void Init()
    {
        if (!initialized)
            MakePages();
        initialized = true;
        speedingUpCooldown = startingMinigame = false;
        SetSlotContent();
        CenterToPage(0);
        OnSlotClick(0, true);
    }

    void MakePages()
    {
        pageCount = Math.Max(1, (DefManager.miniGameDataFile.minigames.Length + SlotsAPage - 1) / SlotsAPage);
        if (pageCount > 1)
            CmpMiniSelection.Populate(pageMiniSelections, MiniGamesSelectionGrid_UIGrid, pageCount);
        for (var page = 0; page < pageCount; page++)
        {
            var row = CmpGrid.Spawn(MiniGamesPageGrid_T, $"MiniGamesPage_{page}", SlotsAPage, SlotSize, SlotSize, UIPivot.Center)!;
            for (var i = 0; i < SlotsAPage; i++)
            {
                var slot = CmpMiniGameSlot.Spawn(row.transform);
                slot.selectionIndex = totalSlots.Count;
                slot.Button.clickCallback = () => OnSlotClick(slot.selectionIndex, false);
                totalSlots.Add(slot);
            }
            row.grid.Reposition();
            row.AddBackgroundFrame(FrameDepth);
            pages.Add(row);
        }
        MiniGamesPageGrid_UIGrid.Reposition();
    }

    void SetSlotContent()
    {
        var sorted = DefManager.miniGameDataFile.minigames.OrderByDescending(def => def.SortScore()).ToArray();
        for (var i = 0; i < totalSlots.Count; i++)
            totalSlots[i].SetContent(sorted.ElementAtOrDefault(i) is { disabled: false } def ? def : null);
    }

    void CenterToPage(int pageIndex)
    {
        selectedPageIndex = pageIndex;
        MiniGamesPageGrid_UICenterOnChild.CenterOn(pages[pageIndex].transform);
    }

    void OnPageCenter(SceneObject? centeredPage)
    {
        if (pageCount <= 1)
            return;
        for (var i = 0; i < pageCount; i++)
            pageMiniSelections[i].SetSelected(pages[i].gameObject == centeredPage);
        MiniGamesSelectionGrid_UIGrid.Reposition();
    }

    /// <param name="onInit">Shows the slot also when it is selected already.</param>
    void OnSlotClick(int selectionIndex, bool onInit)
    {
        if (selectedSlot?.selectionIndex == selectionIndex && !onInit)
            return;
        var slot = CmpMiniGameSlot.SetSelected(totalSlots, selectionIndex);
        if (slot?.currentDef is null)
        {
            if (selectedSlot is not null)
                CmpMiniGameSlot.SetSelected(totalSlots, selectedSlot.selectionIndex);
            return;
        }
        selectedSlot = slot;
        SetInfo(slot);
    }

    void SetInfo(CmpMiniGameSlot slot) => miniGameInfo.SetInfo(slot.currentDef, slot.currentInst, false);

    public override bool CheckForNewNotifications() => PlayerManager.minigameData.HasNewMinigame();

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        OrvLabel.RefreshAll(miniGameInfo.gameObject);
        if (selectedSlot is not null)
            SetInfo(selectedSlot);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        miniGameInfo.TickCurrentType(dt);
    }

    void OnRefreshClick()
    {
        if (speedingUpCooldown)
            return;
        var cost = DefManager.miniGameDataFile.GemCost;
        if (PlayerManager.Gems < cost)
        {
            UI.ShowNotEnoughGems(true);
            return;
        }
        speedingUpCooldown = true;
        PlayerManager.SpeedUpMinigameCooldown(success =>
        {
            speedingUpCooldown = false;
            if (!success)
                return;
            OnClickReady(true, cost);
            MetricManager.Submit(MetricType.NOT_USED_14);
        });
    }

    void OnClickReady(bool paid, int amountSpent)
    {
        if (startingMinigame)
            return;
        startingMinigame = true;
        minigameToStart = miniGameInfo.minigameDef;
        PlayerManager.StartMinigame(minigameToStart!.id, OnMinigameStart, paid, amountSpent);
    }

    void OnMinigameStart(bool success)
    {
        if (success)
        {
            Launch(minigameToStart!);
            return;
        }
        startingMinigame = false;
        Game.playerCanUseInput = true;
        UI.Tell("ui_minigame_start_failed_title", "ui_minigame_start_failed_body");
    }

    /// <summary>A run of its own, on the stage.</summary>
    static void Launch(MinigameDef def)
    {
        Game.startedMinigameFromScreen = true;
        ScreenHUD.OnInitialization += () =>
        {
            Game.currentStats!.currentMiniGameDef = def;
            // The camera never goes back by itself, and the stage is where the road begins.
            Game.DelayedInRun(CameraController.SnapToPlayer, FirstStep);
        };
        SideModes.Launch(Map.CurrentMap!.GetMapArea(def.areaId)!, StartGameType.Minigame, StartGameEntryPoint.MinigameScreen);
    }
}
