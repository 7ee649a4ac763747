namespace Emberway;

public partial class MagicBowModDef : ToolModDef
{
    public int arrowAmountBase;
    public float arrowAmountGrowth;
    public ProjectileType arrowProjectile;
}
