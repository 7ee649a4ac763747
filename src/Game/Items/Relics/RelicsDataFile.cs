namespace Emberway;

public partial class RelicsDataFile : OrvJSONDefinitionFile<RelicsDataFile>
{
    public List<Relic> relics = [];
}
