using System.Diagnostics;

namespace Emberway;

/// <summary>
/// A stopwatch for one block of code: <c>using (Bench.Begin("Block", showLog: true))</c>. A block inside another takes over the stopwatch.
/// </summary>
public sealed class Bench : IDisposable
{
    static readonly Bench bench = new();
    static readonly Stopwatch stopwatch = new();
    static string name = "";
    static bool debugLog;

    /// <summary>The results of the last block as text.</summary>
    public static string results = "";

    public static TimeSpan lastTimeSpan;

    /// <param name="showLog">Writes the time into the log for developers.</param>
    public static Bench Begin(string name, bool showLog)
    {
        (Bench.name, debugLog) = (name, showLog);
        stopwatch.Restart();
        return bench;
    }

    public void Dispose()
    {
        stopwatch.Stop();
        lastTimeSpan = stopwatch.Elapsed;
        results = Describe(name, lastTimeSpan);
        if (debugLog)
            BenchIt.Log(results);
    }

    /// <summary>The milliseconds are the total time.</summary>
    public static string Describe(string name, TimeSpan time) =>
        FormattableString.Invariant($"[BENCH ({name})] ==> Min: {time.Minutes} Sec: {time.Seconds} Ms: {time.TotalMilliseconds}");

    [StaticReset]
    public static void Reset()
    {
        stopwatch.Reset();
        (name, results, debugLog, lastTimeSpan) = ("", "", false, default);
    }
}
