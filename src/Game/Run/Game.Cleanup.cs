namespace Emberway;

/// <summary>Leaves nothing of a run behind.</summary>
public sealed partial class Game
{
    static Routine? assetCleanup;

    /// <summary>Everything alive on the road goes; the road itself stays.</summary>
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
        MiniCleanup();
        Routines.StopScope(RoutineScope.Run);
        Map.Cleanup();
        InnerScreenBattle.instance.OrNone()?.Cleanup();
        ObjectPooling.DestroyAll(thing => thing is Monster);
        assetCleanup?.Stop();
        assetCleanup = RunNextFrame(AssetCleanup);
    }

    /// <summary>What only served the run that is over. A run that goes on keeps the road under the hero's feet.</summary>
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
