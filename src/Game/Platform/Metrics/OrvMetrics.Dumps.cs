/*
 * Collects changed metrics and passes them to V3ServerCalls. Session tables are reset as they are
 * dumped, so the server gets increments, while the player's table keeps its values and sends
 * current totals. A player dump first refreshes the table from the game's state and clock, then
 * dumps it, then saves the profile. Deaths are sent directly, without a table.
 */
namespace Emberway;

/// <summary>Sends the metrics to the server. Each change is sent once, even if it gets lost.</summary>
public static partial class OrvMetrics
{
    /// <summary>Sends what has changed in the session tables since the last time.</summary>
    public static void SendInDump()
    {
        // DirtyDump resets the values while the list is built, so it must run only once per table;
        // ToList makes sure of that.
        var dumps = metricTables.Select(table => table.DirtyDump(true)).Where(dump => dump.values.Length > 0).ToList();
        if (dumps.Count > 0)
            V3ServerCalls.GeneralMetricsDump(
                new()
                {
                    tableDumps = dumps,
                    pf = PlatformManager.GetPlatformType().ToString(),
                    fp = OrvPlugin.FP(),
                }
            );
    }

    /// <summary>Sends the player's current state.</summary>
    public static void SendInPlayerDump()
    {
        // The session tables are only listed after Init, so an empty array means the metrics
        // aren't ready.
        if (metricTables.Length == 0 || PlatformManager.saveData is null)
            return;
        TakeStock();
        CountTime();
        var dump = player.DirtyDump(false);
        if (dump.values.Length > 0)
            V3ServerCalls.PlayerMetricsDump(
                new()
                {
                    tableDump = dump,
                    pf = PlatformManager.GetPlatformType().ToString(),
                    fp = OrvPlugin.FP(),
                }
            );
        // Saves after the dump, so that the new totals and the cleared dirty flags are stored
        // together.
        PlayerManager.SavePlayerData(toCloud: false);
    }

    static void TakeStock()
    {
        player.gold.Set(PlayerManager.Gold);
        player.gems.Set(PlayerManager.Gems);
        player.playerLevel.Set(PlayerManager.PlayerLevel);
        player.relicsCollected.Set(PlayerManager.CurrentClassInst?.relicInstances.Count ?? 0);
        player.gearLevel.Set(PlayerManager.GearPowerLevel);
        player.abilityLevel.Set(PlayerManager.AbilityPowerLevel);
        player.milestoneLevel.Set(PlayerManager.Stars);
        // Without a current raid, the values of the last one stay in place.
        if (MapRaids.CurrentCompletion is not { } raid)
            return;
        player.raidDefId.Set(raid.raidDefId);
        player.raidStart.Set(raid.start);
        // Sends the start with every dump during a raid, even if it hasn't changed.
        player.raidStart.dirty = true;
        player.raidBestDist.Set((int)raid.bestDist);
        player.raidTotalDist.Set((int)raid.totalDist);
        player.raidRewardedCount.Set(raid.rewardedIds.Count);
    }

    /// <summary>Adds the whole seconds of play time that haven't been counted yet.</summary>
    static void CountTime()
    {
        var now = (int)Clock.RealTime;
        // Both times are whole seconds of the same clock, so fractions aren't lost between calls:
        // 100.7 then 160.2 counts 160 - 100 = 60.
        var played = now - player.lastSentIngameTime;
        player.lastSentIngameTime = now;
        player.totalIngameTime_s.Add(played);
        if (Game.FIRST_SESSION)
            player.FS_totalTime_s.Add(played);
    }

    public static void SendInPlayerDeath(GameStats stats, StartGameParams gameParams)
    {
        // Without an area the id is -1. If no killer is known, both killedBy flags stay false;
        // they are never both true.
        var request = new V3ServerCalls.SendPlayerDeathRequest
        {
            areaId = gameParams.area?.id ?? -1,
            areaDifficulty = (int)(gameParams.difficulty?.difficulty ?? default),
            playerStartLevel = stats.playerStartLevel,
            playerEndLevel = PlayerManager.PlayerLevel,
            runSeconds = (int)stats.time,
            killedByBoss = stats.killedBy is { subtype: MonsterSubType.Boss },
            killedByMonster = stats.killedBy is { subtype: not MonsterSubType.Boss },
        };
        // Outside a raid these two fields keep the request's defaults.
        if (gameParams is { type: StartGameType.Raid, zone: MapRaidDef raid })
            (request.raidId, request.raidFloor) = (raid.id, MapRaids.currentFloor);
        V3ServerCalls.GeneralPlayerDeath(request);
    }
}
