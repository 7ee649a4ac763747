namespace Emberway;

public class AncientUrnModDef : ToolModDef
{
    public int ghostAmountBase;
    public float ghostAmountGrowth;
    public ProjectileType projectile;

    public int GetGhostAmount(int level) => Count(ghostAmountBase, ghostAmountGrowth, level);
}
