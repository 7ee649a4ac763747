namespace Emberway;

/// <summary>The base of exhibits in the real game with its HUD: a new player who has finished the tutorial.</summary>
public abstract class LiveExhibit : Exhibit
{
    const float LongestWait = 120;

    protected GameLoop loop = null!;

    protected void StartGame(IReadOnlyList<string> words)
    {
        loop = new GameLoop(Showroom.Start(words));
        StepUntil(() => Game.loadComplete);
    }

    /// <summary>Starts a run in which the hero is invincible.</summary>
    protected static void Enter(Func<MapZoneArea, bool> isWanted)
    {
        PlatformManager.saveData!.finishedTutorial = true;
        var zone = Game.Def.AdventureMap.mapZoneDefs.First(zone => zone.areas.Any(isWanted));
        var area = zone.areas.First(isWanted);
        Game.InitiateGameLaunchSequence(
            new StartGameParams(StartGameType.MapMode, area.def, area.difficulties.FirstOrDefault(), area, zone, StartGameEntryPoint.MapMode),
            0
        );
        Game.player.Invincible = true;
    }

    /// <summary>The hero stands on the first road, without any monsters.</summary>
    protected void StandAlone(IReadOnlyList<string> words)
    {
        StartGame(words);
        Enter(_ => true);
        Map.monsterSpawning?.Finish();
        StepUntil(() => Game.currentStats!.distance > 6);
        Game.player.StopWalking(0);
        Game.DespawnRemainingMonsters();
    }

    protected void StepUntil(Func<bool> holds)
    {
        for (var time = 0f; !holds() && time < LongestWait; time += Clock.StepLength)
            loop.Step();
    }

    public override void Tick(float dt)
    {
        Game.instance.Tick(dt);
        Game.instance.LateTick(dt);
    }
}
