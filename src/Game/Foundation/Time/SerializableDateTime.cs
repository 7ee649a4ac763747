using System.Globalization;

namespace Emberway;

/// <summary>A date and time of the game clock, field by field. As it is made, with day 0, it is none yet.</summary>
public sealed class SerializableDateTime
{
    /// <summary>What is no date lies after every real one, so that nothing begins by mistake.</summary>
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
