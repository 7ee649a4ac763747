using System.Globalization;

namespace Emberway;

/// <summary>Days on which monsters give twice as much.</summary>
public class BonusEventDef
{
    public BonusEventType type;
    public string startTime = "";
    public string endTime = "";

    /// <summary>Every year on the same days; else only in its own.</summary>
    public bool yearly;

    DateTime startDateTime;
    DateTime endDateTime;

    public void Init() => (startDateTime, endDateTime) = (Parse(startTime), Parse(endTime));

    public bool Active(DateTime now)
    {
        var (start, end) = WindowIn(now);
        return start < now && now < end;
    }

    /// <summary>The window that has begun last, or begins first. One over the turn of a year belongs to the year in which it begins.</summary>
    public (DateTime Start, DateTime End) WindowIn(DateTime now)
    {
        if (!yearly || startDateTime == DateTime.MinValue || now < startDateTime)
            return (startDateTime, endDateTime);
        var years = now.Year - startDateTime.Year;
        if (startDateTime.AddYears(years) > now)
            years--;
        var start = startDateTime.AddYears(years);
        return (start, start + (endDateTime - startDateTime));
    }

    /// <summary>What is no date lies before every real one, so that the event never runs.</summary>
    static DateTime Parse(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date)
            ? date
            : DateTime.MinValue;
}
