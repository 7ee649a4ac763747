namespace Emberway;

/// <summary>Blows that cover a place: everybody in it, and everything.</summary>
public sealed partial class Game
{
    /// <summary>With a cap only the first ones are hurt, in the order in which they came.</summary>
    /// <param name="hitMonsters">Gathers those who were hurt.</param>
    /// <param name="finalDamageDealt">May still change the blow, once it is known whom it meets.</param>
    public static void DamageMonstersInRadius(Vector2 position, DamageData damage, Action<Monster>? damageCallback = null, List<Monster>? hitMonsters = null,
        int hitCap = -1, Action<Monster, DamageData>? finalDamageDealt = null)
    {
        DamageBreakablesInRadius(position, damage.maximumRadius, (int)damage.amount);
        DamageObstaclesInRadius(position, damage.maximumRadius, (int)damage.amount);
        DamageMonsters(monster => (damage.damageFliers || !monster.monsterDef.isFlying) && IsReached(monster, position, damage), damage, damageCallback, hitMonsters, hitCap, finalDamageDealt);
    }

    /// <summary>Here fliers are hit too, whatever the packet says.</summary>
    public static void DamageMonstersInBounds(Bounds bounds, DamageData damage, Action<Monster>? damageCallback = null, List<Monster>? hitMonsters = null, int hitCap = -1)
    {
        DamageBreakablesInBounds(bounds, (int)damage.amount);
        DamageObstaclesInBounds(bounds, (int)damage.amount);
        DamageMonsters(monster => monster.hitCircles.CheckCollisionBounds(bounds) || monster.circleCollider.Bounds.Intersects(bounds), damage, damageCallback, hitMonsters, hitCap, null);
    }

    /// <summary>The rim belongs to the radius.</summary>
    static bool IsReached(Monster monster, Vector2 position, DamageData damage) =>
        Vector2.Distance(position, monster.circleCollider.Center) <= monster.circleCollider.Radius + MathF.Max(damage.maximumRadius, damage.minimumRadius)
        || monster.hitCircles.CheckCollision(position, damage.maximumRadius);

    /// <summary>Each takes a packet of its own: what one does to it doesn't reach the next.</summary>
    static void DamageMonsters(Predicate<Monster> isHit, DamageData damage, Action<Monster>? damageCallback, List<Monster>? hitMonsters, int hitCap, Action<Monster, DamageData>? finalDamageDealt)
    {
        var hits = 0;
        for (var i = 0; i < ActorFactory.activeMonsterList.Count && hits != hitCap; i++)
        {
            var monster = ActorFactory.activeMonsterList[i];
            if (!monster.Exists() || !monster.IsAlive() || !isHit(monster))
                continue;
            hits++;
            var blow = damage.Clone();
            hitMonsters?.Add(monster);
            finalDamageDealt?.Invoke(monster, blow);
            monster.TakeDamage(blow, null);
            damageCallback?.Invoke(monster);
        }
    }

    public static void DamagePlayersInRadius(Vector2 position, float radius, Monster? monster, DamageData damage, Action? damageCallback = null, Action? onBlocked = null)
    {
        if (PlayerOverlapCircle(position, radius))
            DamagePlayer(monster, damage, damageCallback, onBlocked);
    }

    public static void DamagePlayersInBounds(Bounds bounds, Monster? monster, DamageData damage, Action? damageCallback = null, Action? onBlocked = null)
    {
        if (PlayerWithinBounds(bounds))
            DamagePlayer(monster, damage, damageCallback, onBlocked);
    }

    /// <summary>A monster strikes as hard as it can, unless the packet says how hard.</summary>
    static void DamagePlayer(Monster? monster, DamageData damage, Action? damageCallback, Action? onBlocked)
    {
        var blow = damage.Clone();
        if (!damage.useAbsoluteDamage && monster.Exists())
            blow.amount = monster.GetDamageOutput(player);
        if (player.TakeDamage(blow, onBlocked))
            damageCallback?.Invoke();
    }
}
