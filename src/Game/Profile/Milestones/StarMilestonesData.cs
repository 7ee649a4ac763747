namespace Emberway;

public class StarMilestonesData : OrvJSONDefinitionFile<StarMilestonesData>
{
    public List<StarMilestone> defs = [];

    public StarMilestone? GetDefOfId(int id) => defs.Find(def => def.id == id && def.enabled);
}
