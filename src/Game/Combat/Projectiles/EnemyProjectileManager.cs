namespace Emberway;

/// <summary>What is in the air against the hero.</summary>
public static class EnemyProjectileManager
{
    /// <summary>In the order in which they were made.</summary>
    public static readonly List<EnemyProjectile> currentProjectiles = [];

    public static void RegisterProjectile(EnemyProjectile projectile) => currentProjectiles.Add(projectile);

    /// <summary>What leaves the screen is lost. What bounces away or flickers out may still be seen.</summary>
    public static void Tick(float deltaTime)
    {
        for (var i = 0; i < currentProjectiles.Count; i++)
        {
            var projectile = currentProjectiles[i];
            projectile.dead |= !projectile.IsOnScreen;
            if (projectile.dead && !projectile.inCustomDeath)
            {
                currentProjectiles.RemoveAt(i--);
                projectile.OnDeath();
            }
            else
            {
                projectile.Tick(deltaTime);
            }
        }
    }

    /// <summary>All of them end here, wherever they are. What their last words call up goes with them.</summary>
    public static void ClearProjectiles()
    {
        for (var left = currentProjectiles.Count; left > 0; left--)
        {
            var projectile = currentProjectiles[0];
            currentProjectiles.RemoveAt(0);
            projectile.OnDeath();
            ObjectPooling.Despawn(projectile);
        }
        currentProjectiles.ForEach(ObjectPooling.Despawn);
        currentProjectiles.Clear();
    }

    /// <summary>The first one that touches that circle.</summary>
    public static bool ProjectileWithinRadius(float radius, Vector2 position, out Vector2 thingHit)
    {
        foreach (var projectile in currentProjectiles)
        {
            thingHit = projectile.Transform.Position.Vec2() + projectile.currentDef.colliderOffset;
            if (Game.CircleWithinCircle(thingHit, position, projectile.currentDef.colliderRadius, radius))
                return true;
        }
        thingHit = Vector2.Zero;
        return false;
    }

    [StaticReset]
    internal static void Reset() => currentProjectiles.Clear();
}
