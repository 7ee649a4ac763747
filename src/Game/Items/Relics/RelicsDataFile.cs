namespace Emberway;

public class RelicsDataFile : OrvJSONDefinitionFile<RelicsDataFile>
{
    public List<Relic> relics = [];

    /// <summary>Ignores disabled relics.</summary>
    public Relic? GetDefOfId(int id) => relics.Find(relic => relic.id == id && relic.enabled);
}
