namespace Emberway;

/// <summary>Who touches whom. Circles that only meet don't overlap.</summary>
public sealed partial class Game
{
    static readonly Collider2D[] genericCollisions = new Collider2D[100];

    public static bool CircleWithinCircle(Vector2 pos1, Vector2 pos2, float radius1, float radius2) => Shapes.CircleCircle(pos1, radius1, pos2, radius2);

    public static bool PlayerOverlapCircle(Vector2 center, float radius) =>
        player.Exists() && CircleWithinCircle(center, player.ColliderCenter, radius, player.ColliderRadius);

    /// <summary>Each swing strikes a thing once: it hands back the swing's id, and brings it along next time.</summary>
    public static bool HitWithPlayerWeapon(Vector3 position, float radius, int prevHitId, out int hitId)
    {
        hitId = prevHitId;
        if (!player.Exists() || !player.weaponEnabled || player.weaponSwingId == prevHitId)
            return false;
        if (Physics.OverlapCircle(new Vector2(position.X, position.Y), radius, genericCollisions, Physics.AllLayers, "playerWeapon") == 0)
            return false;
        hitId = player.weaponSwingId;
        return true;
    }

    public static List<Projectile> ActivePlayerProjectilesHit(Vector3 position, float radius)
    {
        var count = Physics.OverlapCircle(new Vector2(position.X, position.Y), radius, genericCollisions, Physics.AllLayers, "playerProjectile");
        return [.. genericCollisions.Take(count).Select(collider => collider.Object.GetInParents<Projectile>()).OfType<Projectile>()];
    }

    /// <summary>Below 0 it breaks them, however strong they are.</summary>
    public static void DamageBreakablesInRadius(Vector2 position, float radius, int damageAmount)
    {
        for (var i = 0; i < currentBreakables.Count; i++)
        {
            var breakable = currentBreakables[i];
            if (breakable.state != Breakable.State.Alive || !CircleWithinCircle(breakable.Position, position, breakable.curDef!.colliderRadius, radius))
                continue;
            if (damageAmount < 0)
                breakable.InstaKill();
            else
                breakable.TakeDamage(damageAmount);
        }
    }

    /// <summary>One hit each, whatever its strength; below 0 they are gone at once.</summary>
    public static void DamageObstaclesInRadius(Vector2 position, float radius, int damageAmount)
    {
        for (var i = 0; i < currentObstacles.Count; i++)
        {
            var obstacle = currentObstacles[i];
            if (obstacle.dead || obstacle.hiding || !CircleWithinCircle(obstacle.Position + obstacle.curDef!.clickOffset, position, obstacle.curDef.clickRadius, radius))
                continue;
            if (damageAmount < 0)
                obstacle.dead = true;
            else
                obstacle.TakeDamage();
        }
    }

    /// <summary>What stands around takes its part too.</summary>
    public static void DamageMonstersInRadius(Vector2 position, DamageData damage)
    {
        DamageBreakablesInRadius(position, damage.maximumRadius, (int)damage.amount);
        DamageObstaclesInRadius(position, damage.maximumRadius, (int)damage.amount);
    }
}
