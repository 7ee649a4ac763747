namespace Emberway;

/// <summary>A new hero on an area's road, with everything on it, after so many units of running: <c>Look road 4 130 out.png</c>.</summary>
public sealed class RoadExhibit : Exhibit
{
    float goal;

    public override string Kind => "road";

    public override IEnumerable<string> Names => Game.Def.AdventureMap.mapAreaDefs.Select(area => $"{area!.id}");

    /// <param name="more">The distance, and a number that decides what chance decides.</param>
    public override void Show(string name, IReadOnlyList<string> more)
    {
        goal = more.Count > 0 && ValueReader.TryRead(typeof(float), more[0], out var value) ? (float)value! : 30;
        if (more.Count > 1 && int.TryParse(more[1], out var seed))
            Rng.Seed(seed);
        Game.UseSaveLocation(Directory.CreateTempSubdirectory("emberway-").FullName);
        DefManager.LoadAllDefs(true);
        PlatformManager.saveData = Game.LoadPlatformData();
        PlatformManager.saveData.finishedTutorial = true;
        PlayerManager.SetData(PlatformManager.saveData.playerData);
        Scene.Instantiate(Game.LoadRes<CameraController>("World/MainCam")!);
        Game.player = ActorFactory.CreatePlayer();
        Game.player.Init(PlayerManager.CurrentClassInst!);
        Begin(int.Parse(name));
        while (Game.currentStats!.distance < goal)
            Step(Clock.StepLength);
    }

    static void Begin(int id)
    {
        Game.currentStats = new GameStats();
        Game.state = GameState.Playing;
        var map = Game.Def.AdventureMap;
        var zone = map.mapZoneDefs.First(zone => zone.areas.Exists(area => area.id == id));
        var area = zone.areas.Find(area => area.id == id)!;
        Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, area.def, area.difficulties.FirstOrDefault(), area, zone, default);
        CameraController.Reset();
        Map.SetMap(map, Game.currentStartGameParams);
        Game.player.Reset();
        Game.player.SnapToPath();
    }

    public override void Tick(float dt) => Step(dt);

    static void Step(float dt)
    {
        OrvAnimator.UpdateActiveAnimators(dt);
        Map.Tick(dt);
        Game.player.Tick(dt);
        Game.UpdateBreakables(dt);
        Game.UpdateObstacles(dt);
        Game.UpdatePickups(dt);
        Game.UpdateProps();
        CameraController.Tick(dt);
        EnviroGenerator.TickParticles(dt);
        Game.UpdateGenEffects(dt);
    }
}
