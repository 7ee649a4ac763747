namespace Emberway.Engine;

/// <summary>The order of things, from top to bottom.</summary>
public sealed class GameLoop(IGame game)
{
    /// <summary>After a long stall, time is dropped instead of being caught up.</summary>
    const int MostStepsAFrame = 4;

    double owed;

    /// <summary>
    /// Runs the steps that the time since the last drawn frame asks for; gives their number. Frames that last about a step
    /// bring exactly one each, though no two are equally long: a step too few and then one too many would be seen as a jerk.
    /// </summary>
    public int Advance(double seconds)
    {
        owed += seconds / Clock.StepLength;
        var steps = owed is > 0.25 and < 1.75 ? 1 : Math.Clamp((int)Math.Round(owed), 0, MostStepsAFrame);
        for (var i = 0; i < steps; i++)
            Step();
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
