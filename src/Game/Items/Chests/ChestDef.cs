namespace Emberway;

public partial class ChestDef
{
    public int id;
    public Rarity rarity;
    public UIAnimationType readyUIAnimation;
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
}
