namespace Emberway;

public class ArcaneSpellbookModDef : ToolModDef
{
    public int projectileAmountBase;
    public float projectileAmountGrowth;
    public ProjectileType projectile;
    public int stormCountBase;
    public float stormCountGrowth;
    public float stormRadius;
    public float stormDistance;

    /// <summary>One of the modifications creates storms, the others shoot projectiles.</summary>
    public bool CastsStorms => id == ARCANE_STORM_DEF_ID;

    public int GetProjectileAmount(int level) => Count(projectileAmountBase, projectileAmountGrowth, level);

    public int GetStormCount(int level) => Count(stormCountBase, stormCountGrowth, level);
}
