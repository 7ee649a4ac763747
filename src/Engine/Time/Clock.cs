using System.Diagnostics;

namespace Emberway.Engine;

/// <summary>The game's clocks. Steps last 1/60 s whatever the display does; <see cref="Scale"/> is for developer tools only.</summary>
public static class Clock
{
    public const float StepLength = 1 / 60f;

    static float scale = 1;
    static Func<double> realTime = DefaultRealTime();
    static Func<DateTime> utcNow = () => DateTime.UtcNow;

    /// <summary>The length of the current step in seconds of game time.</summary>
    public static float Delta => StepLength;

    /// <summary>The real time in seconds that the step represents.</summary>
    public static float UnscaledDelta => StepLength / scale;

    /// <summary>How many steps run in the time of one. The steps don't get longer, so that fast objects can't pass through walls.</summary>
    public static float Scale
    {
        get => scale;
        set => scale = MathF.Max(value, 1);
    }

    /// <summary>The number of frames drawn since the start.</summary>
    public static long Frames { get; private set; }

    /// <summary>Seconds of game time since the start, added up step by step.</summary>
    public static double Time { get; private set; }

    public static long Steps { get; private set; }

    /// <summary>Seconds since the process began; it also advances during a step.</summary>
    public static double RealTime => realTime();

    public static DateTime UtcNow => utcNow();

    public static void BeginFrame() => Frames++;

    public static void BeginStep()
    {
        Time += Delta;
        Steps++;
    }

    /// <summary>Replaces the clocks, for tests and scripted games; null restores the machine's clocks.</summary>
    public static void Use(Func<double>? real, Func<DateTime>? utc)
    {
        realTime = real ?? DefaultRealTime();
        utcNow = utc ?? (() => DateTime.UtcNow);
    }

    /// <summary>
    /// Makes all clocks follow the steps, for games that run faster than real time without a display: every wait ends at the right step, and runs are
    /// repeatable.
    /// </summary>
    public static void FollowSteps(DateTime start) => Use(() => Steps * (double)StepLength, () => start.AddSeconds(Steps * (double)StepLength));

    public static void Reset()
    {
        Scale = 1;
        Time = 0;
        Steps = Frames = 0;
        Use(null, null);
    }

    static Func<double> DefaultRealTime()
    {
        var watch = Stopwatch.StartNew();
        return () => watch.Elapsed.TotalSeconds;
    }
}
