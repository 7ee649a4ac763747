namespace Emberway;

public class AmountChance
{
    public int amount;
    public int weight;
}
