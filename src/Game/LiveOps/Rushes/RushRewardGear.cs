/*
 * Links a rush to a piece of gear through the gear's id.
 */
namespace Emberway;

public class RushRewardGear
{
    public int gearDefId;
    public int weight;
    public bool isExclusive;
}
