namespace Emberway;

public sealed partial class Game
{
    /// <summary>None for a type without a definition, and when it needs somebody to aim at and there is nobody.</summary>
    /// <param name="alternatePaletteVariation">-1 keeps the row that its definition asks for.</param>
    public static EnemyProjectile? CreateEnemyProjectile(Vector2 position, EnemyProjectileType type, Monster? monster, DamageData? damage, bool requireTarget, int alternatePaletteVariation = -1)
    {
        var defs = Def.enemyProjectileDefs;
        if (defs.GetDef(type) is not { } def || requireTarget && !(monster?.targetPlayer).Exists())
            return null;
        var made = ObjectPooling.Spawn(defs.Template, new Vector3(position, 0))!;
        made.Init(def, damage ?? new DamageData(), monster, alternatePaletteVariation);
        return made;
    }

    /// <summary>The monster's own, with what it deals.</summary>
    public static EnemyProjectile? CreateEnemyProjectile(Vector2 position, Monster monster) => CreateEnemyProjectile(position, monster, monster.monsterDef.rangedData.projectileType);

    public static EnemyProjectile? CreateEnemyProjectile(Vector2 position, Monster monster, EnemyProjectileType type)
    {
        if (Def.enemyProjectileDefs.GetDef(type) is not { } def)
            return null;
        var from = position + monster.monsterDef.rangedData.spawnOffset + def.spawnPos;
        return CreateEnemyProjectile(from, type, monster, monster.GetRangedDamage(), true);
    }
}
