namespace Emberway;

/// <summary>What the calendar tells of the days: the raid or its event, the rush that is open, and whatever pays more than usual.</summary>
public sealed partial class LiveCalendar
{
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
}
