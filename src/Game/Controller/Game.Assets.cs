namespace Emberway;

/// <summary>Access to tuning values, texts and resources.</summary>
public sealed partial class Game
{
    static GameDef? def;

    /// <summary>The root of all tuning values, loaded on first use.</summary>
    public static GameDef Def => def ??= LoadDef();

    public static string TEXT(string? token) => LocalizationManager.GetText(token);

    public static string[] TEXT(params IReadOnlyList<string> tokens) => [.. tokens.Select(token => TEXT(token))];

    /// <summary>Numbered texts: "prefix_0", "prefix_1" ...</summary>
    public static string[] TEXTNS(string prefix, int count) => [.. Enumerable.Range(0, count).Select(index => TEXT($"{prefix}_{index}"))];

    static GameDef LoadDef()
    {
        OrvData.Register();
        BenchIt.Begin("LoadRes.GameDef");
        var loaded = Resources.Load<GameDef>("GameDef") ?? throw new ContentException("tuning/GameDef.json", 0, "the file is missing");
        BenchIt.End();
        return loaded;
    }

    // Loads resources by path.

    static readonly Queue<AsyncResRequest> asyncResRequests = [];

    public static T? LoadRes<T>(string path)
        where T : class => Resources.Load<T>(path);

    public static T[] LoadResAll<T>(string path)
        where T : class => [.. Resources.LoadAll<T>(path)];

    /// <summary>Loads a resource during one of the next steps, so that several large ones don't all load in the same step.</summary>
    public static AsyncResRequest LoadResAsync<T>(string path, Action<T?>? onLoaded = null)
        where T : class
    {
        var request = new AsyncResRequest(() => Resources.Load<T>(path), asset => onLoaded?.Invoke(asset as T));
        asyncResRequests.Enqueue(request);
        return request;
    }

    static void LoadNextRes()
    {
        if (!asyncResRequests.TryDequeue(out var request))
            return;
        request.Load();
        request.onLoaded?.Invoke(request.value);
    }

    /// <summary>Fills the template's pool in advance, so that the first fight doesn't have to.</summary>
    public static void Preload<T>(T? template, int count)
        where T : Component
    {
        if (template is not null)
            ObjectPooling.SpawnFill(template, Vector3.Zero, 0, count);
    }

    public static void UnloadRes(object? resource)
    {
        if (resource is not null)
            Resources.Unload(resource);
    }

    public static void DestroyIt(SceneThing? thing)
    {
        if (!thing.Exists())
            return;
        if (thing is SceneObject item)
            item.Destroy();
        else if (thing is Component component)
            component.Object.Remove(component);
    }

    /// <summary>
    /// Starts a full garbage collection in the background. One that waited for its end would also hold up the sound device's thread, and the music
    /// would break off.
    /// </summary>
    public static void MemoryCleanup() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    // Prepares the road for a cut scene or the credits.

    public static void PrepareForCutscene()
    {
        SetGameState(GameState.Cutscene);
        playerCanUseInput = false;
        player.Object.SetActive(false);
    }

    public static void ReturnFromCutscene() => SetGameState(GameState.Playing);

    public static void StartCredits()
    {
        focus = GameFocus.Credits;
        UI.ShowScreen(UISubType.ScreenCreditRoll);
    }

    public static void EndCredits()
    {
        CreditsRoad.End();
        focus = GameFocus.MainMenu;
        SetGameState(GameState.Idle);
        UI.ShowScreen(UISubType.ScreenGame);
        // The run before the scene may have brought more loot than there was room for.
        if (alternateGameOverScreenToShow == UISubType.ScreenCreditRoll)
            ScreenBattleOver.OfferUnclaimed();
        alternateGameOverScreenToShow = UISubType.None;
    }

    // Removes everything that belongs to a run.

    static Routine? assetCleanup;

    /// <summary>Removes all actors and effects from the road; the road itself stays.</summary>
    public static void MiniCleanup()
    {
        if (currentBoss.Exists())
            ActorFactory.KilledBoss(currentBoss);
        DespawnRemainingMonsters();
        ActorFactory.UpdateActiveMonstersOnScreen();
        EnemyProjectileManager.ClearProjectiles();
        ProjectileManager.ClearProjectiles();
        ClearBombs();
        ClearDroplets();
        ClearBreakables();
        ClearObstacles();
        ClearPickups();
        ClearSwitches();
        ClearPaletteAnims();
        ClearGenEffects();
        FXManager.Clear();
        ClearBattleEffects();
        ClearEmberprints();
        ClearMerchants();
        ClearClickables();
        ClearClickWarps();
        ClearTutorialActions();
        ClearTrunks();
        ClearProps();
        ClearAreaSigns();
        ClearGameModeChoiceSigns();
        ClearWarpPortals();
        ClearMapTriggers();
        UpdateEnemyBars();
        EnviroGenerator.ClearParticles();
    }

    public static void SceneCleanup()
    {
        FishingManager.Cleanup();
        MiniCleanup();
        if (!CutSceneManager.cutSceneActiveOrSuspended)
            CutSceneManager.Cleanup();
        Routines.StopScope(RoutineScope.Run);
        BattleTriggers.Clear();
        ClearGlobalColor();
        Map.Cleanup();
        InnerScreenBattle.instance.OrNone()?.Cleanup();
        ObjectPooling.DestroyAll(thing => thing is Monster);
        assetCleanup?.Stop();
        assetCleanup = RunNextFrame(AssetCleanup);
    }

    /// <summary>Removes what only served the last run. A run that continues keeps its road.</summary>
    public static void AssetCleanup()
    {
        StopCR(ref assetCleanup);
        if (state == GameState.Idle)
        {
            player.onSection = null;
            Map.currentSection = Map.nextSection = null;
            MasterGrid.ClearMapSections();
        }
        foreach (var node in Map.CurrentMap?.mapNodeDefs ?? [])
            node?.UnloadDependencies();
        foreach (var monster in Def.MonsterDefs.monsterDefs)
            monster.UnloadDependencies();
        MemoryCleanup();
    }
}
