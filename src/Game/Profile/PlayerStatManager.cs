namespace Emberway;

/// <summary>What the player has done, ever and in this run, by statistic. Perks are earned by it.</summary>
public static class PlayerStatManager
{
    static Dictionary<int, long> _stats = [];
    static Dictionary<int, long> _currentBattleStats = [];
    static HashSet<int> _currentUnlockedPerks = [];

    /// <summary>A statistic has reached what a perk asks for. The end of the run hands the perk over.</summary>
    public static event Action<PlayerPerkDef>? OnPerkEarned;

    public static void InitializeStats(PlayerStatInst[]? stats)
    {
        _stats = [];
        _currentBattleStats = [];
        _currentUnlockedPerks = [];
        foreach (var inst in stats ?? [])
            _stats.TryAdd(inst.stat, inst.amount);
    }

    public static long GetStatValue(int stat) => _stats.GetValueOrDefault(stat);

    public static void IncrementStat(PlayerStat stat, long amount) => IncrementStat((int)stat, amount);

    public static void IncrementStat(int stat, long amount)
    {
        AddToStat(_stats, stat, amount);
        AddToStat(_currentBattleStats, stat, amount);
        CheckForPlayerPerkUnlocks();
    }

    public static void AddToStat(Dictionary<int, long> map, int stat, long amount) => map[stat] = map.GetValueOrDefault(stat) + amount;

    /// <summary>The statistics of the run, which begin anew.</summary>
    public static PlayerStatInst[] GetCurrentBattleStats()
    {
        var stats = ToArray(_currentBattleStats);
        _currentBattleStats = [];
        _currentUnlockedPerks = [];
        return stats;
    }

    public static void CheckForPlayerPerkUnlocks()
    {
        foreach (var def in GetEarnedPerks())
        {
            if (_currentUnlockedPerks.Add(def.id))
                OnPerkEarned?.Invoke(def);
        }
    }

    /// <summary>Perks that are earned but not owned yet.</summary>
    public static IEnumerable<PlayerPerkDef> GetEarnedPerks() =>
        DefManager.GetAllPlayerPerkDefs().Where(def => GetStatValue((int)def.stat) >= def.amount && !PlayerManager.HasPlayerPerk(def.id));

    public static PlayerStatInst[] ToArray() => ToArray(_stats);

    static PlayerStatInst[] ToArray(Dictionary<int, long> stats) => [.. stats.Select(stat => new PlayerStatInst { stat = stat.Key, amount = stat.Value })];

    [StaticReset]
    public static void Reset()
    {
        InitializeStats(null);
        OnPerkEarned = null;
    }
}
