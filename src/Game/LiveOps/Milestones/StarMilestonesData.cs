namespace Emberway;

public partial class StarMilestonesData : OrvJSONDefinitionFile<StarMilestonesData>
{
    public List<StarMilestone> defs = [];
}
