using System.Globalization;

namespace Emberway;

/// <summary>
/// A window of the game clock in which something is on: once, or again every week, month or few days. A repeating window is
/// placed around the present day, and anew on the next one. Texts that are no dates make a window that is never on.
/// </summary>
public sealed class ServerTimeSpan
{
    public bool enabled = true;
    public bool reocurring;
    public int reocurDays;
    public bool isWeekly;
    public bool isMonthly;
    public string startTime = "";
    public string endTime = "";

    DateTime placedOn;
    DateTime startDateTime;
    DateTime endDateTime;

    public bool IsActive
    {
        get
        {
            Place();
            return enabled && ServerManager.StartAndEndWithinCurrentTime(startDateTime, endDateTime);
        }
    }

    /// <summary>Of the occurrence that is on, or else of the next one.</summary>
    public DateTime StartDateTime
    {
        get
        {
            Place();
            return startDateTime;
        }
    }

    /// <summary>What repeats is looked for anew each day.</summary>
    void Place()
    {
        if (placedOn != ServerManager.CurrentDateTime.Date)
            Init();
    }

    /// <summary>Zero while it is on; negative once it has begun and is over.</summary>
    public TimeSpan TimeUntil => IsActive ? TimeSpan.Zero : ServerManager.GetTimeSpanUntil(startDateTime);

    public TimeSpan TimeLeft => IsActive ? ServerManager.GetTimeSpanLeft(endDateTime) : TimeSpan.Zero;

    public int StartUnix
    {
        get
        {
            _ = IsActive;
            return ServerManager.GetTimeLeftUnix(startDateTime);
        }
    }

    /// <summary>The end as a Unix time while it is on, else 0.</summary>
    public int TimeLeftUnix => IsActive ? ServerManager.GetTimeLeftUnix(endDateTime) : 0;

    public void Init()
    {
        var now = ServerManager.CurrentDateTime;
        placedOn = now.Date;
        startDateTime = endDateTime = DateTime.MinValue;
        if (!TryParse(startTime, out var start) || !TryParse(endTime, out var end))
            return;
        if (isWeekly)
            (start, end) = (OnWeekday(start, now), OnWeekday(end, now));
        else if (isMonthly)
            (start, end) = (OnDayOfMonth(start, now), OnDayOfMonth(end, now));
        else if (reocurring && now >= start)
            (start, end) = Latest(start, end, now);
        (startDateTime, endDateTime) = (start, end);
    }

    /// <summary>Written the American way, month first, and meant as UTC.</summary>
    static bool TryParse(string text, out DateTime date) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out date);

    /// <summary>The same weekday and time in the week, from Sunday to Saturday, that holds the present day.</summary>
    static DateTime OnWeekday(DateTime date, DateTime now) => now.Date.AddDays(date.DayOfWeek - now.DayOfWeek) + date.TimeOfDay;

    /// <summary>The 31st is the last day of a shorter month.</summary>
    static DateTime OnDayOfMonth(DateTime date, DateTime now)
    {
        var day = Math.Min(date.Day, DateTime.DaysInMonth(now.Year, now.Month));
        return now.Date.AddDays(day - now.Day) + date.TimeOfDay;
    }

    /// <summary>The occurrence that is on, or else the next one.</summary>
    (DateTime Start, DateTime End) Latest(DateTime start, DateTime end, DateTime now)
    {
        reocurDays = Math.Max(1, reocurDays);
        var length = end - start;
        var period = TimeSpan.FromDays(reocurDays);
        start = now.AddTicks(-((now - start).Ticks % period.Ticks));
        if (now > start + length)
            start += period;
        return (start, start + length);
    }
}
