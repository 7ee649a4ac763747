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

    /// <summary>Takes the server's latest record whole. The profile keeps it for days without a server. Only in the hub: a run goes on as it has begun.</summary>
    public static void SetLiveOpsInstance(LiveOps record)
    {
        if (PlatformManager.saveData is not { } save)
            return;
        LiveOpsRepair.Mend(record);
        // What the old raid owes is only known while its record is here.
        if (record.raid is { } next && MapRaids.IsNew(next))
            MapRaids.Settle();
        save.playerData.liveOpsInst = record;
        if (record.raid is { } raid)
            MapRaids.InitRaid(raid);
        PlayerManager.SavePlayerData(toCloud: false);
        CmpTopInfo.RefreshAll();
    }

    /// <summary>The same record with another raid.</summary>
    public LiveOps With(Raid other)
    {
        var copy = (LiveOps)MemberwiseClone();
        copy.raid = other;
        return copy;
    }

    /// <summary>The present record; none before the server has first answered.</summary>
    public static LiveOps? inst => PlatformManager.saveData?.playerData.liveOpsInst;

    public static bool RaidActive => inst?.raid is { timeSpan.IsActive: true };

    /// <summary>The last entry that is running and says anything wins; 0 when none does.</summary>
    public static float GetTimedSetting(Func<TimedSettings, float> kind) =>
        inst?.timedSettings?.FindLast(entry => entry.enabled && entry.timeSpan.IsActive && kind(entry) > 0) is { } found ? kind(found) : 0;
}
