namespace Emberway;

public partial class GearDefDataFile : OrvJSONDefinitionFile<GearDefDataFile>
{
    public GearDef[] gearDefs = [];
}
