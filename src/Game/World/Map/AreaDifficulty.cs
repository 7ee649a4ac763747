namespace Emberway;

public sealed class AreaDifficulty
{
    public MapModeDifficulty difficulty;
    public int energyCost;

    /// <summary>The level of the area's monsters.</summary>
    public int monsterLevel;

    public int bonusGold;

    public string Name => difficulty.LocalizedNameEX();

    /// <summary>What a run costs now, with the discounts that live operations give.</summary>
    public int GetEnergyCost(int zoneId) =>
        EnergyDiscount.For(PlatformManager.saveData?.playerData.liveOpsInst, zoneId, difficulty) is { } factor ? Math.Max(1, (int)MathF.Round(factor * energyCost)) : energyCost;
}
