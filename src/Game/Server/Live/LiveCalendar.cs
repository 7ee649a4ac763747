using System.Globalization;

namespace Emberway;

/// <summary>
/// What goes on when, for years, without anybody editing a file. Time is cut into periods that are counted from a fixed day, and what
/// stands in a list takes turns. The same date always gives the same answer.
/// </summary>
public sealed partial class LiveCalendar
{
    const string Always = "server/LiveOps.json";
    const string Turns = "server/LiveCalendar.json";

    /// <summary>The first period begins here, UTC. Others lie before it as well as after.</summary>
    public string firstDay = "";

    public int periodDays;

    /// <summary>The rest of the period is quiet, and the next raid is announced.</summary>
    public int raidHours;

    /// <summary>One a period. They lack their time only.</summary>
    public LiveOps.Raid[] raids = [];

    /// <summary>A stretch of the calendar. Its number makes ids that never come again.</summary>
    public readonly record struct Period(int Number, DateTime Start, DateTime End)
    {
        /// <summary>Whose turn it is.</summary>
        public T Pick<T>(IReadOnlyList<T> turns) => turns[(Number % turns.Count + turns.Count) % turns.Count];
    }

    /// <summary>All that the server tells at that moment.</summary>
    public static LiveOps At(DateTime now)
    {
        var calendar = Read<LiveCalendar>(Turns);
        var today = Read<LiveOps>(Always);
        var period = calendar.PeriodAt(now);
        today.raid = calendar.GetRaid(period, now);
        calendar.AddBonus(today, period);
        calendar.AddNews(today, period, now);
        return today;
    }

    /// <summary>Each call makes records of its own: what is sent may be changed.</summary>
    static T Read<T>(string file)
        where T : class, new() => Json.Read<T>(Resources.ReadText(file) ?? throw new ContentException(file, 0, "the file is missing"), file);

    Period PeriodAt(DateTime now)
    {
        var first = DateTime.Parse(firstDay, CultureInfo.InvariantCulture);
        return PeriodOf((int)Math.Floor((now - first).TotalDays / periodDays));
    }

    Period PeriodOf(int number)
    {
        var start = DateTime.Parse(firstDay, CultureInfo.InvariantCulture).AddDays(number * periodDays);
        return new(number, start, start.AddDays(periodDays));
    }

    /// <summary>The running one; once it is over, the next.</summary>
    LiveOps.Raid GetRaid(Period period, DateTime now)
    {
        if (now >= period.Start.AddHours(raidHours))
            period = PeriodOf(period.Number + 1);
        var raid = period.Pick(raids);
        (raid.id, raid.enabled) = (period.Number, true);
        raid.timeSpan = Span(period.Start, period.Start.AddHours(raidHours));
        return raid;
    }

    /// <summary>The same moments always make the same texts: some records are known by them.</summary>
    public static ServerTimeSpan Span(DateTime start, DateTime end) => new() { startTime = Write(start), endTime = Write(end) };

    static string Write(DateTime moment) => moment.ToString("M/d/yyyy HH:mm", CultureInfo.InvariantCulture);
}
