namespace Emberway;

/// <summary>Routines that belong to the controller: they outlive the object that started them.</summary>
public sealed partial class Game
{
    public static Routine StartCR(IEnumerator routine) => Routines.Start(routine);

    /// <param name="startDelay">Seconds before it begins; a paused run doesn't count them.</param>
    public static Routine StartCR(IEnumerator routine, Action? onFinish, float startDelay = 0) => StartCR(StartCRCallback(routine, onFinish, startDelay));

    public static Routine Run(IEnumerator routine) => Routines.Start(routine);

    /// <summary>A routine of the run in progress: the clean-up of the scene ends it.</summary>
    public static Routine StartRunCR(IEnumerator routine) => Routines.Start(routine, null, RoutineScope.Run);

    public static void StopCR(Routine? handle) => handle?.Stop();

    /// <summary>Stops the routine of a stored handle and forgets it.</summary>
    public static void StopCR(ref Routine? handle)
    {
        handle?.Stop();
        handle = null;
    }

    /// <summary>Stops them all and empties the list.</summary>
    public static void StopCRs(List<Routine> handles)
    {
        foreach (var handle in handles)
            handle.Stop();
        handles.Clear();
    }

    /// <summary>Calls the action after that many seconds; at once, inside this call, for 0 or less.</summary>
    public static Routine? DelayedFunction(Action action, float seconds) => Routines.After(seconds, action);

    /// <summary>The same on the clock of the run: a pause doesn't count, and the run's end is the end of it.</summary>
    public static Routine? DelayedInRun(Action action, float seconds)
    {
        if (seconds > 0)
            return StartRunCR(AfterRunTime(action, seconds));
        action();
        return null;
    }

    static IEnumerator AfterRunTime(Action action, float seconds)
    {
        yield return Wait.SecondsWhile(seconds, NotPaused);
        action();
    }

    public static Routine RunNextFrame(Action action) => Routines.NextStep(action);

    /// <summary>Runs the code once a step, from its start on, until the condition fails.</summary>
    public static IEnumerator RunCodeWhileCR(Action code, Func<bool> condition)
    {
        while (condition())
        {
            code();
            yield return null;
        }
    }

    static IEnumerator StartCRCallback(IEnumerator routine, Action? onFinish, float startDelay)
    {
        if (startDelay > 0)
            yield return new WaitUntil(startDelay, NotPaused);
        yield return StartCR(routine);
        onFinish?.Invoke();
    }
}
