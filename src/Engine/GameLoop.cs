namespace Emberway.Engine;

/// <summary>The order of things, from top to bottom.</summary>
public sealed class GameLoop(IGame game)
{
    /// <summary>After a long stall, time is dropped instead of being caught up.</summary>
    const int MostStepsAFrame = 4;

    double owed;

    /// <summary>Runs the steps that the time since the last drawn frame asks for; gives their number.</summary>
    public int Advance(double seconds)
    {
        owed += seconds;
        var steps = 0;
        while (owed >= Clock.StepLength && steps < MostStepsAFrame)
        {
            owed -= Clock.StepLength;
            Step();
            steps++;
        }
        owed = Math.Min(owed, Clock.StepLength);
        return steps;
    }

    public void Step()
    {
        Clock.BeginStep();
        Input.BeginStep();
        game.Tick(Clock.Delta);
        Routines.Advance(Clock.Delta);
        game.LateTick(Clock.Delta);
        UIMotion.Step(Clock.Delta);
        Scene.Sweep();
    }
}
