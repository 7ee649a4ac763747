namespace Emberway;

public partial class GearPerkDefDataFile : BaseDataFile
{
    public GearPerkDef[] gearPerkDefs = [];
}
