namespace Emberway;

/// <summary>The game clock: whole seconds since 1970, from a time server once one has answered, else from the device.</summary>
public static partial class ServerManager
{
    public static int CurrentUnixTime => Seconds(CurrentDateTime - DateTime.UnixEpoch);

    public static DateTime CurrentDateTime => UnbiasedTimeServer.IsValid ? UnbiasedTimeServer.Instance.NowUTC : Clock.UtcNow;

    public static bool StartAndEndWithinCurrentTime(DateTime start, DateTime end)
    {
        var now = CurrentUnixTime;
        return GetTimeLeftUnix(start) < now && GetTimeLeftUnix(end) > now;
    }

    public static TimeSpan GetTimeSpanLeft(DateTime end) => GetTimeSpanUntil(GetTimeLeftUnix(end));

    /// <summary>Negative when the moment has passed.</summary>
    public static TimeSpan GetTimeSpanUntil(int unixTimestamp) => TimeSpan.FromSeconds((long)unixTimestamp - CurrentUnixTime);

    public static TimeSpan GetTimeSpanUntil(DateTime start) => start - CurrentDateTime;

    /// <summary>The end itself as a Unix time, for records that keep whole seconds.</summary>
    public static int GetTimeLeftUnix(DateTime end) => Seconds(end - DateTime.UnixEpoch);

    public static int GetSecondsUntil(int unixTimestamp) => unixTimestamp - CurrentUnixTime;

    public static TimeSpan GetTimeSpanFrom(int unixTimestamp) => TimeSpan.FromSeconds((long)CurrentUnixTime - unixTimestamp);

    static int Seconds(TimeSpan span) => (int)Math.Clamp(span.TotalSeconds, int.MinValue, int.MaxValue);
}
