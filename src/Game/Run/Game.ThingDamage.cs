/*
 * Deals damage over an area to the breakables and obstacles on the road. Each public method turns
 * its circle or box into a test and hands it to the loop for its kind. That loop walks the
 * matching list of Game, passes over what is already broken or hidden, and applies the hit. The
 * loops take nothing out of the lists; UpdateThings does that once a thing is gone.
 */
namespace Emberway;

/// <summary>What stands on the road takes its part. Below 0 the damage breaks it, however strong it is.</summary>
public sealed partial class Game
{
    public static void DamageBreakablesInRadius(Vector2 position, float radius, int damageAmount) =>
        DamageBreakables(damageAmount, breakable => CircleWithinCircle(breakable.Position, position, breakable.curDef!.colliderRadius, radius));

    public static void DamageBreakablesInBounds(Bounds bounds, int damageAmount) =>
        DamageBreakables(damageAmount, breakable => Around(breakable.Transform.Position, breakable.curDef!.colliderRadius).Intersects(bounds));

    /// <summary>
    /// Obstacles are hit by their click circle, which clickOffset shifts away from their position.
    /// </summary>
    public static void DamageObstaclesInRadius(Vector2 position, float radius, int damageAmount) =>
        DamageObstacles(damageAmount, obstacle => CircleWithinCircle(obstacle.Position + obstacle.curDef!.clickOffset, position, obstacle.curDef.clickRadius, radius));

    public static void DamageObstaclesInBounds(Bounds bounds, int damageAmount) =>
        DamageObstacles(damageAmount, obstacle => Around(new Vector3(obstacle.Position + obstacle.curDef!.clickOffset, 0), obstacle.curDef.clickRadius).Intersects(bounds));

    static Bounds Around(Vector3 place, float radius) => new(place, new Vector3(radius, radius, 0));

    static void DamageBreakables(int damageAmount, Func<Breakable, bool> isHit)
    {
        // Goes by index, because a foreach would throw if a hit added something to the list.
        for (var i = 0; i < currentBreakables.Count; i++)
        {
            var breakable = currentBreakables[i];
            if (breakable.state != Breakable.State.Alive || !isHit(breakable))
                continue;
            // 0 isn't below 0, so it goes to TakeDamage like an ordinary hit.
            if (damageAmount < 0)
                breakable.InstaKill();
            else
                breakable.TakeDamage(damageAmount);
        }
    }

    /// <summary>One hit each, whatever its strength.</summary>
    static void DamageObstacles(int damageAmount, Func<Obstacle, bool> isHit)
    {
        for (var i = 0; i < currentObstacles.Count; i++)
        {
            var obstacle = currentObstacles[i];
            if (obstacle.dead || obstacle.hiding || !isHit(obstacle))
                continue;
            // With -1 the obstacle is dead at once, while 0, 1 and 50 all end in the same
            // TakeDamage call, which gets no amount.
            if (damageAmount < 0)
                obstacle.dead = true;
            else
                obstacle.TakeDamage();
        }
    }
}
