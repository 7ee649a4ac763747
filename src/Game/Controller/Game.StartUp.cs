using System.Globalization;

namespace Emberway;

/// <summary>The start-up from the first frame to the hub, step by step behind the loading screen.</summary>
public sealed partial class Game
{
    const int ItemsToLoad = 12;

    /// <summary>The error that stopped the start. The loading screen shows it; before and after that screen the program does.</summary>
    static Exception? startFault;

    static ScreenLoad loading = null!;

    /// <summary>Runs the start-up, and stops at the first error.</summary>
    IEnumerator InitCR()
    {
        using var steps = StartUp().GetEnumerator();
        while (true)
        {
            try
            {
                if (!steps.MoveNext())
                    yield break;
            }
            catch (Exception error)
            {
                Log.Error("The game can't start", error);
                startFault = error;
                ScreenLoad.instance.OrNone()?.ShowFault(error);
                yield break;
            }
            yield return steps.Current;
        }
    }

    IEnumerable<object?> StartUp()
    {
        BenchIt.Time("Init", PrepareServices);
        BenchIt.Time("UI.Init", () => UI.Init(Def.uiSettings));
        BenchIt.Begin(nameof(ScreenLoad));
        UI.ShowScreen(UISubType.ScreenLoad);
        yield return Wait.Until(() => ScreenLoad.instance.Exists());
        BenchIt.End();
        loading = ScreenLoad.instance!;
        loading.StartLoading(ItemsToLoad);
        if (settingsFault is not null)
            throw settingsFault;
        foreach (var wait in ChooseLanguage())
            yield return wait;
        foreach (var wait in LoadContent())
            yield return wait;
        foreach (var wait in LoadProfile())
            yield return wait;
        foreach (var wait in OpenHub())
            yield return wait;
    }

    void PrepareServices()
    {
        focus = GameFocus.MainMenu;
        BenchIt.Time(nameof(ServerManager), ConnectToServers);
        BenchIt.Time("Audio.Init", () => Audio.Init(Object));
        BenchIt.Time("GameSettings", LoadSettings);
        ObjectPooling.Initialize();
        GameInput.SetSwipeThresholds(false);
    }

    /// <summary>Settings that can't be opened. The loading screen has to say so, in the language of the system.</summary>
    static Exception? settingsFault;

    static void LoadSettings()
    {
        try
        {
            gameSettings = LoadGameSettingsDataFromDisk();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            settingsFault = error;
            if (LocalizationManager.TryGetSystemLanguage(CultureInfo.CurrentUICulture, out var language))
                gameSettings.selectedLanguage = language;
        }
        gameSettings.InitializeSettings();
        ScreenDebug.IsDeveloper = BenchIt.IsManualLog = gameSettings.developer;
    }

    static IEnumerable<object?> ChooseLanguage()
    {
        loading.ShowLoadingContent(gameSettings.initialLanguageSet);
        if (gameSettings.initialLanguageSet)
            yield break;
        loading.DetectLanguage();
        yield return Wait.Until(() => loading.languageSelected);
    }

    /// <summary>Counts a loading step, and waits so that the bar is drawn before the next one.</summary>
    static object? Loaded(string next)
    {
        loading.ItemLoaded();
        loading.SetLoadingToken(next);
        return null;
    }

    static IEnumerable<object?> LoadContent()
    {
        loading.SetLoadingToken("ui_loading_server_check");
        UnbiasedTimeServer.Init();
        yield return Loaded("ui_loading_initial_1");
        yield return Loaded("ui_loading_defs");
        BenchIt.Time("Defs.LoadAllDefs", () => DefManager.LoadAllDefs(true));
        yield return Loaded("ui_loading_tables");
        BenchIt.Time("LootTables", LoadLootTables);
        MapRaids.Init();
        yield return Loaded("ui_loading_local_data");
        BenchIt.Time("LocalData/Tips/Metrics", LoadLocalData);
        yield return Loaded("ui_loading_camera");
        CreateCamera();
        BenchIt.Time("DisplayPlayersAndCameras", CreateDisplayPlayersAndCameras);
        yield return Loaded("ui_loading_game_objects");
        Def.AsyncLoadDefs();
        yield return Loaded("ui_loading_social_auth");
        TilemapCache.Init();
    }

    static void LoadLocalData()
    {
        localDataInstance = LoadNotificationDataFromDisk();
        TipManager.Init(localDataInstance.playerTips, experienced: !teachesNewPlayers);
        MetricManager.Init();
    }

    static IEnumerable<object?> LoadProfile()
    {
        BenchIt.Begin("Auth");
        var save = LoadPlatformData();
        save.finishedTutorial |= !teachesNewPlayers;
        if (FIRST_SESSION || !save.finishedTutorial)
            FormerPlayer.MakeRoom();
        OrvSOCIAL.Initialize((code, delay) => DelayedFunction(code, delay));
        OrvCLOUD.Initialize("cloud.dat", () => OrvSOCIAL.IsLoggedIn, () => TimeSpan.FromSeconds(OrvMetrics.PlayerMetrics?.totalIngameTime_s.value ?? 0));
        PlatformManager.Initialize(save);
        CheckForFreeSpace(PlatformManager.GetAvailableDiskSpaceInBytes());
        save.playerData.playerMetrics ??= OrvMetrics.Made<OrvMetrics.Player>();
        CreatePlayer(save.playerData);
        PlayerManager.WelcomeBack();
        if (save.playerData.playerCode == "" || save.playerData.authToken == "")
            StartCR(V3ServerCalls.GetPlayerCodeCR());
        SaveLocalDataToDisk();
        BenchIt.End();
        loading.SetPlayerIdLabel();
        BenchIt.Begin("Social Login");
        foreach (var wait in SignIn(save.autoLogIn))
            yield return wait;
        BenchIt.End();
        yield return Loaded("ui_loading_ads");
        BenchIt.Time("Ads", () => OrvADS.Initialize(AdvertCovers));
        endRunInterstitial.SetInitialTier();
        yield return Loaded("ui_loading_main_screen");
    }

    IEnumerable<object?> OpenHub()
    {
        BenchIt.Begin("LoadingMainScreen");
        var hub = UI.PreLoadScreen(UISubType.ScreenGame) ?? throw new ContentException("UI/Screens/ScreenGame.xml", 0, "the hub is missing");
        BenchIt.End();
        yield return Loaded("ui_loading_complete");
        BenchIt.Begin("LoadingComplete");
        RememberScreenSize();
        SetGameState(GameState.Idle);
        // A new player sees the story next, and not the map for a moment. Questions may come before it.
        if (InTutorial)
            loading.StayBehindPopups();
        else
            loading.EndLoading();
        OrvMetrics.Init(PlatformManager.saveData!.playerData.playerMetrics);
        UI.SetActiveScreen(hub);
        BenchIt.End();
        // A player whose save is lost is told so before a new game begins.
        if (InTutorial && PlayerNotices.Count > 0)
            yield return PlayerNotices.WaitUntilRead();
        if (InTutorial)
            yield return PerformCloudCheckCR();
        FormerPlayer.Settle();
        if (InTutorial)
        {
            MetricManager.SubmitFtue(FtueStep.P0_NewPlayer);
            UI.ShowPopup(UISubType.PopupStory);
            yield return UI.WaitUntilPopupIsActive(UISubType.PopupStory);
        }
        loading.EndLoading();
        loadComplete = canShowGamePromo = true;
        ButtonDebug.Place();
        Log.Info(FormattableString.Invariant($"The hub stood open after {Clock.RealTime:0.00} s"));
        LocalNotificationManager.Init();
        StartCR(V3ServerCalls.LoadServerGameDataCR());
        OrvAttribution.Init(PlatformManager.GetPlayerCode());
        yield return Wait.Seconds(0.2f);
        HandleNotifCallback();
        MemoryCleanup();
    }

    // The player's account with a games service.

    bool WasLoggingIn;

    public void Login(bool In)
    {
        if (In)
        {
            WasLoggingIn = true;
            OrvSOCIAL.LogIn(null);
            return;
        }
        OrvSOCIAL.LogOut();
        if (PlatformManager.saveData is { } save)
            save.autoLogIn = false;
    }

    /// <summary>New players are signed in automatically. Only players who may have an old save in the cloud have to wait for it.</summary>
    static IEnumerable<object?> SignIn(bool again)
    {
        if (!again && !InTutorial)
            yield break;
        instance.Login(true);
        if (InTutorial && OrvCLOUD.Slot is { IsEmpty: false })
            yield return Wait.While(() => OrvSOCIAL.IsLoggingIn);
    }

    /// <summary>Detects the step on which a sign-in has ended.</summary>
    void TickLogin()
    {
        if (WasLoggingIn && OrvSOCIAL.IsLoggedIn && PlatformManager.saveData is { } save)
            save.autoLogIn = true;
        if (WasLoggingIn && !OrvSOCIAL.IsLoggingIn && UI.activeSubscreen is SubScreenOptions options)
            options.SetLoginStateUI(OrvSOCIAL.LoginState);
        WasLoggingIn = OrvSOCIAL.IsLoggingIn;
    }

    // Routines that belong to the controller: they continue when the object that started them is gone.

    public static Routine StartCR(IEnumerator routine) => Routines.Start(routine);

    /// <param name="startDelay">Seconds before it begins, not counting pauses.</param>
    public static Routine StartCR(IEnumerator routine, Action? onFinish, float startDelay = 0) => StartCR(StartCRCallback(routine, onFinish, startDelay));

    public static Routine Run(IEnumerator routine) => Routines.Start(routine);

    /// <summary>A routine of the current run: it ends with the clean-up of the scene.</summary>
    public static Routine StartRunCR(IEnumerator routine) => Routines.Start(routine, null, RoutineScope.Run);

    public static void StopCR(Routine? handle) => handle?.Stop();

    /// <summary>Stops the routine of a stored handle and clears the handle.</summary>
    public static void StopCR(ref Routine? handle)
    {
        handle?.Stop();
        handle = null;
    }

    /// <summary>Stops all of them and empties the list.</summary>
    public static void StopCRs(List<Routine> handles)
    {
        foreach (var handle in handles)
            handle.Stop();
        handles.Clear();
    }

    /// <summary>Calls the action after that many seconds; at once, inside this call, for 0 or less.</summary>
    public static Routine? DelayedFunction(Action action, float seconds) => Routines.After(seconds, action);

    /// <summary>The same on the clock of the run: pauses don't count, and the end of the run cancels it.</summary>
    public static Routine? DelayedInRun(Action action, float seconds)
    {
        if (seconds > 0)
            return StartRunCR(AfterRunTime(action, seconds));
        action();
        return null;
    }

    static IEnumerator AfterRunTime(Action action, float seconds)
    {
        yield return Wait.SecondsWhile(seconds, NotPaused);
        action();
    }

    public static Routine RunNextFrame(Action action) => Routines.NextStep(action);

    /// <summary>Runs the code once a step until the condition is false.</summary>
    public static IEnumerator RunCodeWhileCR(Action code, Func<bool> condition)
    {
        while (condition())
        {
            code();
            yield return null;
        }
    }

    static IEnumerator StartCRCallback(IEnumerator routine, Action? onFinish, float startDelay)
    {
        if (startDelay > 0)
            yield return new WaitUntil(startDelay, NotPaused);
        yield return StartCR(routine);
        onFinish?.Invoke();
    }
}
