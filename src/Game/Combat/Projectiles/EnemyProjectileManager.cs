namespace Emberway;

/// <summary>The enemies' projectiles in flight.</summary>
public static class EnemyProjectileManager
{
    /// <summary>The projectiles in the order in which they were created.</summary>
    public static readonly List<EnemyProjectile> currentProjectiles = [];

    public static void RegisterProjectile(EnemyProjectile projectile) => currentProjectiles.Add(projectile);

    /// <summary>Projectiles that leave the screen are removed, unless they are still bouncing away or flickering out.</summary>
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

    /// <summary>Ends all projectiles, wherever they are, and removes whatever their ending creates.</summary>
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

    /// <summary>The first projectile that touches the circle.</summary>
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
