namespace Emberway;

public class EnemyLightningBoltData
{
    public float radiusGrowth;
}
