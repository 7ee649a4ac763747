namespace Emberway.Engine;

/// <summary>The order of work in a step, from top to bottom.</summary>
public sealed class GameLoop(IGame game)
{
    /// <summary>After a long stall, time is dropped instead of being caught up.</summary>
    const int MostStepsAFrame = 4;

    double owed;
    float hurried;
    int usual;

    /// <summary>
    /// Runs the steps for the time since the last drawn frame, and returns their number. The number stays the same as in the previous frame while
    /// that is roughly right, since one step too few followed by one too many would be visible as a jerk. With <see cref="Clock.Scale"/>, a
    /// developer's setting, each step is run that many times.
    /// </summary>
    public int Advance(double seconds)
    {
        Clock.BeginFrame();
        owed += seconds / Clock.StepLength;
        if (Math.Abs(owed - usual) >= 0.75)
            usual = Math.Clamp((int)Math.Round(owed), 0, MostStepsAFrame);
        var steps = usual;
        for (var i = 0; i < steps; i++)
        {
            for (hurried += Clock.Scale; hurried >= 1; hurried--)
                Step();
        }
        owed = Math.Min(owed - steps, 1);
        return steps;
    }

    public void Step()
    {
        Clock.BeginStep();
        Input.BeginStep();
        SoundSource.Advance(Clock.UnscaledDelta);
        UIBackKey.Step();
        UIPointer.Step();
        game.Tick(Clock.Delta);
        Routines.Advance(Clock.Delta);
        game.LateTick(Clock.Delta);
        UIMotion.Step(Clock.Delta);
        Scene.Sweep();
    }
}
