namespace Emberway;

public class BoomerangModDef : ToolModDef
{
    public float cooldownReductionPercent;
    public ProjectileType boomerangProjectile;
}
