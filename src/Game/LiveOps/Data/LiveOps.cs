namespace Emberway;

/// <summary>What the server has told last: multipliers, news, the daily login and the raid. The profile keeps it for days without a server.</summary>
public sealed partial class LiveOps
{
    public GlobalSettings? globalSettings;
    public NewUpdateReward? newUpdateReward;
    public DailyLoginBonus? dailyLoginBonus;
    public Raid? raid;
    public List<NewsPost> newsPosts = [];
    public List<TimedSettings> timedSettings = [];
}
