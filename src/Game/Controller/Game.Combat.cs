namespace Emberway;

public sealed partial class Game
{
    const float DeathMargin = 3;

    public static Monster? SpawnEnemy(
        MonsterDef def,
        Vector3 worldPosition,
        int level,
        int spawnAreaId,
        MonsterStateDef? alternateStateDef,
        bool useActiveMonsterList,
        bool disableRewards,
        int alternatePalette
    ) => ActorFactory.CreateMonster(def, level, spawnAreaId, worldPosition, alternateStateDef, useActiveMonsterList, disableRewards, alternatePalette);

    /// <summary>Ticks all monsters, and removes the dead ones when their end animation is over.</summary>
    public static void UpdateMonsters(float dt)
    {
        var monsters = ActorFactory.activeMonsterList;
        for (var i = 0; i < monsters.Count; i++)
        {
            var monster = monsters[i];
            monster.Tick(dt);
            if (
                (monster.CurrentState == MonsterState.Dead || !monster.Object.ActiveInTree)
                && !monster.inSummonCycle
                && !monster.IsFalling(CameraController.Min.Y - DeathMargin)
            )
                ActorFactory.DespawnMonster(monster, i--);
        }
    }

    public static void DespawnRemainingMonsters()
    {
        while (ActorFactory.activeMonsterList.Count > 0)
            ActorFactory.DespawnMonster(ActorFactory.activeMonsterList[0], 0);
    }

    public static bool CircleWithinCircle(Vector2 pos1, Vector2 pos2, float radius1, float radius2) => Shapes.CircleCircle(pos1, radius1, pos2, radius2);

    public static bool PointWithinCircle(Vector3 point, Vector3 circlePosition, float radius) => point.InRadius(circlePosition, radius);

    public static bool PlayerOverlapCircle(Vector2 center, float radius) =>
        player.Exists() && CircleWithinCircle(center, player.ColliderCenter, radius, player.Radius);

    /// <summary>Calls the function when the collider touches the hero.</summary>
    public static void CheckCircleCollisionVsPlayer(CircleCollider2D collider, Action function)
    {
        if (PlayerOverlapCircle(collider.Center, collider.Radius))
            function();
    }

    public static bool PlayerWithinBounds(Bounds bounds) => player.Exists() && player.ColliderBounds.Intersects(bounds);

    /// <summary>Distributes the positions evenly over a circle, counter-clockwise from the right.</summary>
    public static void GetCirclePositions(List<Vector3> positions, Vector3 center, float radius, float rotation)
    {
        for (var i = 0; i < positions.Count; i++)
            positions[i] = new Vector3(center.Vec2() + new Vector2(radius, 0).Rotate(360f / positions.Count * i + rotation), 0);
    }

    /// <summary>Each swing hits an object once: the method returns the swing's id, and the caller passes it in again next time.</summary>
    public static bool HitWithPlayerWeapon(Vector3 position, float radius, int prevHitId, out int hitId)
    {
        hitId = prevHitId;
        if (!player.Exists() || !player.WeaponEnabled || player.weaponSwingId == prevHitId)
            return false;
        if (Physics.OverlapCircle(position.Vec2(), radius, genericCollisionHits, Physics.AllLayers, "playerWeapon") == 0)
            return false;
        hitId = player.weaponSwingId;
        player.swingTouches = true;
        return true;
    }

    /// <summary>
    /// The same for an object that may block the hero: while it does, every swing hits it, because otherwise the run could get stuck.
    /// </summary>
    public static bool HitWithPlayerWeapon(Vector2 center, float radius, Bounds unwalkable, int prevHitId, out int hitId)
    {
        if (HitWithPlayerWeapon(new Vector3(center, 0), radius, prevHitId, out hitId))
            return true;
        if (!player.Exists() || !player.WeaponEnabled || player.weaponSwingId == prevHitId || !unwalkable.Contains(new Vector3(player.NeckPos, 0)))
            return false;
        hitId = player.weaponSwingId;
        player.swingTouches = true;
        return true;
    }

    /// <summary>The hero's projectiles in that area.</summary>
    public static IReadOnlyList<Projectile> ActivePlayerProjectilesHit(Vector3 position, float radius)
    {
        if (ProjectileManager.activeProjectiles.Count == 0)
            return [];
        var hits = new List<Projectile>();
        var count = Physics.OverlapCircle(position.Vec2(), radius, genericCollisionHits, Physics.AllLayers, TAG_PLAYER_PROJECTILE);
        for (var i = 0; i < count; i++)
        {
            if (ProjectileManager.activeProjectileAccess.TryGetValue(genericCollisionHits[i].Object.InstanceId, out var projectile) && !projectile.dead)
                hits.Add(projectile);
        }
        return hits;
    }

    public static bool ClickingWithinBounds(Bounds worldBounds) => ClickingWithinBounds(worldBounds, out _);

    public static bool ClickingWithinBounds(Bounds worldBounds, out Vector2 worldClickPos) => ClickingWithin(mainCamera, worldBounds, out worldClickPos);

    public static bool ClickingWithinUIBounds(Bounds worldBounds) => ClickingWithinUIBounds(worldBounds, out _);

    public static bool ClickingWithinUIBounds(Bounds worldBounds, out Vector2 worldClickPos) => ClickingWithin(UI.camera, worldBounds, out worldClickPos);

    /// <summary>Whether a touch began in the area in this step. The position is that of the last touch checked.</summary>
    static bool ClickingWithin(Camera? camera, Bounds bounds, out Vector2 place)
    {
        place = Vector2.Zero;
        if (!camera.Exists())
            return false;
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase != TouchPhase.Began)
                continue;
            place = camera.ScreenToWorld(touch.Position).Vec2();
            if (bounds.Contains(new Vector3(place, 0)))
                return true;
        }
        return false;
    }

    // Damage to an area: monsters and objects.

    /// <summary>With a cap only the first monsters are hit, in the order in which they appeared.</summary>
    /// <param name="hitMonsters">Receives the monsters that were hit.</param>
    /// <param name="finalDamageDealt">May still change the damage when the target is known.</param>
    public static void DamageMonstersInRadius(
        Vector2 position,
        DamageData damage,
        Action<Monster>? damageCallback = null,
        List<Monster>? hitMonsters = null,
        int hitCap = -1,
        Action<Monster, DamageData>? finalDamageDealt = null
    )
    {
        DamageBreakablesInRadius(position, damage.maximumRadius, (int)damage.amount);
        DamageObstaclesInRadius(position, damage.maximumRadius, (int)damage.amount);
        DamageMonsters(
            monster => (damage.damageFliers || !monster.monsterDef.isFlying) && IsReached(monster, position, damage),
            damage,
            damageCallback,
            hitMonsters,
            hitCap,
            finalDamageDealt
        );
    }

    /// <summary>Also hits flying monsters, whatever the packet says.</summary>
    public static void DamageMonstersInBounds(
        Bounds bounds,
        DamageData damage,
        Action<Monster>? damageCallback = null,
        List<Monster>? hitMonsters = null,
        int hitCap = -1
    )
    {
        DamageBreakablesInBounds(bounds, (int)damage.amount);
        DamageObstaclesInBounds(bounds, (int)damage.amount);
        DamageMonsters(
            monster => monster.hitCircles.CheckCollisionBounds(bounds) || monster.circleCollider.Bounds.Intersects(bounds),
            damage,
            damageCallback,
            hitMonsters,
            hitCap,
            null
        );
    }

    /// <summary>The edge of the radius counts as inside.</summary>
    static bool IsReached(Monster monster, Vector2 position, DamageData damage) =>
        Vector2.Distance(position, monster.BodyNear(position)) <= monster.circleCollider.Radius + MathF.Max(damage.maximumRadius, damage.minimumRadius)
        || monster.hitCircles.CheckCollision(position, damage.maximumRadius);

    /// <summary>Each monster gets its own packet, so that changes for one don't affect the next.</summary>
    static void DamageMonsters(
        Predicate<Monster> isHit,
        DamageData damage,
        Action<Monster>? damageCallback,
        List<Monster>? hitMonsters,
        int hitCap,
        Action<Monster, DamageData>? finalDamageDealt
    )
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

    public static void DamagePlayersInRadius(
        Vector2 position,
        float radius,
        Monster? monster,
        DamageData damage,
        Action? damageCallback = null,
        Action? onBlocked = null
    )
    {
        if (PlayerOverlapCircle(position, radius))
            DamagePlayer(monster, damage, damageCallback, onBlocked);
    }

    public static void DamagePlayersInBounds(Bounds bounds, Monster? monster, DamageData damage, Action? damageCallback = null, Action? onBlocked = null)
    {
        if (PlayerWithinBounds(bounds))
            DamagePlayer(monster, damage, damageCallback, onBlocked);
    }

    /// <summary>The monster's own damage, unless the packet gives an amount.</summary>
    static void DamagePlayer(Monster? monster, DamageData damage, Action? damageCallback, Action? onBlocked)
    {
        var blow = damage.Clone();
        if (!damage.useAbsoluteDamage && monster.Exists())
            blow.amount = monster.GetDamageOutput(player);
        if (player.TakeDamage(blow, onBlocked))
            damageCallback?.Invoke();
    }

    // Damages breakable objects too. A negative amount destroys them at once.

    public static void DamageBreakablesInRadius(Vector2 position, float radius, int damageAmount) =>
        DamageBreakables(damageAmount, breakable => CircleWithinCircle(breakable.Position, position, breakable.curDef!.colliderRadius, radius));

    public static void DamageBreakablesInBounds(Bounds bounds, int damageAmount) =>
        DamageBreakables(damageAmount, breakable => Around(breakable.Transform.Position, breakable.curDef!.colliderRadius).Intersects(bounds));

    public static void DamageObstaclesInRadius(Vector2 position, float radius, int damageAmount) =>
        DamageObstacles(damageAmount, obstacle =>
            CircleWithinCircle(obstacle.Position + obstacle.curDef!.clickOffset, position, obstacle.curDef.clickRadius, radius)
        );

    public static void DamageObstaclesInBounds(Bounds bounds, int damageAmount) =>
        DamageObstacles(damageAmount, obstacle =>
            Around(new Vector3(obstacle.Position + obstacle.curDef!.clickOffset, 0), obstacle.curDef.clickRadius).Intersects(bounds)
        );

    static Bounds Around(Vector3 place, float radius) => new(place, new Vector3(radius, radius, 0));

    static void DamageBreakables(int damageAmount, Func<Breakable, bool> isHit)
    {
        for (var i = 0; i < currentBreakables.Count; i++)
        {
            var breakable = currentBreakables[i];
            if (breakable.state != Breakable.State.Alive || !isHit(breakable))
                continue;
            if (damageAmount < 0)
                breakable.InstaKill();
            else
                breakable.TakeDamage(damageAmount);
        }
    }

    /// <summary>Counts as one hit per obstacle, whatever the damage.</summary>
    static void DamageObstacles(int damageAmount, Func<Obstacle, bool> isHit)
    {
        for (var i = 0; i < currentObstacles.Count; i++)
        {
            var obstacle = currentObstacles[i];
            if (obstacle.dead || obstacle.hiding || !isHit(obstacle))
                continue;
            if (damageAmount < 0)
                obstacle.dead = true;
            else
                obstacle.TakeDamage();
        }
    }

    /// <summary>Null for a type without a definition, or when the projectile needs a target and there is none.</summary>
    /// <param name="alternatePaletteVariation">-1 uses the palette row of the definition.</param>
    public static EnemyProjectile? CreateEnemyProjectile(
        Vector2 position,
        EnemyProjectileType type,
        Monster? monster,
        DamageData? damage,
        bool requireTarget,
        int alternatePaletteVariation = -1
    )
    {
        var defs = Def.enemyProjectileDefs;
        if (defs.GetDef(type) is not { } def || requireTarget && !(monster?.targetPlayer).Exists())
            return null;
        var made = ObjectPooling.Spawn(defs.Template, new Vector3(position, 0))!;
        made.Init(def, damage ?? new DamageData(), monster, alternatePaletteVariation);
        return made;
    }

    /// <summary>Creates the monster's own projectile with its damage.</summary>
    public static EnemyProjectile? CreateEnemyProjectile(Vector2 position, Monster monster) =>
        CreateEnemyProjectile(position, monster, monster.monsterDef.rangedData.projectileType);

    public static EnemyProjectile? CreateEnemyProjectile(Vector2 position, Monster monster, EnemyProjectileType type)
    {
        if (Def.enemyProjectileDefs.GetDef(type) is not { } def)
            return null;
        var from = position + monster.monsterDef.rangedData.spawnOffset + def.spawnPos;
        return CreateEnemyProjectile(from, type, monster, monster.GetRangedDamage(), true);
    }

    /// <summary>Iterates backwards: bombs that are created meanwhile wait for the next step.</summary>
    public static void UpdateBombs(float dt)
    {
        for (var i = bombs.Count - 1; i >= 0; i--)
        {
            var bomb = bombs[i];
            if (bomb.Tick(dt))
                continue;
            bombs.RemoveAt(i);
            ObjectPooling.Despawn(bomb);
        }
    }

    public static void ClearBombs()
    {
        foreach (var bomb in bombs)
            ObjectPooling.Despawn(bomb);
        bombs.Clear();
    }
}
