using System.Collections;

namespace Emberway.Engine;

/// <summary>A running routine: a handle to stop it, to check whether it is running, or to wait for its end by yielding it.</summary>
public sealed class Routine
{
    readonly Stack<IEnumerator> frames = new(2);
    object? waitingFor;
    bool advancing;

    internal Routine(IEnumerator steps, SceneObject? owner, RoutineScope scope)
    {
        frames.Push(steps);
        Owner = owner;
        Scope = scope;
    }

    public SceneObject? Owner { get; }

    public RoutineScope Scope { get; }

    public bool Running { get; private set; } = true;

    /// <summary>Stops the routine. When called from inside, the current step continues to its next yield, and the routine is never resumed.</summary>
    public void Stop()
    {
        if (!Running)
            return;
        Running = false;
        if (!advancing)
            DisposeFrames();
    }

    internal void Advance(float dt)
    {
        if (!Running || advancing)
            return;
        advancing = true;
        try
        {
            if (Ready(dt))
                Run();
        }
        catch (Exception error)
        {
            Running = false;
            Log.Error($"A routine failed: {frames.LastOrDefault()}", error);
        }
        advancing = false;
        if (!Running)
            DisposeFrames();
    }

    bool Ready(float dt) =>
        waitingFor switch
        {
            null => true,
            Wait wait => wait.Poll(dt),
            Routine other => !other.Running,
            _ => throw new InvalidOperationException($"A routine can't wait for {waitingFor.GetType().Name}"),
        };

    void Run()
    {
        waitingFor = null;
        var entered = false;
        while (Running)
        {
            var top = frames.Peek();
            if (top.MoveNext())
            {
                if (top.Current is IEnumerator nested)
                {
                    frames.Push(nested);
                    entered = true;
                    continue;
                }
                waitingFor = top.Current;
                (waitingFor as Wait)?.Poll(0);
                return;
            }
            frames.Pop();
            if (frames.Count == 0)
                Running = false;
            // An inner iterator that ends without waiting still takes a step, so that a loop around it can't hang the game.
            else if (entered)
                return;
        }
    }

    void DisposeFrames()
    {
        while (frames.TryPop(out var frame))
            (frame as IDisposable)?.Dispose();
    }
}
