/*
 * The own price of one level, which counts only while overrideTheCost is true.
 */
namespace Emberway;

public class UpgradeLevelDef
{
    public int level;
    public bool overrideTheCost;
    public CurrencyType overrideCurrency;
    public int overrideCost;
}
