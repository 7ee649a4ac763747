namespace Emberway;

/// <summary>From the hub, or from the run before, into a run.</summary>
public sealed partial class Game
{
    const float LaunchTime = 1.5f;

    /// <summary>A launch is under way: until the hero is well on his road, nobody ends the level and no view takes clicks.</summary>
    public static bool startingGame;
    public static bool inStartGameLaunchSequence;

    static Routine? launchEnd;

    /// <summary>All the player's gear, as it was when the run began.</summary>
    public static List<GearInstance> currentGear = [];

    /// <summary>Raised when a run has begun.</summary>
    public static event Action? onStartGame;

    /// <param name="transition">1 wipes the screen to black first; any other starts at once.</param>
    public static void InitiateGameLaunchSequence(StartGameParams parameters, int transition)
    {
        UI.EnableClicking(false);
        inStartGameLaunchSequence = startingGame = true;
        // A wipe that is still running lets no second one in; the player must not wait for it in vain.
        if (transition != 1 || CmpTransition.Spawn(0, null, () => StartCR(StartGameCR(parameters)), UI.IsInHud) is null)
            StartCR(StartGameCR(parameters));
    }

    public static IEnumerator StartGameCR(StartGameParams parameters)
    {
        StartGame(parameters);
        yield return null;
    }

    public static void StartGame(StartGameParams parameters)
    {
        MiniCleanup();
        currentStartGameParams = parameters;
        Def.sessionSecretDefs.Init();
        playerCanUseInput = true;
        focus = GameFocus.AdventureMode;
        StartStats(parameters);
        CameraController.Reset();
        EffectManager.Initialize();
        Map.SetMap(Def.AdventureMap, parameters);
        PlayAreaMusic(parameters.area);
        ToggleDisplayPlayer(false);
        PrepareHero();
        ShowHud();
        SetGameState(GameState.Playing);
        onStartGame?.Invoke();
        player.Transform.Position = Vector3.Zero;
        CameraController.SnapToPlayer();
        PlayerManager.SavePlayerData(true);
        StopCR(launchEnd);
        launchEnd = DelayedFunction(EndLaunch, LaunchTime);
    }

    static void EndLaunch()
    {
        startingGame = inStartGameLaunchSequence = false;
        UI.EnableClicking(true);
    }

    static void StartStats(StartGameParams parameters) => currentStats = new GameStats { loopCount = parameters.loopCount };

    static void PrepareHero()
    {
        player.Object.SetActive(true);
        player.Reset();
        currentGear = [.. PlayerManager.GetAllGear()];
        PlayerManager.CurrentClassInst?.CreateBattleAbilities();
        PlayerManager.CreateBattleItems();
    }

    static void ShowHud()
    {
        if (!UI.IsInHud())
            UI.ShowScreen(UISubType.ScreenHUD);
        else
            UI.activeScreen!.Init();
    }

    static void PlayAreaMusic(MapAreaDef? area)
    {
        if (!InTutorial && area is not null)
            Audio.PlayMusic(area.music, true);
    }
}
