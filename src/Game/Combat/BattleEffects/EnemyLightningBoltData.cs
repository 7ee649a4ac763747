namespace Emberway;

public partial class EnemyLightningBoltData
{
    public float radiusGrowth;
}
