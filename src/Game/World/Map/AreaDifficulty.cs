namespace Emberway;

public sealed class AreaDifficulty
{
    public MapModeDifficulty difficulty;
    public int energyCost;

    /// <summary>The level of the area's monsters.</summary>
    public int monsterLevel;

    public int bonusGold;

    public string Name => difficulty.LocalizedNameEX();

    /// <summary>With how often the player has begun again as a legend: "Heroic +3".</summary>
    public string NameWithLegends => PlatformManager.saveData?.playerData.legendaryCount is > 0 and var count ? $"{Name} +{count}" : Name;

    /// <summary>What a run costs now, with the discounts that live operations give.</summary>
    public int GetEnergyCost(int zoneId) =>
        EnergyDiscount.For(PlatformManager.saveData?.playerData.liveOpsInst, zoneId, difficulty) is { } factor
            ? Math.Max(1, (int)MathF.Round(factor * energyCost))
            : energyCost;

    /// <summary>A legend pays more, but never more than the hardest run of the whole map costs.</summary>
    public int GetRunCost(int zoneId) =>
        PlatformManager.saveData?.playerData is { legendaryCount: > 0 } legend
            ? Math.Min(GetEnergyCost(zoneId) + legend.legendaryEnergyCostAdd, Game.Def.AdventureMap.mapZoneDefs[^1].areas[^1].difficulties[^1].energyCost)
            : GetEnergyCost(zoneId);
}
