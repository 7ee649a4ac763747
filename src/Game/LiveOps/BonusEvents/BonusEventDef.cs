using System.Globalization;

namespace Emberway;

/// <summary>A period in which monsters give double rewards.</summary>
public class BonusEventDef
{
    public BonusEventType type;
    public string startTime = "";
    public string endTime = "";

    /// <summary>The event is repeated on the same days every year.</summary>
    public bool yearly;

    DateTime startDateTime;
    DateTime endDateTime;

    public void Init() => (startDateTime, endDateTime) = (Parse(startTime), Parse(endTime));

    public bool Active(DateTime now)
    {
        var (start, end) = WindowIn(now);
        return start < now && now < end;
    }

    /// <summary>
    /// The period that began most recently, or the first one when none has begun. A period that includes the new year belongs to the year in which it
    /// begins.
    /// </summary>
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

    /// <summary>An invalid date becomes the earliest possible one, so that the event never runs.</summary>
    static DateTime Parse(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date)
            ? date
            : DateTime.MinValue;
}
