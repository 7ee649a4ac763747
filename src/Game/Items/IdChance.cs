namespace Emberway;

public class IdChance
{
    public int id;
    public int weight;
}
