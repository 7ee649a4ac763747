/*
 * Keeps a list of star milestones, empty until it is filled.
 */
namespace Emberway;

public class StarMilestonesData : OrvJSONDefinitionFile<StarMilestonesData>
{
    public List<StarMilestone> defs = [];
}
