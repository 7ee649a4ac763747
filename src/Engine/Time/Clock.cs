using System.Diagnostics;

namespace Emberway.Engine;

/// <summary>
/// The clocks that everybody reads. Steps last 1/60 s whatever the display does; <see cref="Scale"/> is for developer tools only.
/// </summary>
public static class Clock
{
    public const float StepLength = 1 / 60f;

    static float scale = 1;
    static Func<double> realTime = DefaultRealTime();
    static Func<DateTime> utcNow = () => DateTime.UtcNow;

    /// <summary>Length of the running step in seconds of the game.</summary>
    public static float Delta => StepLength;

    /// <summary>Seconds of real time that the step stands for.</summary>
    public static float UnscaledDelta => StepLength / scale;

    /// <summary>How many steps run in the time of one. None of them gets longer, so that nothing flies through a wall.</summary>
    public static float Scale
    {
        get => scale;
        set => scale = MathF.Max(value, 1);
    }

    /// <summary>Frames drawn since the start.</summary>
    public static long Frames { get; private set; }

    /// <summary>Seconds of the game since the start, summed up step by step.</summary>
    public static double Time { get; private set; }

    public static long Steps { get; private set; }

    /// <summary>Seconds since the process began, running on between steps.</summary>
    public static double RealTime => realTime();

    public static DateTime UtcNow => utcNow();

    public static void BeginFrame() => Frames++;

    public static void BeginStep()
    {
        Time += Delta;
        Steps++;
    }

    /// <summary>Tests and the scripted player put their own clocks in; null gives the machine's back.</summary>
    public static void Use(Func<double>? real, Func<DateTime>? utc)
    {
        realTime = real ?? DefaultRealTime();
        utcNow = utc ?? (() => DateTime.UtcNow);
    }

    /// <summary>
    /// Makes all clocks go by steps, for games that run faster than life without anybody watching: every wait is over when it
    /// would be, and a run repeats itself.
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
