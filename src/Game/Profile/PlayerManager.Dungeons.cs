namespace Emberway;

/// <summary>Discovering, playing and ending dungeons. Everything found or won is saved before any event is raised.</summary>
public static partial class PlayerManager
{
    const int MillisecondsASecond = 1000;
    const float StopDistance = 1;

    public static void DiscoverDungeon(DungeonId id, Action<bool>? successCallback)
    {
        if (!dungeonData.HasDiscoveredDungeon((int)id))
        {
            dungeonData.AddDungeonInst(new DungeonInst { dungeonDefId = (int)id, isNew = true });
            SavePlayerData(toCloud: false);
        }
        successCallback?.Invoke(true);
    }

    public static void StartDungeon(DungeonId id, bool foundNaturally, Action<bool>? successCallback)
    {
        var discovered = dungeonData.HasDiscoveredDungeon((int)id);
        if (discovered)
            dungeonData.freePlayTimestampUnix = 0;
        successCallback?.Invoke(discovered);
        if (!discovered || successCallback is null)
            return;
        MetricManager.SubmitModeStart("Dungeon");
        MetricManager.Submit(MetricType.NOT_USED_13, "Type", id);
    }

    /// <summary>Buys a play before the next free one is due. The gateway has already charged the gems when it answers.</summary>
    public static void SpeedUpDungeonCooldown(Action<bool> onSuccess) =>
        ServerManager.SendRequest(
            new SpeedUpUnlockDungeonRequest { function = "DungeonService.SpeedUpUnlocking" },
            json =>
            {
                var success = ServerManager.GetResponseOfType(json, out SpeedUpUnlockDungeonResponse reply) && reply.success;
                if (success)
                    Audio.PlaySound(SoundFXType.UiSpendGems);
                onSuccess(success);
            },
            _ => onSuccess(false)
        );

    /// <summary>Stops the hero and then ends the dungeon. Further calls are ignored meanwhile.</summary>
    public static void EndDungeon(DungeonId id, bool completed)
    {
        if (DefManager.GetDungeonDef(id) is null || Game.currentDungeon is not { ending: false } dungeon)
            return;
        dungeon.ending = true;
        ScreenHUD.ShowRun(false);
        Game.playerCanUseInput = false;
        var alive = Game.player.IsAlive();
        // After a victory the hero can't die before the dungeon has ended.
        Game.player.Invincible |= completed && alive;
        Game.player.StopWalking(alive ? StopDistance : 0, () =>
        {
            SettleDungeon(dungeon, completed);
            Game.player.RemoveStatusEffectType(StatusEffectType.PowerLevel);
            SideModes.LeaveDungeon();
        });
    }

    /// <summary>Counts and saves the result, once: after a victory over a boss this happens long before the hero leaves.</summary>
    public static void SettleDungeon(Dungeon dungeon, bool completed)
    {
        if (dungeon.settled)
            return;
        dungeon.settled = true;
        var (won, time) = (completed && Game.player.IsAlive(), (int)(dungeon.currentDungeonTime * MillisecondsASecond));
        dungeonData.CountPlay((int)dungeon.def.dungeonId, won, time);
        if (won)
            Leaderboards.Post(LeaderboardType.Dungeon, (int)dungeon.def.dungeonId, time);
        SavePlayerData(toCloud: false);
    }
}
