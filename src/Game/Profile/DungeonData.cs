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

    public int GetTotalDungeonsCompleted() => lookup.Values.Sum(inst => inst.completedTimes);
}
