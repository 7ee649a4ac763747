namespace Emberway;

/// <summary>The goblins who bring the goblin queen her food.</summary>
public class BossHelperDefs : OrvData
{
    public BossHelperData grapeGoblin = new();
    public BossHelperData hamGoblin = new();
    public BossHelperData bombGoblin = new();
}
