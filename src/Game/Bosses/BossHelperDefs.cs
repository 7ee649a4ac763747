namespace Emberway;

/// <summary>Who brings the goblin queen her lunch.</summary>
public class BossHelperDefs : OrvData
{
    public BossHelperData grapeGoblin = new();
    public BossHelperData hamGoblin = new();
    public BossHelperData bombGoblin = new();
}
