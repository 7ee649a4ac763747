using Emberway.Engine;

namespace Emberway.Tests.World;

/// <summary>The game's content with a camera, and a hero whom the test moves.</summary>
public abstract class WorldTest : IDisposable
{
    protected readonly List<string> complaints = [];
    readonly string folder = Directory.CreateTempSubdirectory("emberway-").FullName;

    protected WorldTest()
    {
        Log.Written += Note;
        GameContent.Open();
        Resources.AddRoot(folder);
        Rng.Seed(7);
        Scene.Instantiate(Resources.Load<CameraController>("World/MainCam")!);
        Game.currentStats = new GameStats();
        Game.state = GameState.Playing;
    }

    /// <summary>Writes the file of a test section: this number of equal rows of road, and additional lines.</summary>
    protected void Draw(string name, int rows, string more = "", string row = "..,,,,,,,,,,..")
    {
        var file = Path.Combine(folder, "levels", name + ".txt");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, "map\n" + string.Concat(Enumerable.Repeat($"    {row}\n", rows)) + more);
    }

    /// <summary>Starts a run in the first area of a map that the test has written.</summary>
    protected static void EnterOwn(string text, params Wave[] waves)
    {
        AI_DefManager.wavesData = new WavesDataFile { waves = [.. waves] };
        var map = MapReader.Read("map.txt", text);
        var zone = map.mapZoneDefs[0];
        Begin(map, new StartGameParams(StartGameType.MapMode, zone.areas[0].def, new AreaDifficulty(), zone.areas[0], zone, default));
    }

    /// <summary>Moves the hero along the lane and across the end of the section; the run's distance rises too.</summary>
    protected static void Run(float distance)
    {
        var player = Game.player;
        player.distanceOnSection += distance;
        Game.currentStats!.distance += distance;
        Map.PlayerPathPosition(
            player.onSection,
            LanePosition.CenterLane,
            LanePosition.CenterLane,
            player.distanceOnSection,
            0,
            out var place,
            out var progress
        );
        player.Transform.Position = place;
        if (progress < 1 || !Map.nextSection.Exists())
            return;
        player.onSection = Map.nextSection;
        player.distanceOnSection = 0;
    }

    /// <summary>Starts a run in an area of the game's real map.</summary>
    protected static void Enter(int areaId)
    {
        DefManager.LoadAllDefs(true);
        var map = Resources.Load<MapNodesDef>("MapNodesDef")!;
        var zone = map.mapZoneDefs.First(zone => zone.areas.Exists(area => area.id == areaId));
        var area = zone.areas.Find(area => area.id == areaId)!;
        Begin(map, new StartGameParams(StartGameType.MapMode, area.def, area.difficulties[0], area, zone, default));
    }

    protected static void Begin(MapNodesDef map, StartGameParams parameters)
    {
        Game.player = ActorFactory.CreatePlayer();
        Game.player.attributes.SetBaseValue(Attrib.Health, 100);
        Game.player.SetCurrentHP(100);
        Game.currentStartGameParams = parameters;
        Map.SetMap(map, parameters);
        Game.player.onSection = Map.currentSection;
        Run(2);
        CameraController.SnapToPlayer();
    }

    /// <summary>Runs the part of a step that concerns the road.</summary>
    protected static void Steps(int count, float speed = 0)
    {
        const float dt = Clock.StepLength;
        for (var i = 0; i < count; i++)
        {
            Clock.BeginStep();
            if (speed > 0)
                Map.camTransitionPhase1 = false; // Here the camera always follows the hero.
            Map.Tick(dt);
            if (speed > 0)
                Run(speed * dt);
            Game.UpdateBreakables(dt);
            Game.UpdateObstacles(dt);
            Game.UpdatePickups(dt);
            Game.UpdateProps();
            if (speed > 0)
                CameraController.SnapToPlayer();
            AStar.Tick();
            EnviroGenerator.TickParticles(dt);
            OrvAnimator.UpdateActiveAnimators(dt);
            Routines.Advance(dt);
            Game.UpdateGenEffects(dt);
            Scene.Sweep();
        }
    }

    void Note(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            complaints.Add(message);
    }

    public virtual void Dispose()
    {
        Log.Written -= Note;
        Launcher.Stop();
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }
}
