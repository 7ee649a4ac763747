/*
 * Treats four projectile types as boomerangs; a further variant counts as one only when it is
 * added to this pattern.
 */
namespace Emberway;

public static class ProjectileTypeExtension
{
    public static bool IsBoomerang(this ProjectileType type) =>
        type is ProjectileType.Boomerang or ProjectileType.BoomerangHeavy or ProjectileType.BoomerangSharp or ProjectileType.BoomerangLightning;
}
