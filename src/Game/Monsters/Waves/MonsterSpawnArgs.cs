namespace Emberway;

public class MonsterSpawnArgs
{
    public int id;
    public int count;
    public int weight;
}
