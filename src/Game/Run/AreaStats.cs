namespace Emberway;

/// <summary>The statistics of the run in its area, and the rank for them.</summary>
public sealed class AreaStats(MapAreaDef? mapAreaDef, IArea? area)
{
    const float MostForTime = 0.95f;
    const float MostForKills = 0.1f;

    /// <summary>The least score of each rank from 1 up.</summary>
    static readonly float[] ranks = [0.8f, 0.9f, 0.95f, 0.97f, 1];

    public IArea? area = area;
    public MapAreaDef? mapAreaDef = mapAreaDef;
    public int kills;
    public int totalSpawned;
    public float time;
    public int rank;
    public int bonusGold;

    /// <summary>Set when the area has been completed and its rewards are saved.</summary>
    public SubscreenGradesRequest? results;

    /// <summary>Computes the rank. If no monster has spawned, it is the lowest rank.</summary>
    public void SetFinalAmounts()
    {
        if (mapAreaDef is null)
            return;
        var forTime = MathF.Min(mapAreaDef.idealTime / time * MostForTime, MostForTime);
        var forKills = MathF.Min((float)kills / totalSpawned * MostForKills, MostForKills);
        var score = MathF.Min(1, forTime + forKills);
        rank = ranks.Count(least => score >= least);
        var multipliers = DefManager.globalPlayerDataFile.areaRankMultipliers;
        var multiplier = multipliers.Count > 0 ? multipliers[Math.Min(rank, multipliers.Count - 1)] : 1;
        bonusGold = (int)MathF.Max(1, MathF.Round(multiplier * mapAreaDef.goldReward));
    }
}
