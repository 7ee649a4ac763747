namespace Emberway;

/// <summary>The list of minigames, five per page. Those that have been discovered can be started here.</summary>
public sealed class InnerScreenMiniGames : UIInnerScreen
{
    const float InfoHeight = 129;
    const int InfoOrder = 4;
    const float FirstStep = 0.05f;

    /// <summary>A minigame is being started, so further taps are ignored.</summary>
    public static bool startingMinigame;

    /// <summary>True while the server hasn't replied.</summary>
    static bool speedingUpCooldown;

    [StaticReset]
    internal static void ResetStatics() => speedingUpCooldown = startingMinigame = false;

    UIGrid MiniGamesPageGrid_UIGrid = null!;
    UIGrid MiniGamesSelectionGrid_UIGrid = null!;
    Transform Main_T = null!;
    UIWidget Main_UIWidget = null!;

    SlotPages<CmpMiniGameSlot> pages = null!;
    CmpGameInfo miniGameInfo = null!;
    CmpMiniGameSlot? selectedSlot;
    MinigameDef? minigameToStart;

    protected override void OnMade()
    {
        main = Main_UIWidget;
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
        pages.ShowFirst();
        OnSlotClick(0, true);
    }

    protected override void OnDisable()
    {
        if (initialized)
            CmpGameSlot.SeeAll(pages.Slots);
    }

    void MakePages()
    {
        pages = new SlotPages<CmpMiniGameSlot>(
            "MiniGamesPage",
            MiniGamesPageGrid_UIGrid,
            MiniGamesSelectionGrid_UIGrid,
            DefManager.miniGameDataFile.minigames.Length,
            CmpMiniGameSlot.Spawn
        );
        for (var i = 0; i < pages.Slots.Count; i++)
        {
            var slot = pages.Slots[i];
            slot.selectionIndex = i;
            slot.Button.clickCallback = () => OnSlotClick(slot.selectionIndex, false);
        }
    }

    void SetSlotContent()
    {
        var sorted = DefManager.miniGameDataFile.minigames.OrderByDescending(def => def.SortScore()).ToArray();
        for (var i = 0; i < pages.Slots.Count; i++)
            pages.Slots[i].SetContent(sorted.ElementAtOrDefault(i) is { disabled: false } def ? def : null);
    }

    /// <param name="onInit">Shows the slot even if it is already selected.</param>
    void OnSlotClick(int selectionIndex, bool onInit)
    {
        if (selectedSlot?.selectionIndex == selectionIndex && !onInit)
            return;
        var slot = CmpMiniGameSlot.SetSelected(pages.Slots, selectionIndex);
        if (slot?.currentDef is null)
        {
            if (selectedSlot is not null)
                CmpMiniGameSlot.SetSelected(pages.Slots, selectedSlot.selectionIndex);
            return;
        }
        selectedSlot = slot;
        SetInfo(slot);
    }

    void SetInfo(CmpMiniGameSlot slot)
    {
        miniGameInfo.SetInfo(slot.currentDef, slot.currentInst, false);
        miniGameInfo.RequestRank();
    }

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
        miniGameInfo.TickMinigame(dt);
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
            {
                UI.Tell("ui_request_failed_title", "ui_request_failed_body");
                return;
            }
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

    /// <summary>Starts a separate run on the minigame's stage.</summary>
    static void Launch(MinigameDef def)
    {
        Game.startedMinigameFromScreen = true;
        ScreenHUD.OnInitialization += () =>
        {
            Game.currentStats!.currentMiniGameDef = def;
            // The camera never moves backwards by itself, and the stage is at the start of the road.
            Game.DelayedInRun(CameraController.SnapToStage, FirstStep);
        };
        SideModes.Launch(Map.CurrentMap!.GetMapArea(def.areaId)!, StartGameType.Minigame, StartGameEntryPoint.MinigameScreen);
    }
}
