using System.Globalization;

namespace Emberway;

/// <summary>Remaining times as text for the player.</summary>
public static class TimeSpanExtension
{
    const int DaysAYear = 365;

    /// <summary>At most two units: "2d 5h", "1h 07m", "42s".</summary>
    public static string ToCondensedHMSLeftString(this TimeSpan ts)
    {
        var hours = (int)ts.TotalHours;
        if (ts.Days >= 1)
            return Days(ts.Days) + " " + AfterDays(hours - 24 * ts.Days, ts.Minutes);
        if (hours < 1)
            return UnderAnHour(ts);
        // A started minute counts as a full one, and the sixtieth makes an hour.
        var (wholeHours, minutes) = Math.DivRem(60 * hours + ts.Minutes + (ts.Seconds > 0 ? 1 : 0), 60);
        return minutes < 1 ? Hours(wholeHours) : Hours(wholeHours) + " " + Minutes(minutes, "00");
    }

    static string AfterDays(int hours, int minutes)
    {
        if (hours >= 1)
            return Hours(hours);
        return minutes >= 1 ? " " + Minutes(minutes, "00") : "";
    }

    static string UnderAnHour(TimeSpan ts)
    {
        var seconds = Unit("ui_common_seconds", "{TIME}", ts.Seconds);
        if (ts.Minutes < 1)
            return seconds;
        return ts.Seconds < 1 ? Minutes(ts.Minutes, "00") : Minutes(ts.Minutes, "00") + " " + seconds;
    }

    /// <summary>In the form of a clock: "1:02:03", "5:07", "0:42".</summary>
    public static string ToHMSTimeLeftString(this TimeSpan ts)
    {
        if (ts < TimeSpan.Zero)
            return "00";
        var hours = (int)ts.TotalHours;
        return hours >= 1 ? $"{hours}:{ts.Minutes:00}:{ts.Seconds:00}" : $"{ts.Minutes}:{ts.Seconds:00}";
    }

    /// <summary>Only the largest unit; years are followed by days.</summary>
    public static string LocalizedFormattedSpan(this TimeSpan ts)
    {
        if (ts.TotalDays > DaysAYear)
        {
            var rest = ts.TotalDays % DaysAYear;
            var years = Unit("ui_common_years_short", "{YEARS}", (int)Math.Round((ts.TotalDays - rest) / DaysAYear));
            return rest > 1 ? years + " " + Days((int)rest) : years;
        }
        if (ts.TotalDays >= 1)
            return Days((int)ts.TotalDays);
        if (ts.TotalHours >= 1)
            return Hours((int)ts.TotalHours);
        return ts.TotalMinutes >= 1 ? Minutes((int)ts.TotalMinutes, "0") : LocalizationManager.GetText("ui_common_less_than_aminute");
    }

    static string Days(int days) => Unit("ui_common_days_short", "{DAYS}", days);

    static string Hours(int hours) => Unit("ui_common_hours_short", "{HOURS}", hours);

    static string Minutes(int minutes, string format) => Unit("ui_common_minutes_short", "{MINUTES}", minutes, format);

    static string Unit(string token, string placeholder, int value, string format = "0") =>
        LocalizationManager.GetText(token).Replace(placeholder, value.ToString(format, CultureInfo.InvariantCulture));
}
