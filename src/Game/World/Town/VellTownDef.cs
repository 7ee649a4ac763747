namespace Emberway;

/// <summary>The town: its houses and who lives in them.</summary>
public class VellTownDef : OrvData
{
    public List<VellTownNodeDef> nodes = [];
    public int maxResidents = 10;
}
