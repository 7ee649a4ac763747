namespace Emberway;

/// <summary>Whom and what it meets on its way.</summary>
public sealed partial class Projectile
{
    /// <summary>What it has struck, by the object's number and life: the next monster in the same object is another one.</summary>
    readonly HashSet<long> _collidedObjects = [];

    int _pierceAmount;
    int _boomerangHitsLeft;

    /// <summary>Where it strikes. This place doesn't turn with it.</summary>
    Vector2 HitCenter => Position + currentDef.collisionOffset;

    static long Key(Component thing) => (long)thing.Object.InstanceId << 32 | (uint)thing.Object.Life;

    bool HasStruck(Component thing) => _collidedObjects.Contains(Key(thing));

    void StrikeMonsters()
    {
        var monsters = ActorFactory.activeMonsterList;
        for (var i = 0; i < monsters.Count && !dead; i++)
        {
            var monster = monsters[i];
            if (!CanStrike(monster) || !monster.CollidedWithMonster(HitCenter, currentDef.collisionRadius))
                continue;
            Strike(monster);
            if (monster.IsBoss && projectileAI == ProjectileAI.Boomerang)
            {
                Audio.PlaySound(SoundFXType.BattleToolBoomerangHit, worldSoundSource: Projectile_T);
                MakeBoomerangComeBack();
                return;
            }
            DecrementPierceCount(HitCenter, false);
        }
    }

    bool CanStrike(Monster monster) => monster.Exists() && !HasStruck(monster) && monster.IsAlive() && (_boomerangHitsLeft > 0 || !type.IsBoomerang());

    void Strike(Monster monster)
    {
        onMonsterCollision?.Invoke(monster, this);
        var blow = HitFor(monster);
        if (blow.amount > 0)
            monster.TakeDamage(blow, null);
        _collidedObjects.Add(Key(monster));
        CheckCollisionEffects(monster, HitCenter);
        _collisionCallback?.Invoke(monster);
    }

    DamageData HitFor(Monster monster)
    {
        var blow = damageData.Clone();
        var hero = (damageData.source as Player).OrNone();
        if (hero is not null)
            blow.amount = damageData.GetAmount(hero);
        if (hero is not null && type == ProjectileType.BladeShot && Utils.Random.PassesRandomRoll((int)hero.GetAttributeValue(Attrib.BladeShotCritChance)))
        {
            blow.amount *= hero.GetAttributeValue(Attrib.CriticalDamage);
            blow.isCriticalHit = true;
        }
        if (currentDef.useDirKnockback)
        {
            var push = HitCenter.DirectionTo(monster.BodyPos.Vec2()) * currentDef.dirKnockbackAmount;
            (blow.knockbackX, blow.knockbackY, blow.knockBack) = (push.X, push.Y, true);
        }
        if (hero is not null && damageData.toolInst is not null)
            blow.amount *= 1 + hero.GetAttributeValue(Attrib.RangedToolDamageIncrease) / 100;
        return blow;
    }

    /// <summary>What a hit triggers, and the status effects that it may leave on a survivor.</summary>
    public void CheckCollisionEffects(Monster monster, Vector2 collisionPosition)
    {
        foreach (var effect in currentDef.collisionBattleEffects)
            Game.SpawnBattleEffect(effect.type, playerSource, _level, new Vector3(collisionPosition, 0), fromWeaponSpecial);
        if (!monster.IsAlive())
            return;
        foreach (var ailment in currentDef.collisionStatusEffects)
        {
            if (Utils.Random.PassesRandomRoll(ailment.chanceBase + ailment.chanceGrowth * (_level - 1)))
                Infect(monster, ailment.statusEffect);
        }
    }

    void Infect(Monster monster, StatusEffectType ailment)
    {
        var taken = monster.AddStatusEffect(new StatusEffect(ailment, playerSource, _level, fromWeaponSpecial));
        if (taken && ailment == StatusEffectType.Poison && playerSource?.GetAttributeValue(Attrib.SlowPoisonedEnemies) > 0)
            monster.AddStatusEffect(new StatusEffect(StatusEffectType.Slow, playerSource, playerSource.GetLevel()));
    }

    /// <summary>True when that was one hit too many for it.</summary>
    public bool DecrementPierceCount(Vector2 position, bool destroyWithHitEffect)
    {
        if (_pierceAmount != ProjectileManager.PIERCE_ALL && --_pierceAmount < 0)
        {
            if (destroyWithHitEffect)
                DestroyWithHitEffect(position);
            else
                Destroy();
            return true;
        }
        if (projectileAI == ProjectileAI.Homing)
            FindRandomTarget(targetMonster);
        if (projectileAI != ProjectileAI.Boomerang)
            return false;
        Audio.PlaySound(SoundFXType.BattleToolBoomerangHit, worldSoundSource: Projectile_T);
        if (--_boomerangHitsLeft <= 0 && !comingBack)
            MakeBoomerangComeBack();
        return false;
    }

    /// <summary>For everything else that can be shot: true the first time that it meets that thing, which then takes its damage.</summary>
    public bool ObjectCollisionCheck(Component collidedWith, Vector2 position)
    {
        if (!_collidedObjects.Add(Key(collidedWith)))
            return false;
        DecrementPierceCount(position, false);
        return true;
    }

    readonly List<CircleCollisionObj> additionalCollisionSources = [];

    /// <summary>A circle that this projectile sets off, and no other.</summary>
    public void AddCollisionSource(CircleCollisionObj collisionObj) => additionalCollisionSources.Add(collisionObj);

    void MeetCollisionSources()
    {
        var sources = additionalCollisionSources;
        for (var i = sources.Count - 1; i >= 0 && !dead; i--)
        {
            if (!sources[i].CheckCollision(Projectile_CircleCollider2D.Center, currentDef.collisionRadius))
                continue;
            sources.RemoveAt(i);
            Bounce(Projectile_CircleCollider2D.Center);
        }
    }

    /// <summary>Here a boomerang turns back, and everything else ends. One that is coming back passes.</summary>
    void Bounce(Vector2 place)
    {
        if (projectileAI != ProjectileAI.Boomerang)
            DestroyWithHitEffect(place);
        else if (!comingBack)
            MakeBoomerangComeBack();
    }

    /// <summary>The hero catches the boomerang.</summary>
    void MeetWalls()
    {
        if (dead || !currentDef.collidesWithWalls)
            return;
        var center = WallCollider_CircleCollider2D.Center;
        if (projectileAI == ProjectileAI.Boomerang && Game.PlayerOverlapCircle(center, currentDef.wallCollisionRadius))
            Destroy();
        else if (Physics.WallInCircle(center, currentDef.wallCollisionRadius))
            Bounce(center);
    }

    /// <summary>A boomerang brings what lies on its way; keys are too precious for it. What it takes may leave more behind.</summary>
    void TakeAlong(Player hero)
    {
        for (var i = Game.currentDroplets.Count - 1; i >= 0; i--)
        {
            var droplet = Game.currentDroplets[i];
            if (droplet.state != LootDropletState.Alive || droplet.Type == LootItemTypes.keyItemDroplet || !IsInReach(droplet.Transform))
                continue;
            droplet.Collect(hero);
        }
        for (var i = Game.currentPickups.Count - 1; i >= 0; i--)
        {
            var pickup = Game.currentPickups[i];
            if (!pickup.isPickedUp && IsInReach(pickup.Transform))
                pickup.GetPickedUp();
        }
    }

    bool IsInReach(Transform thing) => Vector2.Distance(thing.Position.Vec2(), HitCenter) < Game.Def.boomerangPickupDistance;
}
