namespace Emberway;

/// <summary>The monsters that the hero has fought, and the three mastery tiers for killing many of one kind.</summary>
public sealed class MonsterMastery
{
    public const int MAX_MONSTER_MASTERY_TIERS = 4;

    public const int PercentATier = 10;

    /// <summary>Ids from here on are summoned creatures and turrets. Their kills are counted, but raise no events.</summary>
    const int FirstSummonedId = 1000;

    public Dictionary<int, MonsterStats> monsterStatsDic = [];

    public event Action<MonsterDef>? OnFirstMonsterKill;

    public event Action<MonsterDef>? OnEliteKill;

    /// <summary>Raised with the title and the text for the banner.</summary>
    public event Action<string, string>? OnCompletedMastery;

    public void Init(MonsterStats[]? monsterStats)
    {
        monsterStatsDic = [];
        foreach (var stats in monsterStats ?? [])
            monsterStatsDic.TryAdd(stats.monsterId, stats);
    }

    public void AddMonsterKill(MonsterDef monsterDef, bool isElite)
    {
        if (isElite)
            OnEliteKill?.Invoke(monsterDef);
        var mastered = GetMasteryLevel(monsterDef);
        var first = !monsterStatsDic.ContainsKey(monsterDef.id);
        var stats = Met(monsterDef.id);
        stats.killCount++;
        if (first && monsterDef.id < FirstSummonedId)
            OnFirstMonsterKill?.Invoke(monsterDef);
        if (GetMasteryLevel(monsterDef) is var level && level > mastered)
            OnCompletedMastery?.Invoke(Game.TEXT("ui_mastery_tier_complete").Replace("{TIER}", level.ToString()), Game.TEXT("enemy_name_" + monsterDef.id));
    }

    public void KilledByMonster(int monsterId)
    {
        if (monsterId < FirstSummonedId)
            Met(monsterId).killedByCount++;
    }

    MonsterStats Met(int monsterId)
    {
        if (!monsterStatsDic.TryGetValue(monsterId, out var stats))
            monsterStatsDic.Add(monsterId, stats = new MonsterStats { monsterId = monsterId });
        stats.dirty = true;
        return stats;
    }

    public long GetKillCount(int monsterDefId) => monsterStatsDic.GetValueOrDefault(monsterDefId)?.killCount ?? 0;

    public long GetKilledByCount(int monsterDefId) => monsterStatsDic.GetValueOrDefault(monsterDefId)?.killedByCount ?? 0;

    public bool HasKilledMonster(int id) => GetKillCount(id) > 0;

    public bool IsKilledBy(int id) => GetKilledByCount(id) > 0;

    public bool HasSeenMonster(int id) => HasKilledMonster(id) || IsKilledBy(id);

    /// <summary>Returns the progress on a tier: 1 or more when it is complete, below 0 when an earlier tier isn't.</summary>
    public float GetProgress(MonsterDef monsterDef, int tier, out int totalTierKills, out long killsOnTier)
    {
        killsOnTier = GetKillCount(monsterDef.id);
        totalTierKills = 0;
        if (!Game.Def.monsterMasteryDef._killsByRarity.TryGetValue(monsterDef.rarity, out var kills))
            return 0;
        (totalTierKills, var before) = tier switch
        {
            1 => (kills.killsTier1, 0),
            2 => (kills.killsTier2, kills.killsTier1),
            3 => (kills.killsTier3, kills.killsTier1 + kills.killsTier2),
            _ => (0, 0),
        };
        killsOnTier -= before;
        return (float)killsOnTier / totalTierKills;
    }

    public int GetMasteryLevel(MonsterDef def) => CompletedTiers(def).Count();

    /// <summary>The factor that the completed tiers with this reward give against the monster: for its gold, its experience or the damage to it.</summary>
    public float GetFactor(MonsterDef def, MonsterMasteryRewardType reward) =>
        1 + CompletedTiers(def).Count(tier => def.masteryRewards.OfTier(tier) == reward) * PercentATier / 100f;

    /// <summary>Each completed tier gives as many points as its number.</summary>
    public int GetMonsterMasteryPoints() => Game.Def.MonsterDefs.monsterDefs.Sum(def => CompletedTiers(def).Sum());

    public int GetTotalMasteryLevels() => Game.Def.MonsterDefs.monsterDefs.Sum(GetMasteryLevel);

    IEnumerable<int> CompletedTiers(MonsterDef def) =>
        Enumerable.Range(1, MAX_MONSTER_MASTERY_TIERS - 1).Where(tier => GetProgress(def, tier, out _, out _) >= 1);

    public MonsterStats[] GetAndResetDirtyStats()
    {
        MonsterStats[] changed = [.. monsterStatsDic.Values.Where(stats => stats.dirty)];
        foreach (var stats in changed)
            stats.dirty = false;
        return changed;
    }
}
