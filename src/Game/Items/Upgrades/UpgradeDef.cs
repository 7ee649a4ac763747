namespace Emberway;

public partial class UpgradeDef
{
    public CurrencyType currency;
    public int baseCost;
    public int growthCost;
    public List<UpgradeDesc> baseUpgradeDescs = [];
    public List<UpgradeLevelDef> specificUpgradeLvls = [];
}
