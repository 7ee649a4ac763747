namespace Emberway;

/// <summary>The projectiles of the hero's side in flight.</summary>
public static class ProjectileManager
{
    /// <summary>The value for projectiles that pierce everything.</summary>
    public const int PIERCE_ALL = -1;

    /// <summary>The projectiles in the order in which they were created.</summary>
    public static readonly List<Projectile> activeProjectiles = [];

    /// <summary>The same projectiles by their objects' numbers.</summary>
    public static readonly Dictionary<int, Projectile> activeProjectileAccess = [];

    public static event Action<Projectile>? onProjectileCreation;

    /// <summary>Null for a type without a definition.</summary>
    /// <param name="speed">0 uses the projectile's own speed.</param>
    /// <param name="onTheFlyDef">Replaces the type's definition for this one shot.</param>
    public static Projectile? CreateProjectile(
        ProjectileType type,
        int level,
        Vector3 position,
        Player? source,
        Vector2 direction,
        float speed = 0,
        Action<Monster>? onCollision = null,
        ProjectileDef? onTheFlyDef = null
    )
    {
        var defs = Game.Def.projectileDefs;
        if ((onTheFlyDef ?? defs.GetDef(type)) is not { } def)
            return null;
        var made = ObjectPooling.Spawn(defs.Template, position + def.positionOffset)!;
        made.Init(def, type, level, direction, speed > 0 ? speed : def.speed, source.OrNone(), onCollision);
        activeProjectiles.Add(made);
        activeProjectileAccess.Add(made.Object.InstanceId, made);
        onProjectileCreation?.Invoke(made);
        return made;
    }

    /// <summary>A higher level gives a larger ball.</summary>
    public static Projectile? CreateFireballProjectile(int level, Vector3 position, Player? source, Action<Monster>? onCollision = null)
    {
        var type = level switch
        {
            < 40 => ProjectileType.Fireball1,
            < 70 => ProjectileType.Fireball2,
            < 99 => ProjectileType.Fireball3,
            _ => ProjectileType.Fireball4,
        };
        return CreateProjectile(type, level, position, source, Vector2.UnitY, 0, onCollision);
    }

    /// <summary>Releases projectiles that floated around their caster: each gets a different monster as its target while there are enough.</summary>
    public static void AssignRandomMonsterTargets(List<Projectile> projectiles)
    {
        List<Monster>? victims = null;
        ActorFactory.TryGetActiveMonsterCollection(ref victims, monster => monster.IsAlive());
        for (var i = 0; i < projectiles.Count; i++)
        {
            var projectile = projectiles[i];
            projectile.ProjectileTransform.SetParent(ObjectPooling.objectPoolsTransform);
            projectile.currentSortOrderOffset = projectile.currentDef.sortOrderOffset;
            projectile.targetMonster = i < victims!.Count ? victims[i] : victims.RandElement();
            projectile.pauseAI = false;
        }
    }

    public static void Tick(float deltaTime)
    {
        for (var i = 0; i < activeProjectiles.Count; i++)
        {
            if (activeProjectiles[i].dead)
                Release(i--);
            else
                activeProjectiles[i].Tick(deltaTime);
        }
    }

    static void Release(int index)
    {
        var projectile = activeProjectiles[index];
        activeProjectiles.RemoveAt(index);
        activeProjectileAccess.Remove(projectile.Object.InstanceId);
        var destroyed = projectile.destroyedCallback;
        projectile.destroyedCallback = null;
        destroyed?.Invoke();
        ObjectPooling.Despawn(projectile);
    }

    /// <summary>Removes all projectiles, so that none reaches the next run.</summary>
    public static void ClearProjectiles()
    {
        while (activeProjectiles.Count > 0)
            Release(activeProjectiles.Count - 1);
    }

    [StaticReset]
    internal static void Reset()
    {
        activeProjectiles.Clear();
        activeProjectileAccess.Clear();
        onProjectileCreation = null;
    }
}
