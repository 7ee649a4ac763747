namespace Emberway;

/// <summary>What the hero's weapon reflects: a new projectile of the hero's, or this one turned round.</summary>
public sealed partial class EnemyProjectile
{
    bool causedReflection;

    /// <summary>The reflected projectile.</summary>
    Living<Projectile> reflectedProjectile;

    public Projectile? ReflectedProjectile => reflectedProjectile.Value;

    void Reflect()
    {
        Audio.PlaySound(SoundFXType.BattleProjectileReflect, worldSoundSource: EnemyProjectile_T);
        reflectedProjectile = currentDef.reflectMimic ? ReflectProjectileMimic() : ReflectProjectile();
        causedReflection = true;
    }

    Vector2 AwayFromHero => Game.player.CenterPos.DirectionTo(Position);

    public Projectile? ReflectProjectile() =>
        ProjectileManager.CreateProjectile(
            currentDef.reflectedType,
            _level,
            new Vector3(Position + currentDef.reflectedSpawnOffset, 0),
            Game.player,
            AwayFromHero
        );

    /// <summary>Aims at the boss, if there is one.</summary>
    public Projectile? ReflectProjectileMimic()
    {
        var towards = Game.currentBoss.Exists() ? Position.DirectionTo(Game.currentBoss.Transform.Position.Vec2()) : AwayFromHero;
        return ProjectileManager.CreateProjectile(
            ProjectileType.None,
            1,
            new Vector3(Position + currentDef.reflectedSpawnOffset, 0),
            Game.player,
            towards,
            onTheFlyDef: TurnedRound()
        );
    }

    ProjectileDef TurnedRound()
    {
        var (from, damage) = (currentDef, curDamageData.Clone());
        damage.source = Game.player;
        damage.amount *= 1 + from.reflectedMimicDamageMultiplier;
        var def = new ProjectileDef
        {
            aiType = from.reflectedAIType,
            positionOffset = new Vector3(from.spawnPos, 0),
            palette = from.palletSprite,
            paletteVariation = from.palletVariation,
            loopClip = from.flyingClip,
            speed = from.speed * (1 + from.reflectedMimicSpeedMultiplier),
            damageData = damage,
            damageBase = damage.amount,
            collisionRadius = from.colliderRadius,
            collisionOffset = from.colliderOffset.FlipY(),
            shadowOffset = new Vector3(from.shadowOffset, 0),
            shadowScale = Vector2.One,
            rotateProjectileWithDirection = !from.disableSpriteRotation,
            flipOnY = !from.flipOnY,
            sortOrderOffset = from.sortOrderOffset,
            obstacleEmitter = from.obstacleEmitter,
        };
        if (from.statusEffectType != StatusEffectType.None)
            def.collisionStatusEffects = [new ProjectileCollisionStatusEffect { statusEffect = from.statusEffectType, chanceBase = 100 }];
        def.Prepare();
        return def;
    }
}
