namespace Emberway;

/// <summary>The road behind the credits. The hero runs up it alone: no monsters come, and nothing is counted.</summary>
public static class CreditsRoad
{
    /// <summary>The run before the credits, which the hub still has to show the results of.</summary>
    static (StartGameParams? Parameters, GameStats? Stats) lastRun;

    public static void Begin()
    {
        lastRun = (Game.currentStartGameParams, Game.currentStats);
        Game.SetGameState(GameState.CreditsRoll);
        var zone = Game.Def.AdventureMap.mapZoneDefs[0];
        var area = zone.areas[0];
        var stroll = new StartGameParams(StartGameType.Adventure, area.def, null, area, zone, StartGameEntryPoint.Main);
        (Game.currentStartGameParams, Game.currentStats) = (stroll, new GameStats());
        CameraController.Reset();
        Map.SetMap(Game.Def.AdventureMap, stroll);
        Map.monsterSpawning!.Finish();
        Game.ToggleDisplayPlayer(false);
        Game.player.Object.SetActive(true);
        Game.player.Reset();
        Game.player.mysteryChestSpawnTimer = 0;
        CameraController.SnapToPlayer();
    }

    public static void End()
    {
        Game.GameOverCleanup();
        (Game.currentStartGameParams, Game.currentStats) = lastRun;
        lastRun = default;
    }

    [StaticReset]
    internal static void Reset() => lastRun = default;
}
