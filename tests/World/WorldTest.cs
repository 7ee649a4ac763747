using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.World;

/// <summary>The game's content with a camera and a hero, and the steps of a run.</summary>
public abstract class WorldTest : IDisposable
{
    protected readonly List<string> complaints = [];

    protected WorldTest()
    {
        Log.Written += Note;
        GameContent.Open();
        Rng.Seed(7);
        var camera = new SceneObject("Camera");
        camera.Transform.Position = new Vector3(0, 0, -10);
        camera.Add<Camera>();
        camera.Add<CameraController>();
        Game.state = GameState.Playing;
        Game.currentStats = new GameStats();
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
