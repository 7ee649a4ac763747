/*
 * Init builds the lookup of specific upgrade levels by their level number.
 */
namespace Emberway;

public partial class UpgradeDef
{
    Dictionary<int, UpgradeLevelDef> upgradeDic = [];

    public void Init() => upgradeDic = specificUpgradeLvls.FirstBy(entry => entry.level);
}
