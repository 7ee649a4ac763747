namespace Emberway;

/// <summary>The current raid, the hero's floor, and the player's progress.</summary>
public static class MapRaids
{
    /// <summary>The number of earlier raids whose progress is kept.</summary>
    const int MostLeftRaids = 5;

    /// <summary>0 until the first floor is loaded.</summary>
    public static int currentFloor;

    /// <summary>Null before the first raid.</summary>
    public static MapRaidDef? currentDef;

    public static RaidCompletion? CurrentCompletion => RaidCompletion.Instance;

    /// <summary>The total distance in whole metres.</summary>
    public static int TotalDist => (int)(CurrentCompletion?.totalDist ?? 0);

    public static int BestDist => (int)(CurrentCompletion?.bestDist ?? 0);

    /// <summary>Loads the raids and the calendar when the game starts, so that errors in them are found at once and not during play.</summary>
    public static void Init()
    {
        if (Game.Def.MapRaidDefs.Count == 0)
            throw new ContentException("tuning/Map/Raids", 0, "there are no raids");
        if (OrvApiServer.localServer is not null)
            LiveCalendar.At(ServerManager.CurrentDateTime);
    }

    /// <summary>For an unknown id the first raid is returned.</summary>
    public static MapRaidDef? GetDefOfId(int id) => Game.Def.MapRaidDefs.Find(def => def.id == id) ?? Game.Def.MapRaidDefs.FirstOrDefault();

    [StaticReset]
    public static void ResetStatics() => (currentFloor, currentDef, gaveStartingEnergy, offer) = (0, null, false, null);

    /// <summary>True when the player's progress belongs to another raid or there is none.</summary>
    public static bool IsNew(LiveOps.Raid raid) => CurrentCompletion?.start != raid.timeSpan.startTime;

    /// <summary>Prepares the raid for the player. A raid with another start time is a new one; the unpaid rewards of the old one are kept.</summary>
    public static void InitRaid(LiveOps.Raid raid)
    {
        currentDef = GetDefOfId(raid.raidId);
        var isNew = IsNew(raid);
        if (isNew)
        {
            RewardUncollected();
            SetNewRaid(currentDef, raid);
        }
        if (raid.specialEvent.FirstOrDefault() is { } running && CurrentCompletion is { } progress)
        {
            progress.specialEvent ??= new SpecialEventCompletion().Init(running);
            if (progress.specialEvent.LacksActivities)
                progress.specialEvent.SetSpecialEventActivities(running);
            InnerScreenShop.instance.OrNone()?.RaidChanged();
        }
        currentFloor = 0;
        if (isNew)
            InnerScreenEvent.instance.OrNone()?.Init();
    }

    /// <summary>
    /// Setting the clock to another week can bring an earlier raid back. Its progress is restored, so that it doesn't pay its rewards again.
    /// </summary>
    static void SetNewRaid(MapRaidDef? def, LiveOps.Raid raid)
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
        // A new player's first road is cleared before there is a season; it counts for the day's challenges, too.
        var isFirst = player is { raidCompletion: null, leftRaids.Count: 0 };
        player.raidCompletion = known ?? Begin(def, raid);
        if (isFirst)
            player.raidCompletion.specialEvent?.AddDailyActivityProgress(ActivityType.BeatXAreas, PlayerManager.Stars);
        PlayerManager.SavePlayerData(toCloud: false);
        ScreenGame.instance.OrNone()?.CheckInnerScreensForNewNotifications();
    }

    static RaidCompletion Begin(MapRaidDef? def, LiveOps.Raid raid) =>
        new()
        {
            raidDefId = def?.id ?? 0,
            start = raid.timeSpan.startTime,
            basic_raid = raid.specialEvent.Length != 1,
            specialEvent = raid.specialEvent is [var only] ? new SpecialEventCompletion().Init(only) : null,
        };

    /// <summary>Adds the distance since the last call, and finds the rewards that were reached.</summary>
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

    /// <returns>True when a new reward was reached.</returns>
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

    /// <summary>The monsters' level increases with every floor.</summary>
    public static int GetMonsterLevel()
    {
        if (Game.currentStartGameParams?.zone is not MapRaidDef || LiveOps.inst?.raid is not { } raid)
            return 1;
        var floors = currentFloor - 1;
        var steps = raid.difficultyStep > 0 ? MathF.Floor(floors / raid.difficultyStep) : 0;
        return (int)MathF.Round((raid.difficultyGrowth + raid.difficultyStepGrowth * steps) * floors + raid.difficultyBase);
    }

    // Rewards from earlier raids that the player hasn't collected. They are kept in the profile without a time limit.

    static OkRequest? offer;

    static RaidDebt Debt => PlatformManager.saveData!.playerData.raidDebt;

    /// <summary>Only for the raid of the stored progress: it may have been replaced, or the clock may have been set back.</summary>
    public static void SettleIfOver()
    {
        if (LiveOps.inst?.raid is { } raid && !IsNew(raid) && raid.timeSpan.TimeUntil < TimeSpan.Zero)
            RewardUncollected();
    }

    /// <summary>Moves the unpaid rewards out of the current progress, so that they aren't paid twice.</summary>
    public static void RewardUncollected()
    {
        if (CurrentCompletion is not { } progress)
            return;
        // During a season there is a shop instead of rewards for distance.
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

    /// <summary>Each reward is given and removed from the list in the same save.</summary>
    static void PayRewards()
    {
        while (Debt.rewards is [var reward, ..])
        {
            Debt.rewards.RemoveAt(0);
            reward.RewardPlayer(ScreenGame.RaidIcon, allowGoldOverCap: true);
        }
    }

    // Raid data from the server.

    const float FetchDelay = 0.5f;

    static bool gaveStartingEnergy;

    /// <summary>Requests the current live operations data. Called each time the hub opens.</summary>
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
        // Ignored during a run; the hub sends the request again when it opens.
        if (V3ServerCalls.Read<V3ServerCalls.FetchLiveOpsResponse>(json) is not { success: true, liveOpsInstance: { } today } || !Game.IsInHub)
            return;
        LiveOps.SetLiveOpsInstance(today);
        if (Game.FIRST_SESSION && !gaveStartingEnergy && today.globalSettings is { } settings)
        {
            gaveStartingEnergy = true;
            // What was won in the first run stays.
            var won = Math.Max(0, PlayerManager.Energy - DefManager.mapModeFile.newPlayerEnergyAmount);
            PlayerManager.ModifyEnergy(settings.newPlayerEnergyAmount + won - PlayerManager.Energy, true);
        }
        ScreenGame.TryShowingRaidPopup();
    }

    /// <summary>Called when the visible raid has ended, to request the next one.</summary>
    public static void FetchLatestRaid() =>
        FetchRaid(json =>
        {
            if (InstallLatestRaid(json))
                ScreenGame.TryShowingRaidPopup();
        });

    /// <summary>Called after a change of class, because a raid is as strong as the hero.</summary>
    public static void RefreshStrength() => FetchRaid(json => InstallLatestRaid(json));

    static void FetchRaid(Action<string> install) =>
        OrvApiServer.SendRequest("player/fetchLatestRaid", new V3ServerCalls.FetchLatestRaidRequest(), install, null);

    static bool InstallLatestRaid(string json)
    {
        if (
            V3ServerCalls.Read<V3ServerCalls.FetchLatestRaidResponse>(json) is not { success: true, raid: { } latest }
            || LiveOps.inst is not { } known
            || !Game.IsInHub
        )
            return false;
        LiveOps.SetLiveOpsInstance(known.With(latest));
        return true;
    }
}
