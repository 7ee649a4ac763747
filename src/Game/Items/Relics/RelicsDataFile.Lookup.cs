namespace Emberway;

public partial class RelicsDataFile
{
    /// <summary>Relics that are switched off are passed over.</summary>
    public Relic? GetDefOfId(int id) => relics.Find(relic => relic.id == id && relic.enabled);
}
