namespace Emberway;

/// <summary>Sets up a projectile from the pool, with nothing left from its previous use.</summary>
public sealed partial class EnemyProjectile
{
    Living<Player> curPlayerTarget;
    ObstacleEmitter? obstacleEmitter;
    StatusEffect? _statusEffect;

    /// <param name="alternatePaletteVariation">-1 uses the palette row of the definition.</param>
    public void Init(EnemyProjectileDef def, DamageData damageData, Monster? monster, int alternatePaletteVariation)
    {
        Routines.StopAll(Object);
        ResetState();
        (currentDef, currentAI, curDamageData) = (def, def.aiType, damageData);
        _level = monster?.level ?? 1;
        curPlayerTarget = monster?.targetPlayer;
        ColliderUtils.Set(ProjSprite_CircleCollider2D, def.colliderRadius, def.colliderOffset);
        ColliderUtils.Set(HurtCollider_CircleCollider2D, def.hurt_colliderRadius, def.hurt_colliderOffset);
        CastShadow();
        ApplyAppearance(def, monster, alternatePaletteVariation);
        if (def.statusEffectType != StatusEffectType.None)
            _statusEffect = new StatusEffect(def.statusEffectType, monster, _level);
        obstacleEmitter = def.obstacleEmitter.Init(EnemyProjectile_T);
        PrepareFlight(def, monster);
        EnemyProjectileManager.RegisterProjectile(this);
    }

    void ResetState()
    {
        (_lifeTime, aliveTime) = (LifeTime, 0);
        dead = inCustomDeath = causedReflection = dealtDamage = _canReflect = _playerDestroyedProj = false;
        (onDeath, onHitPlayer, _statusEffect, parasite, reflectedProjectile) = (null, null, null, null, default);
        lastHitId = 0;
        EnemyProjectile_T.LocalScale = Vector3.One;
        ProjSprite_T.Reset();
        ShadowParent_T.LocalRotation = 0;
        Shadow_SpriteRenderer.Transform.Reset();
        Shadow_SpriteRenderer.Sprite = null;
        ProjSprite_SpriteRenderer.Color = Color.White;
        ProjSprite_SpriteRenderer.Sprite = null;
        ProjSprite_OrvAnimator.onFinished = null;
        ProjSprite_OrvAnimator.Stop();
        ProjSprite_OrvAnimator.ClearClips();
    }

    void ApplyAppearance(EnemyProjectileDef def, Monster? monster, int alternatePaletteVariation)
    {
        foreach (var clip in (ReadOnlySpan<OrvAnimationClip?>)[def.startClip, def.flyingClip, def.chillenClip, def.destroyClip])
        {
            if (clip is not null)
                ProjSprite_OrvAnimator.clips[clip.Name] = clip;
        }
        var row = def.useSourcePalletVariation && monster is not null ? monster.paletteRenderer.variation : def.palletVariation;
        ProjSprite_PaletteRenderer.SetPalette(def.palletSprite, alternatePaletteVariation == -1 ? row : alternatePaletteVariation);
        if (Play(def.startClip))
            ProjSprite_OrvAnimator.onFinished = PlayFlyAnimation;
        else
            PlayFlyAnimation();
    }

    bool Play(OrvAnimationClip? clip, bool force = false, bool flipOnX = false) =>
        clip is not null && ProjSprite_OrvAnimator.PlayAnimationName(clip.Name, force, 1, flipOnX, currentDef.flipOnY);

    public void PlayFlyAnimation()
    {
        ProjSprite_OrvAnimator.onFinished = null;
        Play(currentAI == ProjectileAI.Chillen ? currentDef.chillenClip : currentDef.flyingClip, true, currentDef.randomXFlip && Utils.Random.Bool());
    }
}
