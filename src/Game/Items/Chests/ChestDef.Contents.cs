namespace Emberway;

/// <summary>What may lie in a chest of a level, and what such a chest costs.</summary>
public partial class ChestDef
{
    public (int Min, int Max) GoldRange(int level) => Range(minGold, maxGold, goldGrowth, level);

    public (int Min, int Max) GemRange(int level) => Range(minGems, maxGems, gemGrowth, level);

    /// <summary>Orbs are for the chest's class.</summary>
    public (int Min, int Max) OrbRange(int level) => Range(minOrbs, maxOrbs, orbGrowth, level);

    static (int, int) Range(int min, int max, float growth, int level)
    {
        var more = (int)MathF.Round(growth * (level - 1));
        return (min + more, max + more);
    }

    public int GetUnlockSeconds(int level) => Math.Min(baseTimeSeconds + growthTimeSeconds * (level - 1), maxTime);

    public int GetShopCost(int classLevel) => (int)MathF.Ceiling(growthCost * (classLevel - 1) + baseCost);
}
