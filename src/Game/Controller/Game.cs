namespace Emberway;

/// <summary>
/// The game controller: starts the game, drives every step by the game's state, launches runs and ends them. All its public state is
/// declared here.
/// </summary>
public sealed partial class Game : Singleton<Game>, IGame
{
    // The step

    public static GameState state = GameState.Loading;
    public static GameFocus focus = GameFocus.MainMenu;

    /// <summary>The controller's step time. It stands still while an advert shows.</summary>
    public static float dt = Clock.StepLength;

    /// <summary>Free-standing things that are ticked in every state but Loading.</summary>
    public static readonly List<ITicklish> tickables = [];

    /// <summary>Raised on the step after the screen has another size.</summary>
    public static event Action? onScreenSizeChange;

    // The start

    /// <summary>The start is over; from now on leaving the window saves.</summary>
    public static bool loadComplete;

    /// <summary>The process began without a save: some things greet a new player.</summary>
    public static bool FIRST_SESSION;

    /// <summary>The gift for logging in is due. The view that shows it clears the flag.</summary>
    public static bool RUN_DAILY_LOGIN;

    /// <summary>There are free items that the player hasn't seen. The shop's button takes the flag back.</summary>
    public static bool regeneratedFreeItemsShowNotif;

    /// <summary>Off again once a run has ended with it.</summary>
    public static bool canShowGamePromo;

    /// <summary>Off where somebody is known to be able to play.</summary>
    public static bool teachesNewPlayers;

    // What belongs to the device, not to the player's account

    public static GameSettingsData gameSettings = new();
    public static LocalData localDataInstance = NewLocalData();

    // Content

    /// <summary>Every definition text by the name of its file.</summary>
    public static Dictionary<string, string>? defsByFilename;

    public static EmberprintBonusDefs emberBonuses = null!;
    public static BonusEventsDataFile bonusEvents = null!;
    public static LootTableData lootTableData = new();

    /// <summary>The attributes of stat lists, in their order.</summary>
    public static readonly DisplayAttrib[] displayAttribs =
    [
        DisplayAttrib.ATK,
        DisplayAttrib.DPS,
        DisplayAttrib.STR,
        DisplayAttrib.DEX,
        DisplayAttrib.INT,
        DisplayAttrib.DEF,
        DisplayAttrib.MDEF,
        DisplayAttrib.AGI,
        DisplayAttrib.RES,
        DisplayAttrib.LUCK,
    ];

    // The hero and the camera

    /// <summary>The hero, from the end of the start-up on.</summary>
    public static Player player = null!;

    public static CameraController cameraController = null!;
    public static Camera mainCamera = null!;
    public static Camera[] displayCameras = [];
    public static DisplayPlayer[] displayPlayers = [];

    /// <summary>The one that the hub shows; also its camera.</summary>
    public static DisplayPlayer displayPlayer = null!;

    public static Camera displayCamera = null!;

    // The run

    public static StartGameParams? currentStartGameParams;

    /// <summary>None outside a run.</summary>
    public static GameStats? currentStats;

    /// <summary>A launch is under way: until the hero is well on the road, nobody ends the level and no view takes clicks.</summary>
    public static bool startingGame;

    public static bool inStartGameLaunchSequence;

    /// <summary>Raised when a run has begun.</summary>
    public static event Action? onStartGame;

    public static bool playerCanUseInput = true;

    /// <summary>Automatic play: the hero fights without the player.</summary>
    public static bool autoModeEnabled;

    /// <summary>Where the hero goes on after a side mode.</summary>
    public static MapNodeDef? nodeToWarpBackTo;

    /// <summary>The dungeon that is being played.</summary>
    public static Dungeon? currentDungeon;

    /// <summary>The one that is being played. It is stepped with the run.</summary>
    public static IMiniGame? currentMinigame;

    /// <summary>The next minigame was chosen in the hub, and needs no entrance.</summary>
    public static bool startedMinigameFromScreen;

    /// <summary>Where the hero stood before entering the present area.</summary>
    public static MapNodeDef? lastNodeBeforeNewArea;

    /// <summary>The next revive comes from above, and not from the ember.</summary>
    public static bool angelicRevive;

    /// <summary>The screen closes over the dead hero; the HUD stays until the results are asked for.</summary>
    public static bool gameOverInTransition;

    // Story

    /// <summary>Somebody speaks to the hero on the road: no tip and no wave may interrupt.</summary>
    public static bool inMeeting;

    public static readonly List<TutorialAction> currentTutorialActions = [];

    // The world

    public static readonly List<Obstacle> currentObstacles = [];
    public static readonly List<Pickup> currentPickups = [];
    public static readonly List<Breakable> currentBreakables = [];
    public static readonly List<Trunk> currentTrunks = [];
    public static readonly List<Switch> currentSwitches = [];
    public static readonly List<MapTrigger> currentMapTriggers = [];
    public static readonly List<AreaSign> currentAreaSigns = [];
    public static readonly List<GameModeChoiceSign> currentGameModeChoiceSigns = [];
    public static readonly List<WarpPortal> currentWarpPortals = [];
    public static readonly List<Clickable> currentClickables = [];
    public static readonly List<Merchant> currentMerchants = [];
    public static readonly List<ClickWarp> currentClickWarps = [];
    public static readonly List<Emberprint> currentEmberprints = [];

    /// <summary>Effects that decorate the road; they live in the list of effects too.</summary>
    public static readonly List<GenEffect> currentProps = [];

    public static Color globalColor { get; private set; } = Color.White;

    public static event Action<Color>? onGlobalColorChange;

    // Combat

    /// <summary>The handler of the fight in progress.</summary>
    public static BossHandler? currentBoss;

    /// <summary>The battle effects that are under way.</summary>
    public static readonly List<BattleEffect> battleEffects = [];

    /// <summary>The hero's bombs in the air.</summary>
    public static readonly List<BattleItemBomb> bombs = [];

    /// <summary>Lent to every query of a step: what doesn't fit is not seen.</summary>
    public static readonly Collider2D[] genericCollisionHits = new Collider2D[100];

    // Effects and bars

    /// <summary>In the order in which they were made.</summary>
    public static readonly List<GenEffect> currentGenEffects = [];

    /// <summary>Sprites that an animated palette runs over.</summary>
    public static readonly List<PaletteRenderer> currentPaletteAnims = [];

    public static readonly List<CmpHpBar> currentHPBars = [];
    public static readonly List<CmpEnemyStatusEffectBar> currentEnemyStatusEffectBars = [];

    /// <summary>The HUD shows numbers while it is open.</summary>
    public static event Action<Vector3, string, DamageFontType>? DamageLabelCreated;

    // Loot

    /// <summary>All the player's gear, as it was when the run began.</summary>
    public static List<GearInstance> currentGear = [];

    /// <summary>Rolled, and waiting to become loot. After adding, call <see cref="ProcessLootDrops"/>.</summary>
    public static readonly List<Item> currentRewards = [];

    /// <summary>Waits to be announced, one after another.</summary>
    public static readonly Queue<ILootDrop> pendingLootDrops = [];

    /// <summary>The droplets of the run, in the order in which they were made.</summary>
    public static readonly List<LootDroplet> currentDroplets = [];

    /// <summary>Lie around the dead hero while the player is asked: they show what would be lost.</summary>
    public static List<LootDroplet> lootDroplets = [];

    int _screenWidth;
    int _screenHeight;

    protected override void OnCreate()
    {
        instance = this;
        SetGameState(GameState.Loading);
        StartCR(InitCR());
    }

    void RememberScreenSize() => (_screenWidth, _screenHeight) = (Screen.Width, Screen.Height);

    void CheckScreenSize()
    {
        if (_screenWidth == Screen.Width && _screenHeight == Screen.Height)
            return;
        RememberScreenSize();
        onScreenSizeChange?.Invoke();
    }

    static readonly List<PauseToken> pauses = [];

    public static bool IsPaused() => state == GameState.Paused;

    public static bool NotPaused() => state != GameState.Paused;

    /// <summary>A run that is still held with <see cref="Pause"/> stays paused.</summary>
    public static void SetGameState(GameState newState) => state = newState == GameState.Playing && pauses.Count > 0 ? GameState.Paused : newState;

    /// <summary>
    /// Holds the run still until the token is disposed; it goes on when nobody holds one any more. In a routine write
    /// <c>using var pause = Game.Pause("dialogue")</c>: it ends with the routine, however that ends.
    /// </summary>
    public static IDisposable Pause(string owner)
    {
        var token = new PauseToken(owner);
        pauses.Add(token);
        if (state == GameState.Playing)
            state = GameState.Paused;
        return token;
    }

    /// <summary>Who holds the run still, for the log and the developer's screen.</summary>
    public static IEnumerable<string> PausedBy => pauses.Select(token => token.Owner);

    sealed class PauseToken(string owner) : IDisposable
    {
        public string Owner { get; } = owner;

        public void Dispose()
        {
            if (pauses.Remove(this) && pauses.Count == 0 && IsPaused())
                SetGameState(GameState.Playing);
        }
    }

    /// <summary>Brings the run's summary up to date.</summary>
    public static void SyncCurrrentBattleState(Action? callback)
    {
        if (focus == GameFocus.AdventureMode)
            currentStats?.sessionStats.RefreshValues();
        callback?.Invoke();
    }

    // Small things that everybody needs.

    /// <summary>How finely the height of things decides which lies in front.</summary>
    const float SortingSteps = 25;

    /// <summary>Counts a timer down; true on the step on which it runs out. One that is already out never does.</summary>
    public static bool DecrementTimer(ref float timer, float dt)
    {
        if (timer <= 0)
            return false;
        timer = Math.Max(timer - dt, 0);
        return timer == 0;
    }

    /// <summary>What stands lower lies in front.</summary>
    public static int GetSortOrderDepending(Transform transform, float offsetY = 0) => -(int)MathF.Round((transform.Position.Y + offsetY) * SortingSteps);

    public static void SetSortOrderDepending(SpriteRenderer renderer, Transform transform, float offsetY = 0) =>
        renderer.SortingOrder = GetSortOrderDepending(transform, offsetY);

    public static void SetSortOrderDepending(IReadOnlyList<SpriteRenderer> renderers, float offsetY = 0)
    {
        for (var i = 0; i < renderers.Count; i++)
            SetSortOrderDepending(renderers[i], renderers[i].Transform, offsetY);
    }

    public static float WorldToScreenDistance(float distance) => distance * screenUnitsPerWorldUnit;

    /// <summary>Where the pointer is in the world of the run.</summary>
    public static Vector2 WorldClickPos => mainCamera.ScreenToWorld(Input.Pointer).Vec2();

    [StaticReset]
    internal static void ResetStatics()
    {
        pauses.Clear();
        tickables.Clear();
        asyncResRequests.Clear();
        (state, focus, dt, onScreenSizeChange) = (GameState.Loading, GameFocus.MainMenu, Clock.StepLength, null);
        (loadComplete, canShowGamePromo, startFault, loading) = (false, false, null, null!);
        FIRST_SESSION = RUN_DAILY_LOGIN = regeneratedFreeItemsShowNotif = teachesNewPlayers = false;
        (saveLocation, gameSettings, localDataInstance) = (null, new GameSettingsData(), new LocalData());
        (def, defsByFilename, emberBonuses, bonusEvents, lootTableData) = (null, null, null!, null!, new LootTableData());
        (player, cameraController, mainCamera, displayPlayer) = (null!, null!, null!, null!);
        (displayCameras, displayPlayers, displayCamera, _displayCameraMonster) = ([], [], null!, null);
        (currentStats, currentStartGameParams, nodeToWarpBackTo, lastNodeBeforeNewArea, currentBoss) = (null, null, null, null, null);
        (currentDungeon, currentMinigame, startedMinigameFromScreen) = (null, null, false);
        (startingGame, inStartGameLaunchSequence, launchEnd, assetCleanup, onStartGame) = (false, false, null, null, null);
        (quickExit, alternateGameOverScreenToShow, angelicRevive, gameOverInTransition) = (false, UISubType.None, false, false);
        (playerCanUseInput, autoModeEnabled, inMeeting, endRunInterstitial) = (true, false, false, new EndRunInterstitialData());
        (globalColor, onGlobalColorChange, DamageLabelCreated) = (Color.White, null, null);
        (currentGear, lootDroplets, pagesToRefresh) = ([], [], []);
        currentTutorialActions.Clear();
        currentObstacles.Clear();
        currentPickups.Clear();
        currentBreakables.Clear();
        currentTrunks.Clear();
        currentSwitches.Clear();
        currentMapTriggers.Clear();
        currentAreaSigns.Clear();
        currentGameModeChoiceSigns.Clear();
        currentWarpPortals.Clear();
        currentClickables.Clear();
        currentMerchants.Clear();
        currentClickWarps.Clear();
        currentEmberprints.Clear();
        currentProps.Clear();
        battleEffects.Clear();
        bombs.Clear();
        Array.Clear(genericCollisionHits);
        currentGenEffects.Clear();
        currentPaletteAnims.Clear();
        currentHPBars.Clear();
        currentEnemyStatusEffectBars.Clear();
        currentRewards.Clear();
        pendingLootDrops.Clear();
        currentDroplets.Clear();
    }

    static Routine? globalColorChange;

    /// <summary>The last change that was asked for wins. The end of the run brings back the plain light.</summary>
    public static void GlobalColorChange(Color color, float time)
    {
        StopCR(ref globalColorChange);
        globalColorChange = StartRunCR(GlobalColorChangeCR(color, time));
    }

    static IEnumerator GlobalColorChangeCR(Color color, float time)
    {
        for (var progress = 0f; progress < time; )
        {
            progress += dt;
            SetGlobalColor(Color.Lerp(globalColor, color, Math.Clamp(progress / time, 0, 1)).WithAlpha(1));
            yield return null;
        }
        SetGlobalColor(color);
    }

    static void ClearGlobalColor()
    {
        StopCR(ref globalColorChange);
        if (globalColor != Color.White)
            SetGlobalColor(Color.White);
    }
}
