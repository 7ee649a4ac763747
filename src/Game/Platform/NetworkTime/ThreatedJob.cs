namespace Emberway;

/// <summary>Runs a job on its own thread. A routine that yields it continues when the job has ended.</summary>
/// <typeparam name="T">The job's result.</typeparam>
public sealed class ThreatedJob<T>(ThreatedJob<T>.ThreatedEvent job) : Wait
{
    public delegate T ThreatedEvent(ref bool success);

    Thread? thread;

    /// <summary>Valid when the wait is over.</summary>
    public bool isSuccess { get; private set; } = true;

    public T? data { get; private set; }

    public override bool Poll(float dt)
    {
        if (thread is null)
        {
            thread = new Thread(Run) { IsBackground = true };
            thread.Start();
        }
        return thread.Join(0);
    }

    void Run()
    {
        var success = true;
        try
        {
            data = job(ref success);
        }
        catch (Exception error)
        {
            success = false;
            Log.Error("A job on a thread of its own failed", error);
        }
        isSuccess = success;
    }
}
