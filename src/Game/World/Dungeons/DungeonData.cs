/*
 * Holds the player's dungeon records twice: as the array in the save data and as a dictionary by
 * dungeon id, which answers the queries. Initialize must run once the array is filled, since until
 * then GetInst finds nothing. New records go in through AddDungeonInst, which keeps both in step.
 */
namespace Emberway;

/// <summary>The dungeons that the player has discovered.</summary>
public sealed class DungeonData
{
    public int bonusPlayCount;
    public int freePlayTimestampUnix;
    public DungeonInst[] dungeonInsts = [];

    readonly Dictionary<int, DungeonInst> lookup = [];

    public void Initialize()
    {
        lookup.Clear();
        foreach (var inst in dungeonInsts)
        {
            // The first record with an id wins. A later duplicate is neither found nor
            // initialized, and drops out of the array when AddDungeonInst rebuilds it from the
            // dictionary.
            if (lookup.TryAdd(inst.dungeonDefId, inst))
                inst.Init();
        }
    }

    public DungeonInst? GetInst(int defId) => lookup.GetValueOrDefault(defId);

    public void SetDungeonDefAndInst(int id, out DungeonInst? inst, out DungeonDef? def)
    {
        inst = GetInst(id);
        def = DefManager.GetDungeonDef((DungeonId)id);
    }

    public bool HasDiscoveredDungeon(int id) => lookup.ContainsKey(id);

    public bool HasNewDungeon() => lookup.Values.Any(inst => inst.isNew);

    public void AddDungeonInst(DungeonInst inst)
    {
        lookup[inst.dungeonDefId] = inst;
        dungeonInsts = [.. lookup.Values];
    }

    /// <summary>Counts a finished play. Only a completed one has a time; the first completion marks the dungeon's card as new.</summary>
    public void CountPlay(int id, bool completed, long milliseconds)
    {
        if (GetInst(id) is not { } inst)
            return;
        inst.playTimes++;
        inst.attempts++;
        if (!completed)
            return;
        // This has to come before the increment, while 0 still means never completed. The |= keeps
        // a mark that is already set.
        inst.isNew |= inst.completedTimes == 0;
        inst.completedTimes++;
        SetNewFastestTime(id, milliseconds);
    }

    /// <summary>Stores the time if it is lower than the previous best.</summary>
    public void SetNewFastestTime(int id, long newFastestTimeMiliSeconds)
    {
        // A stored 0 means no time yet, so the first time is accepted whatever it is. An equal
        // time is not a new best.
        if (GetInst(id) is not { } inst || inst.fastestTimeMiliseconds > 0 && inst.fastestTimeMiliseconds <= newFastestTimeMiliSeconds)
            return;
        (inst.fastestTimeMiliseconds, inst.hasBetterLocalScore) = (newFastestTimeMiliSeconds, true);
        // TotalMinutes keeps the hours in the minutes: 3,725,000 ms is shown as 62:05.
        var time = TimeSpan.FromMilliseconds(newFastestTimeMiliSeconds);
        UI.QueueEventOnScreen(Game.TEXT("dungeon_new_time"), $"{(int)time.TotalMinutes:00}:{time.Seconds:00}", UIAnimationType.NONE, 3, UISubType.ScreenHUD);
    }

    public int GetTotalDungeonsCompleted() => lookup.Values.Sum(inst => inst.completedTimes);
}
