namespace Emberway;

public class RelicsDataFile : OrvJSONDefinitionFile<RelicsDataFile>
{
    public List<Relic> relics = [];

    /// <summary>Relics that are switched off are passed over.</summary>
    public Relic? GetDefOfId(int id) => relics.Find(relic => relic.id == id && relic.enabled);
}
