namespace Emberway;

/// <summary>Starts a run from the hub or after another run.</summary>
public sealed partial class Game
{
    const float LaunchTime = 1.5f;

    static Routine? launchEnd;

    /// <param name="transition">1 first wipes the screen to black; any other value starts at once.</param>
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
        BenchIt.Time(nameof(StartGameCR), () => StartGame(parameters));
        yield return null;
    }

    public static void StartGame(StartGameParams parameters)
    {
        startingGame = inStartGameLaunchSequence = true;
        CutSceneManager.Abort();
        MiniCleanup();
        (lastNodeBeforeNewArea, currentStartGameParams) = (null, parameters);
        Def.sessionSecretDefs.Init();
        playerCanUseInput = true;
        focus = GameFocus.AdventureMode;
        currentMinigame?.Cleanup();
        (currentMinigame, currentDungeon) = (null, null);
        if (parameters.type == StartGameType.Dungeon)
            EnterCurrentDungeon((DungeonId)parameters.area!.id);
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
        PlayerManager.SavePlayerData(toCloud: true);
        launchEnd?.Stop();
        launchEnd = DelayedFunction(EndLaunch, LaunchTime);
    }

    static void EndLaunch()
    {
        startingGame = inStartGameLaunchSequence = false;
        UI.EnableClicking(true);
    }

    /// <summary>The floors of a raid share one record of statistics.</summary>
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
            pendingLootDrops.Clear();
            ScreenHUD.instance.OrNone()?.ForgetEvents();
            emberBonuses.Cleanup();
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
        if (!InTutorial && currentStartGameParams is { type: StartGameType.MapMode } run)
        {
            player.SetMysteryChestTimer();
            run.chestEventInst = DistanceChests.Current();
        }
        PlayerManager.LoadRuzadoData();
        currentGear = [.. PlayerManager.GetAllGear()];
        PlayerManager.CurrentClassInst?.CreateBattleAbilities();
        PlayerManager.CreateBattleItems();
        BattleTriggers.InitializeForBattle();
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

    /// <summary>A run may begin at an outpost: then the HUD shows the outpost's panel.</summary>
    static void EnterFirstNode()
    {
        if (Map.currentMapNode?.nodeType != MapNodeType_NOT_USED.Outpost)
            return;
        ScreenHUD.OnInitialization += player.EnterOutpost;
        player.outpostCenteredDelay = Def.outpostCenteredDelay;
    }

    /// <summary>Loads the profile and creates its hero. There is one hero per process; runs only reset it.</summary>
    static void CreatePlayer(PlayerData playerData)
    {
        player = ActorFactory.CreatePlayer();
        TakeProfile(playerData);
        player.Object.SetActive(false);
        PlayerManager.CurrentClassInst?.TryAddingNewSkills();
        PlayerManager.RefreshDisplayData();
        PlayerManager.OnLookChange += LookChanged;
        UpdateDisplayPlayer();
    }

    /// <summary>Called at the start, and when a copy from the cloud replaces the profile.</summary>
    static void TakeProfile(PlayerData playerData)
    {
        ServerManager.SetPlayerIdAndToken(playerData.playerId, playerData.authToken);
        OrvApiServer.SetPlayerCodeAndToken(playerData.playerCode, playerData.authToken);
        Def.SeenFlags.Init((ulong)playerData.seenFlags);
        PlayerManager.SetData(playerData);
        foreach (var inst in PlayerManager.GetAllClassInstances())
            inst.invalidSkillsFlag |= !ScreenGame.ValidatePlayerClassSkills(inst);
        SetPlayerLevelUpCallbacks();
        if (PlayerManager.CurrentClassInst is not { } current || !player.Exists())
            return;
        player.Init(current);
        current.EmptyLockedItemSlots();
    }

    /// <summary>Every class shows a level-up on the hero.</summary>
    public static void SetPlayerLevelUpCallbacks()
    {
        foreach (var inst in PlayerManager.GetAllClassInstances())
            inst.OnLevelUp = ShowLevelUp;
    }

    static void ShowLevelUp() => EffectManager.PlayLevelUpEffect(player);

    static void LookChanged(EquipSlotType[] pieces, string? animation)
    {
        UpdateDisplayPlayer(null, animation);
        displayPlayer.FlashChanged(pieces);
    }

    const string DefaultCamera = "World/MainCam";

    /// <summary>Device pixels per world unit.</summary>
    public static float screenUnitsPerWorldUnit => Screen.Height / (2 * mainCamera.HalfHeight);

    static void CreateCamera()
    {
        var path = Def.CameraController != "" ? Def.CameraController : DefaultCamera;
        var template = LoadRes<CameraController>(path) ?? throw new ContentException(path + ".xml", 0, "there is no camera");
        cameraController = Scene.Instantiate(template);
        cameraController.Object.Name = "MainCam";
        mainCamera = cameraController.Object.GetInChildren<Camera>()!;
        Audio.listeningSource_T = mainCamera.Transform;
    }

    // Moves the hero to another node of the map during a run.

    /// <param name="resetPlayer">When false the hero keeps health, effects and loot, so that a detour costs nothing.</param>
    public static void WarpToNode(MapNodeDef node, bool continueWalking, bool pCanUseInput, bool resetPlayer)
    {
        var leavesRush = InRush && Map.CurrentMap?.GetMapArea(node.areaId)?.areaType != MapAreaType.Rush;
        currentDungeon = null;
        player.LeaveNode();
        CameraController.Reset();
        SceneCleanup();
        // At once and not on the next step: that would also remove the new road's sections.
        AssetCleanup();
        Map.StreamFrom(node);
        if (resetPlayer)
            player.Reset();
        SetPlayerToNewAreaAndNode(Map.CurrentMap?.GetMapArea(node.areaId));
        if (resetPlayer)
        {
            player.KillPerkBuddies();
            emberBonuses.ApplyCurrentLoopingBonuses(emberBonuses.GetLoopingBonusIds());
        }
        else
            player.SpawnInPerkBuddies();
        CameraController.SetState(CameraState.FollowPlayer);
        if (continueWalking)
            player.ContinueWalking();
        playerCanUseInput = pCanUseInput;
        player.SpecialNodeCheck(node.nodeType);
        CameraController.SnapToPlayer();
        if (leavesRush)
            Rushes.EndRush(completed: false, died: false, forcedQuit: true, null);
    }

    /// <summary>Moves the hero to the start of an area.</summary>
    public static void WarpToArea(MapAreaDef area)
    {
        if (Map.CurrentMap?.GetFirstNodeOfArea(area) is { } node)
            WarpToNode(node, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        else
            Log.Error($"{area.Name} has no beginning to go to");
    }

    /// <summary>Puts the hero at the start of the current road.</summary>
    public static void SetPlayerToNewAreaAndNode(MapAreaDef? area)
    {
        PlayAreaMusic(area);
        playerCanUseInput = true;
        player.onSection = Map.currentSection;
        player.distanceOnSection = StartOn(Map.currentSection);
        if (area is not null)
            player.EnterNewArea(area);
        player.SnapToPath();
    }

    /// <summary>At an outpost the hero stands on the stop line at once.</summary>
    static float StartOn(MapSection? section) =>
        section.OrNone()?.currentNode is { nodeType: MapNodeType_NOT_USED.Outpost } outpost
            ? section!.DistOnPathFromWorldPos(section.Transform.TransformPoint(new Vector3(0, outpost.outpostYStopPos, 0)), LanePosition.CenterLane)
            : 0;

    /// <summary>Moves the hero to a component of the node. Returns its position, or zero when the node has no such component.</summary>
    public static Vector3 JumpToComponentOnNode(MapNodeDef node, long componentId)
    {
        if (Map.currentSection is not { } section || node.playerControls.Find(control => control.globalId == componentId) is not { } component)
            return Vector3.Zero;
        var place = new Vector3(component.WorldPos, 0);
        player.distanceOnSection = section.DistOnPathFromWorldPos(place, LanePosition.CenterLane);
        return place;
    }
}
