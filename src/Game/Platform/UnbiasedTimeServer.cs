namespace Emberway;

/// <summary>The time as a time server told it, carried on by the process's own clock, which nobody can set back.</summary>
public sealed class UnbiasedTimeServer
{
    static UnbiasedTimeServer? instance;

    DateTime lastNetworkTime;
    double arrivedAt;
    int fetchedCount;

    public static UnbiasedTimeServer Instance
    {
        get => instance ??= new UnbiasedTimeServer();
        set => instance = value;
    }

    public static bool IsValid => instance is { fetchedCount: > 0 };

    public DateTime NowUTC => lastNetworkTime.AddSeconds(Clock.RealTime - arrivedAt);

    public void Receive(DateTime networkTime)
    {
        lastNetworkTime = networkTime;
        arrivedAt = Clock.RealTime;
        fetchedCount++;
    }

    [StaticReset]
    public static void Reset() => instance = null;
}
