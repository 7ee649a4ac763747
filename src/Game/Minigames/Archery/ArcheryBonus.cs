namespace Emberway;

public class ArcheryBonus
{
    public ArcheryBonusType type;
    public int weight;
}
