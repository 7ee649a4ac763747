using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Emberway;

/// <summary>Measures how long named samples take. Samples can be nested; the innermost one ends first.</summary>
public sealed class BenchIt
{
    static readonly Stack<BenchIt> benchStack = [];

    readonly Stopwatch watch = Stopwatch.StartNew();

    BenchIt(string name) => SampleName = name;

    /// <summary>All samples in the order in which they began.</summary>
    public static List<BenchIt> BenchList { get; } = [];

    /// <summary>Writes each beginning and end of a sample into the log; on for developers.</summary>
    public static bool IsManualLog { get; set; }

    /// <summary>The report contains only samples whose names begin with this prefix.</summary>
    public static string TagPrefix { get; set; } = "";

    public string SampleName { get; }

    public TimeSpan Elapsed => watch.Elapsed;

    public static void Begin(string sampleName)
    {
        Log("BEGIN:" + sampleName);
        var sample = new BenchIt(sampleName);
        benchStack.Push(sample);
        BenchList.Add(sample);
    }

    public static void End()
    {
        if (!benchStack.TryPop(out var sample))
            return;
        sample.watch.Stop();
        Log("END:" + sample.SampleName);
    }

    /// <summary>Measures one call.</summary>
    public static void Time(string sampleName, Action step)
    {
        Begin(sampleName);
        step();
        End();
    }

    /// <summary>Begins a sample that is named after the calling method and its callers.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void Function() => Begin(GetFunctionName());

    /// <summary>The names of the calling functions, from the inside out.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetFunctionName() => string.Join('.', GetCallStack(2, fileInfo: false).Select(frame => frame.GetMethod()?.Name));

    [MethodImpl(MethodImplOptions.NoInlining)]
    public static StackFrame[] GetCallStack(int skipFrames, bool fileInfo) => new StackTrace(skipFrames + 1, fileInfo).GetFrames();

    public static void Log(object message)
    {
        if (IsManualLog)
            Engine.Log.Info($"{message}");
    }

    /// <summary>All samples with the prefix, one per line, the longest first.</summary>
    public static string LogOrderedBenches() =>
        string.Concat(
            BenchList
                .Select(sample => (sample.SampleName, sample.Elapsed, Line: $"{sample}\n"))
                .Where(sample => sample.SampleName.StartsWith(TagPrefix, StringComparison.Ordinal))
                .OrderByDescending(sample => sample.Elapsed)
                .Select(sample => sample.Line)
        );

    [StaticReset]
    public static void Reset()
    {
        benchStack.Clear();
        BenchList.Clear();
        (IsManualLog, TagPrefix) = (false, "");
    }

    public override string ToString() => FormattableString.Invariant($"Sample `{SampleName}` Time {Elapsed.TotalSeconds:0.000000}s");
}
