/*
 * Holds one method for each kind of step, which decides what moves in that state and what stands
 * still. TickRun is the fullest and leaves the objects on the road to TickWorldObjects. The others
 * repeat only the parts their state needs, so a new system has to be added to each state in which
 * it should move.
 */
namespace Emberway;

/// <summary>The work of each state, in its order.</summary>
public sealed partial class Game
{
    static void TickIdle()
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        if (displayPlayer.Exists() && displayPlayer.Object.ActiveInTree)
            displayPlayer.Tick();
        // Notices wait while a game is being started.
        if (!startingGame)
            PlayerNotices.Tick();
    }

    /// <summary>Playing, and leaving on one's own will.</summary>
    static void TickRun()
    {
        if (InTutorial)
            TickTutorial(dt);
        TickOtherTips();
        ActorFactory.UpdateActiveMonstersOnScreen();
        OrvAnimator.UpdateActiveAnimators(dt);
        // UsePress is asked last, so the back key is left alone unless the run is playing and the
        // options are closed.
        if (state == GameState.Playing && !UI.IsSubScreenActive(UISubType.SubScreenOptions) && UIBackKey.UsePress())
            CmpTopInfo.ShowOptionsClicked();
        Map.Tick(dt);
        player.Tick(dt);
        TickWorldObjects();
        UpdateCurrentMinigame(dt);
        FishingManager.Tick(dt);
        // After the map and the player, so the camera works with where they are in this step.
        CameraController.Tick(dt);
        AStar.Tick();
        EnemyProjectileManager.Tick(dt);
        ProjectileManager.Tick(dt);
        UpdateBombs(dt);
        EffectManager.Tick(dt);
        EnviroGenerator.TickParticles(dt);
        FXManager.Tick(dt);
        // Skipped while input is off, as PrepareForCutscene leaves it.
        if (playerCanUseInput)
            TickKeys();
    }

    static void TickWorldObjects()
    {
        UpdateMonsters(dt);
        UpdateLootDroplets(dt);
        UpdateBreakables(dt);
        UpdateObstacles(dt);
        UpdatePickups(dt);
        UpdateSwitches(dt);
        UpdateMerchants(dt);
        UpdateTutorialActions(dt);
        UpdateTrunks(dt);
        UpdateEmberprints(dt);
        UpdateBattleEffects(dt);
        UpdateEnemyBars();
        // Runs ahead of the camera's tick in TickRun, so props are judged before the camera moves
        // on.
        UpdateProps();
        UpdateAreaSigns(dt);
        UpdateGameModeChoiceSigns(dt);
        UpdateWarpPortals(dt);
        UpdateMapTriggers(dt);
    }

    /// <summary>
    /// Player, monsters and projectiles get no tick, which is what holds the run still. The camera
    /// isn't ticked either, so its bounds are refreshed separately.
    /// </summary>
    static void TickPaused()
    {
        CameraController.RefreshBounds();
        UpdateEnemyBars();
        Map.Tick(dt);
    }

    /// <summary>
    /// The hero and the camera go on along the road, but monsters, loot and projectiles are not
    /// ticked.
    /// </summary>
    static void TickCreditsRoll()
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        player.Tick(dt);
        UpdateBreakables(dt);
        UpdateProps();
        CameraController.Tick(dt);
    }

    static void TickCutscene()
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        CutSceneManager.Tick(dt);
        // A cut scene may play while the hero stands on no section; then he is not ticked.
        if (player.onSection.Exists())
            player.Tick(dt);
        UpdateLootDroplets(dt);
        UpdateBattleEffects(dt);
        UpdateProps();
        Map.Tick(dt);
        EnemyProjectileManager.Tick(dt);
        ProjectileManager.Tick(dt);
        EffectManager.Tick(dt);
        FXManager.Tick(dt);
        EnviroGenerator.TickParticles(dt);
    }

    /// <summary>
    /// The map and its scenery stay alive here without a tick for the player.
    /// </summary>
    static void TickTownNode()
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        UpdateBreakables(dt);
        UpdateProps();
        EnviroGenerator.TickParticles(dt);
        CameraController.Tick(dt);
    }
}
