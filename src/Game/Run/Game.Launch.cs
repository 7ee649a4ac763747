namespace Emberway;

/// <summary>From the hub, or from the run before, into a run.</summary>
public sealed partial class Game
{
    const float LaunchTime = 1.5f;

    static Routine? launchEnd;

    /// <summary>A launch is under way: until the hero is well on his road, nobody ends the level and no view takes clicks.</summary>
    public static bool startingGame;
    public static bool inStartGameLaunchSequence;

    /// <summary>All the player's gear, as it was when the run began.</summary>
    public static List<GearInstance> currentGear = [];

    /// <summary>Where the hero stood before he came into his area.</summary>
    public static MapNodeDef? lastNodeBeforeNewArea;

    /// <summary>Raised when a run has begun.</summary>
    public static event Action? onStartGame;

    /// <param name="transition">1 wipes the screen to black first; any other starts at once.</param>
    public static void InitiateGameLaunchSequence(StartGameParams parameters, int transition)
    {
        UI.EnableClicking(false);
        inStartGameLaunchSequence = startingGame = true;
        if (transition == 1)
            CmpTransition.Spawn(0, null, () => StartCR(StartGameCR(parameters)), UI.IsInHud);
        else
            StartCR(StartGameCR(parameters));
    }

    public static IEnumerator StartGameCR(StartGameParams parameters)
    {
        StartGame(parameters);
        yield return null;
    }

    public static void StartGame(StartGameParams parameters)
    {
        startingGame = inStartGameLaunchSequence = true;
        MiniCleanup();
        (lastNodeBeforeNewArea, currentStartGameParams) = (null, parameters);
        Def.sessionSecretDefs.Init();
        playerCanUseInput = true;
        focus = GameFocus.AdventureMode;
        if (parameters.entryPoint is StartGameEntryPoint.Main or StartGameEntryPoint.Emberprint)
            SubmitModeStart("Adventure");
        StartStats(parameters);
        endRunInterstitial.ClearWatchedRewardedAdFlag();
        PutUpLevel(parameters);
        PrepareHero();
        ShowHud();
        SetGameState(GameState.Playing);
        EnterFirstNode();
        onStartGame?.Invoke();
        player.Transform.Position = Vector3.Zero;
        CameraController.SnapToPlayer();
        PlayerManager.SavePlayerData(true);
        launchEnd?.Stop();
        launchEnd = DelayedFunction(EndLaunch, LaunchTime);
    }

    static void EndLaunch()
    {
        startingGame = inStartGameLaunchSequence = false;
        UI.EnableClicking(true);
    }

    /// <summary>A raid counts on over its floors.</summary>
    static void StartStats(StartGameParams parameters)
    {
        var raids = parameters.type == StartGameType.Raid;
        if (raids && MapRaids.currentFloor >= 1 && currentStats is { } raid)
        {
            raid.distance = 0;
            raid.showedNowEnteringArea = raid.showedAreaComplete = false;
            SyncRaidProgress();
        }
        else
        {
            currentStats = new GameStats(parameters.battleId);
        }
        if (raids)
            OrvMetrics.raids.floorCount.Add(1);
        currentStats.gameType = parameters.type;
        currentStats.loopCount = parameters.loopCount;
        currentStats.sessionStats = new BattleSessionStats(parameters.area?.id ?? BattleSessionStats.None, parameters.startingNodeId);
    }

    static void PutUpLevel(StartGameParams parameters)
    {
        CameraController.Reset();
        EffectManager.Initialize();
        Map.SetMap(Def.AdventureMap, parameters);
        PlayAreaMusic(parameters.area);
    }

    static void PlayAreaMusic(MapAreaDef? area)
    {
        if (!InTutorial && area is not null)
            Audio.PlayMusic(area.music, true);
    }

    static void PrepareHero()
    {
        ToggleDisplayPlayer(false);
        player.Object.SetActive(true);
        player.Reset();
        currentGear = [.. PlayerManager.GetAllGear()];
        PlayerManager.CurrentClassInst?.CreateBattleAbilities();
        PlayerManager.CreateBattleItems();
        PrepareBattleTriggers();
        if (PlayerManager.CurrentClassInst?.GetEquippedGear().Count == 0)
            PlayerManager.playerAchievements.ModProgress(Achieve.NoTimetoExplain, 1);
    }

    static void ShowHud()
    {
        if (!UI.IsInHud())
        {
            UI.ShowScreen(UISubType.ScreenHUD);
            return;
        }
        UI.activeScreen!.Init();
        if (Map.CurrentArea?.areaType == MapAreaType.Normal)
            (UI.activeScreen as ScreenHUD)?.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelBegin);
    }

    /// <summary>A run may begin at an outpost: there he stands on its stop line, and the HUD greets him.</summary>
    static void EnterFirstNode()
    {
        if (Map.currentMapNodeType != MapNodeType_NOT_USED.Outpost || Map.currentSection is not { } section)
            return;
        player.distanceOnSection = section.DistOnPathFromWorldPos(new Vector3(0, section.currentOutpostYStop - player.Height / 2, 0), LanePosition.CenterLane);
        ScreenHUD.OnInitialization += player.EnterOutpost;
        player.outpostCenteredDelay = Def.outpostCenteredDelay;
    }
}
