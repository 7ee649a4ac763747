namespace Emberway;

/// <summary>
/// The game controller: starts the game, runs every step depending on the game's state, starts runs and ends them. All its public state is declared
/// here.
/// </summary>
public sealed partial class Game : Singleton<Game>, IGame
{
    // The step

    public static GameState state = GameState.Loading;
    public static GameFocus focus = GameFocus.MainMenu;

    /// <summary>The controller's step time; 0 while an advert shows.</summary>
    public static float dt = Clock.StepLength;

    /// <summary>Objects that are ticked in every state except Loading.</summary>
    public static readonly List<ITicklish> tickables = [];

    /// <summary>Raised in the step after the screen's size has changed.</summary>
    public static event Action? onScreenSizeChange;

    // The start

    /// <summary>The start is complete; from now on leaving the window saves the game.</summary>
    public static bool loadComplete;

    /// <summary>The process began without a save, so a new player is welcomed.</summary>
    public static bool FIRST_SESSION;

    /// <summary>The daily gift is due. The view that shows it resets the flag.</summary>
    public static bool RUN_DAILY_LOGIN;

    /// <summary>There are free items that the player hasn't seen. The shop's button resets the flag.</summary>
    public static bool regeneratedFreeItemsShowNotif;

    /// <summary>Allows an invitation to another game; reset when a run has ended with one.</summary>
    public static bool canShowGamePromo;

    /// <summary>False where the player is known to be experienced, such as in tests.</summary>
    public static bool teachesNewPlayers;

    // What belongs to the device, not to the player's account

    public static GameSettingsData gameSettings = new();
    public static LocalData localDataInstance = NewLocalData();

    // Content

    /// <summary>All definition files by name.</summary>
    public static Dictionary<string, string>? defsByFilename;

    public static EmberprintBonusDefs emberBonuses = null!;
    public static BonusEventsDataFile bonusEvents = null!;
    public static LootTableData lootTableData = new();

    /// <summary>The attributes in stat lists, in their order.</summary>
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

    /// <summary>The hero; set at the end of the start-up.</summary>
    public static Player player = null!;

    /// <summary>Some bonuses only count for a hero who fights alone.</summary>
    public static int GetNumberOfPlayers() => 1;

    public static CameraController cameraController = null!;
    public static Camera mainCamera = null!;
    public static Camera[] displayCameras = [];
    public static DisplayPlayer[] displayPlayers = [];

    /// <summary>The hub's figure of the hero, with its camera.</summary>
    public static DisplayPlayer displayPlayer = null!;

    public static Camera displayCamera = null!;

    // The run

    public static StartGameParams? currentStartGameParams;

    /// <summary>The statistics of the current run, or in the hub of the last one. Null before the first.</summary>
    public static GameStats? currentStats;

    /// <summary>A run is starting: for its first 1.5 seconds, the level can't end and views take no clicks.</summary>
    public static bool startingGame;

    public static bool inStartGameLaunchSequence;

    /// <summary>Raised when a run has begun.</summary>
    public static event Action? onStartGame;

    public static bool playerCanUseInput = true;

    /// <summary>Automatic play: the hero fights without the player.</summary>
    public static bool autoModeEnabled;

    /// <summary>The node at which the hero continues after a side mode.</summary>
    public static MapNodeDef? nodeToWarpBackTo;

    /// <summary>The current dungeon.</summary>
    public static Dungeon? currentDungeon;

    /// <summary>The current minigame. It is ticked with the run.</summary>
    public static IMiniGame? currentMinigame;

    /// <summary>The next minigame was chosen in the hub and needs no entrance.</summary>
    public static bool startedMinigameFromScreen;

    /// <summary>The node where the hero was before the current area.</summary>
    public static MapNodeDef? lastNodeBeforeNewArea;

    /// <summary>The next revive shows an angel instead of the ember.</summary>
    public static bool angelicRevive;

    /// <summary>The screen closes over the dead hero; the HUD stays until the results open.</summary>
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

    /// <summary>Decorative effects on the road; they are in the list of effects too.</summary>
    public static readonly List<GenEffect> currentProps = [];

    public static Color globalColor { get; private set; } = Color.White;

    public static event Action<Color>? onGlobalColorChange;

    // Combat

    /// <summary>The handler of the current boss fight.</summary>
    public static BossHandler? currentBoss;

    /// <summary>The active battle effects.</summary>
    public static readonly List<BattleEffect> battleEffects = [];

    /// <summary>The hero's bombs in the air.</summary>
    public static readonly List<BattleItemBomb> bombs = [];

    /// <summary>Shared buffer for the queries of a step; hits that don't fit are ignored.</summary>
    public static readonly Collider2D[] genericCollisionHits = new Collider2D[100];

    // Effects and bars

    /// <summary>The effects in the order in which they were created.</summary>
    public static readonly List<GenEffect> currentGenEffects = [];

    /// <summary>Sprites with a running palette animation.</summary>
    public static readonly List<PaletteRenderer> currentPaletteAnims = [];

    public static readonly List<CmpHpBar> currentHPBars = [];
    public static readonly List<CmpEnemyStatusEffectBar> currentEnemyStatusEffectBars = [];

    /// <summary>Raised for each damage number; the HUD shows them while it is open.</summary>
    public static event Action<Vector3, string, DamageFontType>? DamageLabelCreated;

    // Loot

    /// <summary>The player's gear at the start of the run.</summary>
    public static List<GearInstance> currentGear = [];

    /// <summary>Rolled rewards that will become loot. After adding, call <see cref="ProcessLootDrops"/>.</summary>
    public static readonly List<Item> currentRewards = [];

    /// <summary>Loot that waits to be shown in the HUD, one after another.</summary>
    public static readonly Queue<ILootDrop> pendingLootDrops = [];

    /// <summary>The droplets of the run in the order in which they were created.</summary>
    public static readonly List<LootDroplet> currentDroplets = [];

    /// <summary>Droplets around the dead hero while the revive is offered: they show what would be lost.</summary>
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
    /// Pauses the run until the token is disposed; it continues when no token is left. In a routine write <c>using var pause =
    /// Game.Pause("dialogue")</c>: it ends with the routine, however that ends.
    /// </summary>
    public static IDisposable Pause(string owner)
    {
        var token = new PauseToken(owner);
        pauses.Add(token);
        if (state == GameState.Playing)
            state = GameState.Paused;
        return token;
    }

    /// <summary>The owners of all pause tokens, for the log and the developer's screen.</summary>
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

    /// <summary>Updates the summary of the run.</summary>
    public static void SyncCurrrentBattleState(Action? callback)
    {
        if (focus == GameFocus.AdventureMode)
            currentStats?.sessionStats.RefreshValues();
        callback?.Invoke();
    }

    // Small helpers.

    /// <summary>Sorting steps per world unit of height.</summary>
    const float SortingSteps = 25;

    /// <summary>Counts a timer down; returns true in the step in which it reaches 0.</summary>
    public static bool DecrementTimer(ref float timer, float dt)
    {
        if (timer <= 0)
            return false;
        timer = Math.Max(timer - dt, 0);
        return timer == 0;
    }

    /// <summary>Objects that are lower on the screen are drawn in front.</summary>
    public static int GetSortOrderDepending(Transform transform, float offsetY = 0) => -(int)MathF.Round((transform.Position.Y + offsetY) * SortingSteps);

    public static void SetSortOrderDepending(SpriteRenderer renderer, Transform transform, float offsetY = 0) =>
        renderer.SortingOrder = GetSortOrderDepending(transform, offsetY);

    public static void SetSortOrderDepending(IReadOnlyList<SpriteRenderer> renderers, float offsetY = 0)
    {
        for (var i = 0; i < renderers.Count; i++)
            SetSortOrderDepending(renderers[i], renderers[i].Transform, offsetY);
    }

    public static float WorldToScreenDistance(float distance) => distance * screenUnitsPerWorldUnit;

    /// <summary>The pointer's position in the world of the run.</summary>
    public static Vector2 WorldClickPos => mainCamera.ScreenToWorld(Input.Pointer).Vec2();

    [StaticReset]
    internal static void ResetStatics()
    {
        pauses.Clear();
        tickables.Clear();
        asyncResRequests.Clear();
        (state, focus, dt, onScreenSizeChange) = (GameState.Loading, GameFocus.MainMenu, Clock.StepLength, null);
        (loadComplete, canShowGamePromo, startFault, settingsFault, loading) = (false, false, null, null, null!);
        FIRST_SESSION = RUN_DAILY_LOGIN = regeneratedFreeItemsShowNotif = teachesNewPlayers = false;
        (saveLocation, lastSaveNumber, numberInPlace, gameSettings, localDataInstance) = (null, 0, 0, new GameSettingsData(), new LocalData());
        (def, defsByFilename, emberBonuses, bonusEvents, lootTableData) = (null, null, null!, null!, new LootTableData());
        (player, cameraController, mainCamera, displayPlayer) = (null!, null!, null!, null!);
        (displayCameras, displayPlayers, displayCamera, _displayCameraMonster) = ([], [], null!, null);
        (currentStats, currentStartGameParams, nodeToWarpBackTo, lastNodeBeforeNewArea, currentBoss) = (null, null, null, null, null);
        (currentDungeon, currentMinigame, startedMinigameFromScreen) = (null, null, false);
        (startingGame, inStartGameLaunchSequence, launchEnd, assetCleanup, onStartGame) = (false, false, null, null, null);
        (quickExit, alternateGameOverScreenToShow, angelicRevive, gameOverInTransition) = (false, UISubType.None, false, false);
        (_statSubmitTimer, _retrySubmitStats) = (0, false);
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

    /// <summary>Changes the light of the world. A later change replaces an earlier one, and the end of the run restores white.</summary>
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
