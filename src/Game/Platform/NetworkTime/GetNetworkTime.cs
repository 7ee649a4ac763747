namespace Emberway;

/// <summary>Waits for one answer of the time server, at most five seconds.</summary>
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
        // The thread ends by itself when its socket gives up, and nobody reads what it brings.
        return Clock.RealTime >= endTime;
    }
}
