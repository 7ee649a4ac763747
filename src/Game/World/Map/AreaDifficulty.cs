namespace Emberway;

public sealed class AreaDifficulty
{
    public MapModeDifficulty difficulty;
    public int energyCost;

    /// <summary>The level of the area's monsters.</summary>
    public int monsterLevel;

    public int bonusGold;

    public string Name => difficulty.LocalizedNameEX();

    /// <summary>The difficulty's name with the number of times the player has restarted as a legend: "Heroic +3".</summary>
    public string NameWithLegends => PlatformManager.saveData?.playerData.legendaryCount is > 0 and var count ? $"{Name} +{count}" : Name;

    /// <summary>The current energy cost of a run, including discounts from live operations.</summary>
    public int GetEnergyCost(int zoneId) =>
        EnergyDiscount.For(zoneId, difficulty) is { } factor ? Math.Max(1, (int)MathF.Round(factor * energyCost)) : energyCost;

    /// <summary>The energy cost of the most expensive run on the map.</summary>
    public static int HighestCost => Game.Def.AdventureMap.mapZoneDefs[^1].areas[^1].difficulties[^1].energyCost;

    /// <summary>Legends pay more, up to <see cref="HighestCost"/>.</summary>
    public int GetRunCost(int zoneId) =>
        PlatformManager.saveData?.playerData is { legendaryCount: > 0 } legend
            ? Math.Min(GetEnergyCost(zoneId) + legend.legendaryEnergyCostAdd, HighestCost)
            : GetEnergyCost(zoneId);
}
