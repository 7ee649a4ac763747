namespace Emberway;

public partial class ArcheryTargetWeight
{
    public ArcheryTargetRarity rarity;
    public int weight;
}
