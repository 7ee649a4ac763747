namespace Emberway;

public class MonsterTierRandomDropRow
{
    public int level;
    public int basicWeight;
    public int magicalWeight;
    public int rareWeight;
    public int mythicWeight;
    public int legendaryWeight;
}
