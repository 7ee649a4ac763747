/*
 * Pairs a node with its weight in the random draw of MapEnvironmentDef.GetLoopingSection.
 */
namespace Emberway;

public sealed class MapNodeLoopSection
{
    public MapNodeDef? def;
    public int weight = 1;
    public Condition activeCondition = new();
}
