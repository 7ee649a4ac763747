namespace Emberway;

public class ChestDef
{
    public int id;
    public Rarity rarity;
    public UIAnimationType readyUIAnimation = UIAnimationType.NONE;
    public string overrideIconName = "";
    public int baseTimeSeconds;
    public int growthTimeSeconds;
    public int maxTime;
    public int minGold;
    public int maxGold;
    public float goldGrowth;
    public int minGems;
    public int maxGems;
    public float gemGrowth;
    public int minOrbs;
    public int maxOrbs;
    public float orbGrowth;
    public CurrencyType currencyType;
    public int baseCost;
    public float growthCost;

    // The possible contents of a chest by level, and the chest's price.

    public (int Min, int Max) GoldRange(int level) => Range(minGold, maxGold, goldGrowth, level);

    public (int Min, int Max) GemRange(int level) => Range(minGems, maxGems, gemGrowth, level);

    /// <summary>The number of orbs, which are for the chest's class.</summary>
    public (int Min, int Max) OrbRange(int level) => Range(minOrbs, maxOrbs, orbGrowth, level);

    static (int, int) Range(int min, int max, float growth, int level)
    {
        var more = (int)MathF.Round(growth * (level - 1));
        return (min + more, max + more);
    }

    public int GetUnlockSeconds(int level) => Math.Min(baseTimeSeconds + growthTimeSeconds * (level - 1), maxTime);

    public int GetShopCost(int classLevel) => (int)MathF.Ceiling(growthCost * (classLevel - 1) + baseCost);

    public string LocalizedName => Game.TEXT($"chest_name_{id}");

    public string FrameSpriteName => rarity.GetRarityFrameName();

    public string IconSpriteName => overrideIconName != "" ? overrideIconName : $"chest_icon_{id}";

    public static UIOrvAnimClip? GetChestOpenClip(ChestDef? def) =>
        def?.id switch
        {
            0 => Game.Def.basicChestClip,
            1 => Game.Def.magicChestClip,
            2 => Game.Def.rareChestClip,
            3 => Game.Def.mythicChestClip,
            4 => Game.Def.legendaryChestClip,
            5 => Game.Def.freeChestClip,
            _ => Game.Def.genericChestClip,
        };
}
