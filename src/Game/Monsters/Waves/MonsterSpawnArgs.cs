namespace Emberway;

public partial class MonsterSpawnArgs
{
    public int id;
    public int count;
    public int weight;
}
