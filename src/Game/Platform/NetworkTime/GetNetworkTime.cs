namespace Emberway;

/// <summary>Waits up to five seconds for an answer from the time server.</summary>
public sealed class GetNetworkTime(UnbiasedTimeServer server) : Wait
{
    const float AbortTime = 5;

    readonly ThreatedJob<ulong> job = new((ref bool success) => server.TryToGetTime(out success));
    double endTime;

    public bool isSuccess { get; private set; }

    /// <summary>Milliseconds since 1900.</summary>
    public ulong time { get; private set; }

    public override bool Poll(float dt)
    {
        if (endTime == 0)
            endTime = Clock.RealTime + AbortTime;
        if (job.Poll(dt))
        {
            (isSuccess, time) = (job.isSuccess, job.data);
            return true;
        }
        // On a timeout the worker thread ends by itself with its socket's timeout, and its result is ignored.
        return Clock.RealTime >= endTime;
    }
}
