using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

/// <summary>The game's content with a camera, and a hero who runs where the test wants him.</summary>
public abstract class WorldTest : IDisposable
{
    protected const float StepTime = Clock.StepLength;

    protected readonly List<string> complaints = [];

    protected WorldTest()
    {
        Log.Written += Note;
        GameContent.Open();
        Rng.Seed(7);
        Scene.Instantiate(Resources.Load<CameraController>("World/MainCam")!);
        Game.currentStats = new GameStats();
        Game.state = GameState.Playing;
    }

    /// <summary>Steps up the lane and over the section's end; the distance of the run grows with him.</summary>
    protected static void Run(float distance)
    {
        var player = Game.player;
        player.distanceOnSection += distance;
        Game.currentStats!.distance += distance;
        Map.PlayerPathPosition(player.onSection, LanePosition.CenterLane, LanePosition.CenterLane, player.distanceOnSection, 0, out var place, out var progress);
        player.Transform.Position = place;
        if (progress < 1 || !Map.nextSection.Exists())
            return;
        player.onSection = Map.nextSection;
        player.distanceOnSection = 0;
    }

    /// <summary>Begins a run in an area of the game's own map.</summary>
    protected static void Enter(int areaId)
    {
        DefManager.LoadAllDefs(true);
        var map = Game.Def.AdventureMap;
        var zone = map.mapZoneDefs.First(zone => zone.areas.Exists(area => area.id == areaId));
        var area = zone.areas.Find(area => area.id == areaId)!;
        Begin(map, new StartGameParams(StartGameType.MapMode, area.def, area.difficulties[0], area, zone, default));
    }

    protected static void Begin(MapNodesDef map, StartGameParams parameters)
    {
        Game.player = ActorFactory.CreatePlayer();
        Game.currentStartGameParams = parameters;
        Map.SetMap(map, parameters);
        Game.player.onSection = Map.currentSection;
        Run(2);
        CameraController.SnapToPlayer();
    }

    /// <summary>The steps of a run, as far as the road has a part in them.</summary>
    protected static void Steps(int count, float speed = 0)
    {
        for (var i = 0; i < count; i++)
        {
            Clock.BeginStep();
            Map.Tick(StepTime);
            if (speed > 0)
                Run(speed * StepTime);
            Game.UpdateBreakables(StepTime);
            Game.UpdateObstacles(StepTime);
            Game.UpdatePickups(StepTime);
            Game.UpdateProps();
            CameraController.Tick(StepTime);
            AStar.Tick();
            EnviroGenerator.TickParticles(StepTime);
            OrvAnimator.UpdateActiveAnimators(StepTime);
            Routines.Advance(StepTime);
            Game.UpdateGenEffects(StepTime);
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
        GC.SuppressFinalize(this);
    }
}
