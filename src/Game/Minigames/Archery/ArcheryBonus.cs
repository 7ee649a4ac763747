namespace Emberway;

public partial class ArcheryBonus
{
    public ArcheryBonusType type;
    public int weight;
}
