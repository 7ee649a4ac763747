namespace Emberway;

/// <summary>Routines that belong to the controller: they outlive the object that started them.</summary>
public sealed partial class Game
{
    public static Routine StartCR(IEnumerator routine) => Routines.Start(routine);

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

    /// <summary>Calls the action after that many seconds; at once, inside this call, for 0 or less.</summary>
    public static Routine? DelayedFunction(Action action, float seconds) => Routines.After(seconds, action);

    public static Routine RunNextFrame(Action action) => Routines.NextStep(action);
}
