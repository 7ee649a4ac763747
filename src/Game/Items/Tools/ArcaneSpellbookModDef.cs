namespace Emberway;

public partial class ArcaneSpellbookModDef : ToolModDef
{
    public int projectileAmountBase;
    public float projectileAmountGrowth;
    public ProjectileType projectile;
    public int stormCountBase;
    public float stormCountGrowth;
    public float stormRadius;
    public float stormDistance;
}
