using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Emberway;

/// <summary>Samples of how long things take. They nest; the innermost open one ends first.</summary>
public sealed class BenchIt
{
    static readonly Stack<BenchIt> benchStack = [];

    readonly Stopwatch watch = Stopwatch.StartNew();

    BenchIt(string name) => SampleName = name;

    /// <summary>Every sample so far, in the order in which they began.</summary>
    public static List<BenchIt> BenchList { get; } = [];

    /// <summary>Each beginning and end is written into the log; on for developers.</summary>
    public static bool IsManualLog { get; set; }

    /// <summary>The report leaves out all samples whose names begin otherwise.</summary>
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

    /// <summary>A sample around one step.</summary>
    public static void Time(string sampleName, Action step)
    {
        Begin(sampleName);
        step();
        End();
    }

    /// <summary>Begins a sample that is called like the method that asks for it, and all that have led there.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void Function() => Begin(GetFunctionName());

    /// <summary>The calling functions, from the caller's caller outwards.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static string GetFunctionName() => string.Join('.', GetCallStack(2, fileInfo: false).Select(frame => frame.GetMethod()?.Name));

    [MethodImpl(MethodImplOptions.NoInlining)]
    public static StackFrame[] GetCallStack(int skipFrames, bool fileInfo) => new StackTrace(skipFrames + 1, fileInfo).GetFrames();

    public static void Log(object message)
    {
        if (IsManualLog)
            Engine.Log.Info($"{message}");
    }

    /// <summary>Every sample with the wanted beginning, the longest first, a line each.</summary>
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
