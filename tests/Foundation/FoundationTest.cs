using Emberway.Engine;

namespace Emberway.Tests.Foundation;

/// <summary>Runs routines step by step, collects errors, and cleans up afterwards.</summary>
public abstract class FoundationTest : IDisposable
{
    protected readonly List<string> complaints = [];

    protected FoundationTest() => Log.Written += Note;

    void Note(LogLevel level, string message)
    {
        if (level >= LogLevel.Warning)
            complaints.Add(message);
    }

    protected static void Steps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Clock.BeginStep();
            Routines.Advance(Clock.Delta);
            Scene.Sweep();
        }
    }

    protected static SceneObject MakeTemplate(string xml) => Template.Parse("test", xml).Prototype;

    public virtual void Dispose()
    {
        Log.Written -= Note;
        Launcher.Stop();
        GC.SuppressFinalize(this);
    }
}
