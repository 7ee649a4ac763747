namespace Emberway;

public partial class IdChance
{
    public int id;
    public int weight;
}
