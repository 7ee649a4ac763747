namespace Emberway;

/// <summary>An area's road with everything on it, as it is after so many units of running: <c>Look road 4 130 out.png</c>.</summary>
public sealed class RoadExhibit : Exhibit
{
    const float Speed = 6;

    float goal;

    public override string Kind => "road";

    public override IEnumerable<string> Names => Game.Def.AdventureMap.mapAreaDefs.Select(area => $"{area!.id}");

    public override void Show(string name, IReadOnlyList<string> more)
    {
        goal = more.Count > 0 && ValueReader.TryRead(typeof(float), more[0], out var value) ? (float)value! : 30;
        if (more.Count > 1 && int.TryParse(more[1], out var seed))
            Rng.Seed(seed);
        DefManager.LoadAllDefs(true);
        Scene.Instantiate(Game.LoadRes<CameraController>("World/MainCam")!);
        Game.player = new SceneObject("Player").Add<Player>();
        Game.currentStats = new GameStats();
        Game.state = GameState.Playing;
        var zone = Game.Def.AdventureMap.mapZoneDefs.First(zone => zone.areas.Exists(area => $"{area.id}" == name));
        var area = zone.areas.Find(area => $"{area.id}" == name)!;
        Game.currentStartGameParams = new StartGameParams(StartGameType.MapMode, area.def, area.difficulties.FirstOrDefault(), area, zone, default);
        Map.SetMap(Game.Def.AdventureMap, Game.currentStartGameParams);
        Game.player.onSection = Map.currentSection;
        Run(2);
        CameraController.SnapToPlayer();
        while (Game.currentStats.distance < goal)
            Step(Clock.StepLength);
    }

    public override void Tick(float dt) => Step(dt);

    void Step(float dt)
    {
        Map.Tick(dt);
        if (Game.currentStats!.distance < goal)
            Run(Speed * dt);
        Game.UpdateBreakables(dt);
        Game.UpdateObstacles(dt);
        Game.UpdatePickups(dt);
        Game.UpdateProps();
        CameraController.SnapToPlayer();
        EnviroGenerator.TickParticles(dt);
        OrvAnimator.UpdateActiveAnimators(dt);
        Game.UpdateGenEffects(dt);
    }

    static void Run(float distance)
    {
        var player = Game.player;
        player.distanceOnSection += distance;
        Game.currentStats!.distance += distance;
        Map.PlayerPathPosition(player.onSection, LanePosition.CenterLane, LanePosition.CenterLane, player.distanceOnSection, 0, out var place, out var progress);
        player.Transform.Position = place;
        if (progress >= 1 && Map.nextSection.Exists())
            (player.onSection, player.distanceOnSection) = (Map.nextSection, 0);
    }
}
