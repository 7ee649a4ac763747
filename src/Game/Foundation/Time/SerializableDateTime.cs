using System.Globalization;

namespace Emberway;

/// <summary>A date and time of the game's clock, field by field. A new object with day 0 counts as no date.</summary>
public sealed class SerializableDateTime
{
    /// <summary>An invalid date counts as later than all others, so that nothing starts by mistake.</summary>
    static readonly DateTime never = new(9999, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public int year = 2018;
    public Month month = Month.January;
    public int day;
    public int hour;
    public int minute;

    public DateTime ToDateTime => TryParse(out var date) ? date : never;

    public bool Valid() => TryParse(out _);

    bool TryParse(out DateTime date) =>
        DateTime.TryParse(GetDateTimeString(), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out date);

    public string GetDateTimeString() => $"{year}/{month}/{day} {hour}:{minute}:00";

    public string GetDateString() => $"{month} {day}, {year}";
}
