using System.Diagnostics;

namespace Emberway;

/// <summary>Samples of how long things take. They nest; the innermost open one ends first. Developers read them in their log.</summary>
public sealed class BenchIt
{
    static readonly Stack<BenchIt> benchStack = [];

    readonly Stopwatch watch = Stopwatch.StartNew();

    BenchIt(string name) => SampleName = name;

    /// <summary>Every sample so far, in the order in which they began.</summary>
    public static List<BenchIt> BenchList { get; } = [];

    public string SampleName { get; }

    public TimeSpan Elapsed => watch.Elapsed;

    public static void Begin(string sampleName)
    {
        Note("BEGIN:" + sampleName);
        var sample = new BenchIt(sampleName);
        benchStack.Push(sample);
        BenchList.Add(sample);
    }

    public static void End()
    {
        if (!benchStack.TryPop(out var sample))
            return;
        sample.watch.Stop();
        Note("END:" + sample.SampleName);
    }

    static void Note(string line)
    {
        if (ScreenDebug.IsDeveloper)
            Log.Info(line);
    }

    /// <summary>The samples whose names begin like that, the longest first, a line each.</summary>
    public static string OrderedBenches(string tagPrefix = "") =>
        string.Concat(
            BenchList
                .Select(sample => (sample.SampleName, sample.Elapsed, Line: $"{sample}\n"))
                .Where(sample => sample.SampleName.StartsWith(tagPrefix, StringComparison.Ordinal))
                .OrderByDescending(sample => sample.Elapsed)
                .Select(sample => sample.Line)
        );

    [StaticReset]
    public static void Reset()
    {
        benchStack.Clear();
        BenchList.Clear();
    }

    public override string ToString() => FormattableString.Invariant($"Sample `{SampleName}` Time {Elapsed.TotalSeconds:0.000000}s");
}
