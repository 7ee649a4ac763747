namespace Emberway;

public class TombstoneData
{
    public DamageData damageData = new();
    public float damageTime;
    public Vector2 damageOffset;
    public int numTombstonesBase = 1;
    public float numTombstonesGrowth = 1;
}
