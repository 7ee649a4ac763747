namespace Emberway;

public partial class UpgradeDesc
{
    public string localizationToken = "";
    public UpgradeBarType upgradeBarType;
    public bool showOnlyWholeNumbers;
    public bool showPercent;
    public float baseVal;
    public float growthVal;
    public float maxProg;
}
