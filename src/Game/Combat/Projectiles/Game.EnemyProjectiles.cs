namespace Emberway;

public sealed partial class Game
{
    /// <summary>Makes an enemy projectile; whoever keeps them says how.</summary>
    public static Func<Vector2, EnemyProjectileType, DamageData?, bool, int, EnemyProjectile?>? EnemyProjectileMaker { get; set; }

    public static EnemyProjectile? CreateEnemyProjectile(Vector2 position, EnemyProjectileType type, Component? monster, DamageData? damage, bool requireTarget, int paletteVariation) =>
        EnemyProjectileMaker?.Invoke(position, type, damage, requireTarget, paletteVariation);

    /// <summary>The monster's own, with what it deals.</summary>
    public static EnemyProjectile? CreateEnemyProjectile(Vector2 position, Monster monster)
    {
        var ranged = monster.monsterDef.rangedData;
        return ranged.projectileType == EnemyProjectileType.None
            ? null
            : CreateEnemyProjectile(position + ranged.spawnOffset, ranged.projectileType, monster, monster.GetRangedDamage(), true, -1);
    }
}
