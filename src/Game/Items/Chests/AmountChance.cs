namespace Emberway;

public partial class AmountChance
{
    public int amount;
    public int weight;
}
