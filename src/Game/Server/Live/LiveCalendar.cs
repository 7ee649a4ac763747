using System.Globalization;

namespace Emberway;

/// <summary>
/// What goes on when, for years, without anybody editing a file. Time is cut into periods that are counted from a fixed day, and what
/// stands in a list takes turns. The same date always gives the same answer.
/// </summary>
public sealed class LiveCalendar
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

    // What the calendar tells of the days: the raid or its event, the rush that is open, and whatever pays more than usual.

    const int IdsAPeriod = 10;

    /// <summary>Hours from the beginning of a period to that of its bonus.</summary>
    public int bonusAfterHours;

    public int bonusHours;

    /// <summary>One a period. They lack their time only.</summary>
    public LiveOps.TimedSettings[] bonuses = [];

    /// <summary>What comes with each kind of news, once for each piece.</summary>
    public RewardDef[] raidGifts = [];

    public RewardDef[] eventGifts = [];
    public RewardDef[] rushGifts = [];

    /// <summary>Which piece of news of its period it is. The numbers are part of ids that players' profiles remember.</summary>
    enum NewsKind
    {
        Raid = 0,
        Event = 1,
        Bonus = 2,
        Festival = 3,

        /// <summary>And those after it, a rush each.</summary>
        Rush = 4,
    }

    void AddBonus(LiveOps today, Period period)
    {
        var bonus = period.Pick(bonuses);
        var start = period.Start.AddHours(bonusAfterHours);
        (bonus.id, bonus.enabled, bonus.timeSpan) = (period.Number, true, Span(start, start.AddHours(bonusHours)));
        today.timedSettings.Add(bonus);
        today.newsPosts.Add(Tell(NewsKind.Bonus, period, bonus.timeSpan, "bonus", TokenOf(bonus), []));
    }

    static string TokenOf(LiveOps.TimedSettings bonus) =>
        bonus.useEnergyCostModifier ? "news_bonus_energy"
        : bonus.goldMult > 0 ? "news_bonus_gold"
        : "news_bonus_xp";

    void AddNews(LiveOps today, Period period, DateTime now)
    {
        // The raid may be that of the next period already, and is told of when it begins.
        if (today.raid is { timeSpan.IsActive: true } raid)
            today.newsPosts.Add(
                raid.specialEvent is [{ } festival, ..]
                    ? Tell(NewsKind.Event, period, raid.timeSpan, "event", festival.nameToken, eventGifts)
                    : Tell(NewsKind.Raid, period, raid.timeSpan, "raid", $"raid_name_{raid.raidId}", raidGifts)
            );
        var rushes = DefManager.rushDefFile.rushDefs;
        for (var i = 0; i < rushes.Length; i++)
        {
            if (rushes[i].timeSpan is { IsActive: true } open)
                today.newsPosts.Add(Tell(NewsKind.Rush + i, PeriodAt(open.StartDateTime), open, "rush", $"area_name_{(int)rushes[i].rushId}", rushGifts));
        }
        if (Game.bonusEvents.defs.Find(bonus => bonus.Active(now)) is { } yearly)
        {
            var (start, end) = yearly.WindowIn(now);
            var token = yearly.type >= BonusEventType.DoubleXPGlobal ? "news_bonus_xp" : "news_bonus_gold";
            today.newsPosts.Add(Tell(NewsKind.Festival, PeriodAt(start), Span(start, end), "festival", token, []));
        }
    }

    static LiveOps.NewsPost Tell(NewsKind kind, Period period, ServerTimeSpan span, string template, string nameToken, RewardDef[] gifts) =>
        new()
        {
            id = NewsGifts.FirstOfCalendar + period.Number * IdsAPeriod + (int)kind,
            enabled = true,
            showTimeLeft = true,
            timeSpan = span,
            text = [],
            titleToken = $"news_{template}_title",
            bodyToken = $"news_{template}_body",
            nameToken = nameToken,
            rewards = [.. gifts],
        };

    // Now and then support sends a gift to everybody who plays.

    /// <summary>Keeps the numbers of seasons above 0, which means none.</summary>
    const int FirstSeason = 1000;

    public int periodsASeason;
    public SupportGiftData[] supportGifts = [];

    /// <summary>Once a season, also when the clock is set back. It is booked with the save that the gift itself brings.</summary>
    public static SupportGiftData[] TakeSupportGifts(DateTime now)
    {
        if (PlatformManager.saveData?.playerData.localServer is not { } memory)
            return [];
        var calendar = Read<LiveCalendar>(Turns);
        var season = FirstSeason + (int)Math.Floor((double)calendar.PeriodAt(now).Number / calendar.periodsASeason);
        // A season further ahead than the next one was booked by a clock that was wrong.
        var startsAnew = memory.supportSeason == 0 || memory.supportSeason > season + 1;
        if (season <= memory.supportSeason && !startsAnew)
            return [];
        memory.supportSeason = season;
        return startsAnew ? [] : [calendar.supportGifts[season % calendar.supportGifts.Length]];
    }
}
