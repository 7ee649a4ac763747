namespace Emberway;

public class MonsterBuddyData
{
    public Vector2 positionOffset;
    public bool randomXFlip;
    public int count;
    public int monsterDefID;
    public bool disableRewards;
}
