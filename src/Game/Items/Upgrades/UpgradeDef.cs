/*
 * Works out the price of an upgrade level and whether the player can pay it. HasEnoughCurrency
 * asks GetCurrencyAndCost, which prefers the level's own price and otherwise uses a price that
 * grows evenly. Own prices are found only after Init has filled the dictionary; until then the
 * even price applies to every level.
 */
namespace Emberway;

public class UpgradeDef
{
    public CurrencyType currency;
    public int baseCost;
    public int growthCost;
    public List<UpgradeDesc> baseUpgradeDescs = [];
    public List<UpgradeLevelDef> specificUpgradeLvls = [];

    // The price of the next level.

    Dictionary<int, UpgradeLevelDef> upgradeDic = [];

    public void Init() => upgradeDic = specificUpgradeLvls.FirstBy(entry => entry.level);

    /// <summary>
    /// Null when the level has no entry of its own.
    /// </summary>
    public UpgradeLevelDef? GetUpgradeLevelDef(int level) => upgradeDic.GetValueOrDefault(level);

    /// <summary>An item's level can't exceed the player's.</summary>
    public static bool CanUpgrade(int level) => level < PlayerManager.PlayerLevel;

    /// <summary>
    /// Level 1 costs baseCost. With a base of 100 and a growth of 50, level 3 costs 100 + 2 * 50 =
    /// 200.
    /// </summary>
    public int GetCurrencyCost(int level) => baseCost + (level - 1) * growthCost;

    /// <summary>Some levels have their own price.</summary>
    public void GetCurrencyAndCost(int level, out CurrencyType currencyType, out int cost) =>
        (currencyType, cost) = GetUpgradeLevelDef(level) is { overrideTheCost: true } own
            ? (own.overrideCurrency, own.overrideCost)
            : (currency, GetCurrencyCost(level));

    public bool HasEnoughCurrency(int level)
    {
        GetCurrencyAndCost(level, out var currencyType, out var cost);
        // A currency other than gems or gold counts as not enough, whatever the cost.
        return currencyType switch
        {
            CurrencyType.Gem => PlayerManager.Gems >= cost,
            CurrencyType.Gold => PlayerManager.Gold >= cost,
            _ => false,
        };
    }
}
