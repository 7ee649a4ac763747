namespace Emberway;

public partial class Relic : OrvDefinition
{
    public int tier;
    public int weight;
    public int maxLevel;
    public Attrib attrib;
    public float value;
    public int group;
}
