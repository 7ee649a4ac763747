namespace Emberway;

public partial class BoomerangModDef : ToolModDef
{
    public float cooldownReductionPercent;
    public ProjectileType boomerangProjectile;
}
