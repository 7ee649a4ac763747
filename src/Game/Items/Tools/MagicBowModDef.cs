/*
 * Adds arrow values to a modification; the arrow count grows with the tool's level through Count.
 */
namespace Emberway;

public class MagicBowModDef : ToolModDef
{
    public int arrowAmountBase;
    public float arrowAmountGrowth;
    public ProjectileType arrowProjectile;

    public int GetArrowAmount(int level) => Count(arrowAmountBase, arrowAmountGrowth, level);
}
