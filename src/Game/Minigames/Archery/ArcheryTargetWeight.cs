namespace Emberway;

public class ArcheryTargetWeight
{
    public ArcheryTargetRarity rarity;
    public int weight;
}
