namespace Emberway;

/// <summary>An event gives a chest at each of its goals, for the distance that the hero has run in all runs since it began.</summary>
public static class DistanceChests
{
    const int MinutesAnHour = 60;
    const int SecondsAnHour = 3600;

    /// <summary>The player's progress in the current event. It starts again after the event's reset time.</summary>
    public static ChestDistanceEventInst? Current()
    {
        if (DefManager.GetCurrentChestEventDef() is not { } def)
            return null;
        if (PlayerManager.GetChestDistanceEvent(def.id) is { } running && !ServerManager.IsOver(running.endTimeUnix, def.resetHours * MinutesAnHour))
            return running;
        var started = new ChestDistanceEventInst { eventId = def.id, endTimeUnix = ServerManager.CurrentUnixTime + def.resetHours * SecondsAnHour };
        PlayerManager.SetChestEventInstances([started], [], [.. PlayerManager.GetAllMysteryChests()]);
        return started;
    }

    public static void Count(float travelled)
    {
        if (Game.currentStartGameParams?.chestEventInst is not { CurrentReward: { } goal } run)
            return;
        run.progress += travelled;
        if (run.progress >= goal.distance)
            Give(goal, run);
    }

    /// <summary>The chest is in the bags at once, even if they are full, so that a death can't take it. Its icon in the HUD only announces it.</summary>
    static void Give(ChestDistanceRewardDef goal, ChestDistanceEventInst run)
    {
        var chest = LootFinder.MakeChest(goal.chestDefId, Map.currentArea?.id ?? -1, fromLevelUp: false);
        chest.isNew = true;
        PlayerManager.AddChestInstance(chest);
        var earned = new ProgressChestInst
        {
            id = PlayerManager.GetAllProgressChests().Select(other => other.id).DefaultIfEmpty().Max() + 1,
            eventId = run.eventId,
            level = run.level++,
            chestId = chest.id,
        };
        PlayerManager.AddProgressChest(earned);
        Game.AddLootDrop(chest);
        ScreenHUD.instance.OrNone()?.ChestFound(earned, UI.WorldToUI(Game.player.Transform.Position));
    }
}
