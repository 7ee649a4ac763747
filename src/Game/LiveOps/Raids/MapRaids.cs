namespace Emberway;

/// <summary>The raid that runs now: which one it is, how far the hero has climbed, and what the player has reached in it.</summary>
public static class MapRaids
{
    /// <summary>So many raids that the player has left are remembered.</summary>
    const int MostLeftRaids = 5;

    /// <summary>0 until the first floor is loaded.</summary>
    public static int currentFloor;

    /// <summary>None before the first raid.</summary>
    public static MapRaidDef? currentDef;

    public static RaidCompletion? CurrentCompletion => PlatformManager.saveData?.playerData.raidCompletion;

    /// <summary>Whole metres.</summary>
    public static int TotalDist => (int)(CurrentCompletion?.totalDist ?? 0);

    public static int BestDist => (int)(CurrentCompletion?.bestDist ?? 0);

    /// <summary>Reads the raids, and what the calendar makes of them, so that an error in them stops the start and not a player.</summary>
    public static void Init()
    {
        if (Game.Def.MapRaidDefs.Count == 0)
            throw new ContentException("tuning/Map/Raids", 0, "there are no raids");
        if (OrvApiServer.localServer is not null)
            LiveCalendar.At(ServerManager.CurrentDateTime);
    }

    /// <summary>An unknown one is the first there is.</summary>
    public static MapRaidDef? GetDefOfId(int id) => Game.Def.MapRaidDefs.Find(def => def.id == id) ?? Game.Def.MapRaidDefs.FirstOrDefault();

    [StaticReset]
    public static void ResetStatics() => (currentFloor, currentDef, gaveStartingEnergy, offer) = (0, null, false, null);

    /// <summary>Whether the player's progress belongs to another raid, or to none.</summary>
    public static bool IsNew(LiveOps.Raid raid) => CurrentCompletion?.start != raid.timeSpan.startTime;

    /// <summary>Sets the raid up for the player. One that began at another time is another raid, and what the old one owes is kept.</summary>
    public static void InitRaid(LiveOps.Raid raid)
    {
        currentDef = GetDefOfId(raid.raidId);
        var isNew = IsNew(raid);
        if (isNew)
        {
            Settle();
            ChangeTo(currentDef, raid);
        }
        if (raid.specialEvent.FirstOrDefault() is { } running && CurrentCompletion is { } progress)
        {
            progress.specialEvent ??= SpecialEventCompletion.Begin(running);
            if (progress.specialEvent.LacksActivities)
                progress.specialEvent.SetSpecialEventActivities(running);
            InnerScreenShop.instance.OrNone()?.RaidChanged();
        }
        currentFloor = 0;
        if (isNew)
            InnerScreenEvent.instance.OrNone()?.Init();
    }

    /// <summary>A clock that is set to another week brings a raid back. It goes on where it was left, so that it pays nothing twice.</summary>
    static void ChangeTo(MapRaidDef? def, LiveOps.Raid raid)
    {
        var player = PlatformManager.saveData!.playerData;
        var known = player.leftRaids.Find(left => left.start == raid.timeSpan.startTime);
        player.leftRaids.RemoveAll(left => left == known);
        if (player.raidCompletion is { } present)
            player.leftRaids.Add(present);
        if (player.leftRaids.Count > MostLeftRaids)
            player.leftRaids.RemoveAt(0);
        if (known?.specialEvent is { } season)
            season.active = true;
        player.raidCompletion = known ?? Begin(def, raid);
        PlayerManager.SavePlayerData(toCloud: false);
        ScreenGame.instance.OrNone()?.CheckInnerScreensForNewNotifications();
    }

    static RaidCompletion Begin(MapRaidDef? def, LiveOps.Raid raid) =>
        new()
        {
            raidDefId = def?.id ?? 0,
            start = raid.timeSpan.startTime,
            basic_raid = raid.specialEvent.Length != 1,
            specialEvent = raid.specialEvent is [var only] ? SpecialEventCompletion.Begin(only) : null,
        };

    /// <summary>Books what the hero has run since the last time, and finds the rewards reached with it.</summary>
    public static void SyncProgress(float currentTotal, ref float syncAmount)
    {
        if (CurrentCompletion is not { } progress)
            return;
        progress.bestDist = Math.Max(progress.bestDist, currentTotal);
        progress.totalDist += syncAmount;
        OrvMetrics.raids.totalDistance.Add((int)syncAmount);
        progress.specialEvent?.SetDailyActivityProgressIfBetter(ActivityType.ReachXMetersBest, (int)currentTotal);
        progress.specialEvent?.AddDailyActivityProgress(ActivityType.ReachXMetersTotal, (int)syncAmount);
        if (Game.currentStats is { } run)
        {
            if (run.bestDistRewards.Count == 0)
            {
                run.totalDistRewards = AI_DefManager.raidRewardData.GetRewardsForRaid(progress.raidDefId, RaidReward.DistType.Total);
                run.bestDistRewards = AI_DefManager.raidRewardData.GetRewardsForRaid(progress.raidDefId, RaidReward.DistType.Best);
            }
            run.newBestRewards |= TryAddingPendingRewards(run.bestDistRewards, progress, progress.pendingBestRewards, progress.bestDist);
            run.newTotalRewards |= TryAddingPendingRewards(run.totalDistRewards, progress, progress.pendingTotalRewards, progress.totalDist);
        }
        syncAmount = 0;
        PlayerManager.SavePlayerData(toCloud: false);
    }

    /// <returns>Whether a reward has been reached that wasn't before.</returns>
    static bool TryAddingPendingRewards(List<RaidReward> ladder, RaidCompletion progress, List<int> pending, float distance)
    {
        var before = pending.Count;
        foreach (var reward in ladder)
        {
            if (reward.distance <= distance && !progress.rewardedIds.Contains(reward.id) && !pending.Contains(reward.id))
                pending.Add(reward.id);
        }
        return pending.Count > before;
    }

    /// <summary>Every floor's monsters are stronger than the last one's.</summary>
    public static int GetMonsterLevel()
    {
        if (Game.currentStartGameParams?.zone is not MapRaidDef || LiveOps.inst?.raid is not { } raid)
            return 1;
        var floors = currentFloor - 1;
        var steps = raid.difficultyStep > 0 ? MathF.Floor(floors / raid.difficultyStep) : 0;
        return (int)MathF.Round((raid.difficultyGrowth + raid.difficultyStepGrowth * steps) * floors + raid.difficultyBase);
    }

    // What the player has earned in a past raid and not collected. It waits in the profile, however long.

    static OkRequest? offer;

    static RaidDebt Debt => PlatformManager.saveData!.playerData.raidDebt;

    /// <summary>The raid may also be gone because another one came, or because the clock was set back.</summary>
    public static void SettleIfOver()
    {
        if (LiveOps.inst?.raid is { } raid && !IsNew(raid) && raid.timeSpan.TimeUntil < TimeSpan.Zero)
            Settle();
    }

    /// <summary>Takes what is left in the present raid's record out of it, so that nothing is paid twice.</summary>
    public static void Settle()
    {
        if (CurrentCompletion is not { } progress)
            return;
        // A season has its shop in place of the ladders.
        if (progress.specialEvent is { } season)
            Debt.gold = (int)Math.Min(int.MaxValue, (long)Debt.gold + season.Close());
        else
            Debt.rewards.AddRange(TakePending(progress));
        PlayerManager.SavePlayerData(toCloud: false);
        OfferDebt();
    }

    static IEnumerable<RaidReward> TakePending(RaidCompletion progress)
    {
        var reached = progress.pendingBestRewards.Union(progress.pendingTotalRewards).Except(progress.rewardedIds).ToList();
        progress.rewardedIds.AddRange(reached);
        progress.pendingBestRewards.Clear();
        progress.pendingTotalRewards.Clear();
        return reached.Select(AI_DefManager.raidRewardData.GetDefOfId).OfType<RaidReward>();
    }

    static void OfferDebt()
    {
        if (Game.IsInHub && (offer is null || !UI.PopupRequests.Contains(offer) && !UI.IsPopupActive(UISubType.PopupConfirm)))
            OfferNext();
    }

    static void OfferNext()
    {
        offer =
            Debt.gold > 0 ? Offer("event_over_title", Game.TEXT("event_over_desc").Replace("{VALUE}", Debt.gold.ToCommaString()), PayGold)
            : Debt.rewards.Count > 0 ? Offer("raid_over_title", Game.TEXT("raid_over_desc"), PayRewards)
            : null;
        if (offer is not null)
            UI.ShowConfirmation(offer);
    }

    static OkRequest Offer(string titleToken, string body, Action pay) =>
        new()
        {
            title = Game.TEXT(titleToken),
            body = body,
            yesText = Game.TEXT("ui_common_okay"),
            confirmCallBack = () =>
            {
                pay();
                OfferNext();
            },
        };

    static void PayGold()
    {
        var gold = Debt.gold;
        Debt.gold = 0;
        Game.RewardPlayer(ScreenGame.RaidIcon, RewardType.Gold, gold, 0, true);
    }

    /// <summary>Each leaves the list as it is given, and with the same save.</summary>
    static void PayRewards()
    {
        while (Debt.rewards is [var reward, ..])
        {
            Debt.rewards.RemoveAt(0);
            reward.RewardPlayer(ScreenGame.RaidIcon, true);
        }
    }

    // News of the raid, from the server.

    const float FetchDelay = 0.5f;

    static bool gaveStartingEnergy;

    /// <summary>Asks what goes on today. The hub does so whenever it opens.</summary>
    public static void FetchData() =>
        Game.DelayedFunction(
            () =>
            {
                OfferDebt();
                OrvApiServer.SendRequest("player/fetchLiveOpsInst", new V3ServerCalls.FetchLiveOpsRequest(), Install, null);
            },
            FetchDelay
        );

    static void Install(string json)
    {
        // What comes during a run comes again with the next visit to the hub.
        if (V3ServerCalls.Read<V3ServerCalls.FetchLiveOpsResponse>(json) is not { success: true, liveOpsInstance: { } today } || !Game.IsInHub)
            return;
        LiveOps.SetLiveOpsInstance(today);
        if (Game.FIRST_SESSION && !gaveStartingEnergy && today.globalSettings is { } settings)
        {
            gaveStartingEnergy = true;
            PlayerManager.ModifyEnergy(settings.newPlayerEnergyAmount - PlayerManager.Energy, true);
        }
        ScreenGame.TryShowingRaidPopup();
    }

    /// <summary>The raid that the player was looking at is over: asks for the one after it.</summary>
    public static void FetchLatestRaid() =>
        OrvApiServer.SendRequest("player/fetchLatestRaid", new V3ServerCalls.FetchLatestRaidRequest(), InstallLatestRaid, null);

    static void InstallLatestRaid(string json)
    {
        if (
            V3ServerCalls.Read<V3ServerCalls.FetchLatestRaidResponse>(json) is not { success: true, raid: { } latest }
            || LiveOps.inst is not { } known
            || !Game.IsInHub
        )
            return;
        LiveOps.SetLiveOpsInstance(known.With(latest));
        ScreenGame.TryShowingRaidPopup();
    }
}
