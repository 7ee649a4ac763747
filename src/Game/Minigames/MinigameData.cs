namespace Emberway;

/// <summary>The player's minigames: what was discovered and won, and when the next play is free.</summary>
public sealed class MinigameData
{
    public int bonusPlayCount;
    public int prizeResetTimestampUnix;
    public int freePlayTimestampUnix;
    public int freePlayCharges;
    public MinigameInst[] minigameInsts = [];
    public List<OneTimePrizeInst> oneTimePrizeInsts = [];

    readonly Dictionary<int, MinigameInst> _minigameInsts = [];

    public void Initialize()
    {
        _minigameInsts.Clear();
        foreach (var inst in minigameInsts)
        {
            if (_minigameInsts.TryAdd(inst.minigameDefId, inst))
                inst.Init();
        }
    }

    public MinigameInst? GetInst(int defId) => _minigameInsts.GetValueOrDefault(defId);

    public bool HasDiscoveredMinigame(int defId) => _minigameInsts.ContainsKey(defId);

    public bool HasNewMinigame() => _minigameInsts.Values.Any(inst => inst.isNew);

    public void AddMinigameInst(MinigameInst inst)
    {
        _minigameInsts[inst.minigameDefId] = inst;
        minigameInsts = [.. _minigameInsts.Values];
    }
}
