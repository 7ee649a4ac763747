using System.Globalization;

namespace Emberway;

public class BonusEventDef
{
    public BonusEventType type;
    public string startTime = "";
    public string endTime = "";

    DateTime startDateTime;
    DateTime endDateTime;

    public void Init() => (startDateTime, endDateTime) = (Parse(startTime), Parse(endTime));

    public bool Active(DateTime now) => startDateTime < now && now < endDateTime;

    /// <summary>What is no date lies before every real one, so that the event never runs.</summary>
    static DateTime Parse(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date)
            ? date
            : DateTime.MinValue;
}
