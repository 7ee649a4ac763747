using System.Collections;

namespace Emberway.Engine;

/// <summary>
/// The scheduler of routines. Starting a routine runs it to its first wait inside the call; after that it is resumed once a step, in the order of
/// starting. It ends when its owner is deactivated, when its scope ends, when it is stopped, or when it throws.
/// </summary>
public static class Routines
{
    static readonly List<Routine> running = [];

    public static int Count => running.Count;

    /// <summary>While true, no routine is resumed, because an advert covers the game.</summary>
    public static bool Frozen { get; set; }

    public static Routine Start(IEnumerator steps, SceneObject? owner = null, RoutineScope scope = RoutineScope.App)
    {
        var routine = new Routine(steps, owner, scope);
        if (owner is not null && !owner.ActiveInTree)
        {
            Log.Warning($"{owner.Name} is inactive and can't start {steps.GetType().Name}");
            routine.Stop();
            return routine;
        }
        routine.Advance(0);
        if (routine.Running)
            running.Add(routine);
        return routine;
    }

    /// <summary>Runs the action after that many seconds; at once, inside this call, for 0 or less.</summary>
    public static Routine? After(float seconds, Action action, SceneObject? owner = null, RoutineScope scope = RoutineScope.App)
    {
        if (seconds > 0)
            return Start(Delayed(Wait.Seconds(seconds), action), owner, scope);
        action();
        return null;
    }

    public static Routine NextStep(Action action, SceneObject? owner = null, RoutineScope scope = RoutineScope.App) =>
        Start(Delayed(null, action), owner, scope);

    static IEnumerator Delayed(Wait? wait, Action action)
    {
        yield return wait;
        action();
    }

    public static void StopAll(SceneObject owner)
    {
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].Owner == owner)
                running[i].Stop();
        }
    }

    public static void StopScope(RoutineScope scope)
    {
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i].Scope == scope)
                running[i].Stop();
        }
    }

    /// <summary>
    /// Called once a step. Routines that are started meanwhile have already run their first step, and are resumed from the next step on.
    /// </summary>
    public static void Advance(float dt)
    {
        if (Frozen)
            return;
        var count = running.Count;
        for (var i = 0; i < count; i++)
            running[i].Advance(dt);
        running.RemoveAll(static routine => !routine.Running);
    }

    public static void Reset()
    {
        foreach (var routine in running.ToArray())
            routine.Stop();
        running.Clear();
        Frozen = false;
    }
}
