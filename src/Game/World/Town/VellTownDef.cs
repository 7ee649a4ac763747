namespace Emberway;

/// <summary>The town: its houses and who lives in them.</summary>
public partial class VellTownDef : OrvData
{
    public List<VellTownNodeDef> nodes = [];
    public int maxResidents = 10;
}
