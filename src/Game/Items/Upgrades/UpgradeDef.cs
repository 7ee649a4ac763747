namespace Emberway;

public class UpgradeDef
{
    public CurrencyType currency;
    public int baseCost;
    public int growthCost;
    public List<UpgradeDesc> baseUpgradeDescs = [];
    public List<UpgradeLevelDef> specificUpgradeLvls = [];

    // What the next level costs.

    Dictionary<int, UpgradeLevelDef> upgradeDic = [];

    public void Init() => upgradeDic = specificUpgradeLvls.FirstBy(entry => entry.level);

    public UpgradeLevelDef? GetUpgradeLevelDef(int level) => upgradeDic.GetValueOrDefault(level);

    /// <summary>Nothing outgrows the player.</summary>
    public static bool CanUpgrade(int level) => level < PlayerManager.PlayerLevel;

    public int GetCurrencyCost(int level) => baseCost + (level - 1) * growthCost;

    /// <summary>Single levels may have a price of their own.</summary>
    public void GetCurrencyAndCost(int level, out CurrencyType currencyType, out int cost) =>
        (currencyType, cost) = GetUpgradeLevelDef(level) is { overrideTheCost: true } own
            ? (own.overrideCurrency, own.overrideCost)
            : (currency, GetCurrencyCost(level));

    public bool HasEnoughCurrency(int level)
    {
        GetCurrencyAndCost(level, out var currencyType, out var cost);
        return currencyType switch
        {
            CurrencyType.Gem => PlayerManager.Gems >= cost,
            CurrencyType.Gold => PlayerManager.Gold >= cost,
            _ => false,
        };
    }
}
