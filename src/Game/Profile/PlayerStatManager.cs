namespace Emberway;

/// <summary>The player's statistics, in total and for the current run. They are used for earning perks.</summary>
public static class PlayerStatManager
{
    static Dictionary<int, long> _stats = [];
    static Dictionary<int, long> _currentBattleStats = [];
    static HashSet<int> _currentUnlockedPerks = [];

    /// <summary>Raised when a statistic has reached the goal of a perk. The perk is granted at the end of the run.</summary>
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

    /// <summary>The statistics of the current run; they start at 0 with each run.</summary>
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

    /// <summary>Perks that are earned but haven't been granted yet.</summary>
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
