namespace Emberway;

/// <summary>The adventurer's super form: burns enemies near the hero, and each tap lets the hero dash up the road as a flash of light.</summary>
public sealed class AdventurerSuperAbility(Player player) : BattleSuperAbility(player, Defs.adventureSuperData)
{
    const float AuraPause = 0.25f;
    const float AuraShare = 0.05f;

    Living<GenEffect> _movingEffect;
    GenEffectType shownMoving;
    float _damageTimer;

    protected override void SuperActivated()
    {
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperActivated);
        Audio.PlaySound(SoundFXType.BattleSpecialAttackRelease, delay: 0.25f);
    }

    protected override void SuperIntroEffectFinished() => ShowMoving();

    GenEffectType Moving => _player.finalVelocity != 0 ? GenEffectType.AdventurerSuperMoving : GenEffectType.AdventurerSuperIdle;

    void ShowMoving() => Surround(Moving);

    /// <summary>Replaces the effect that surrounds the hero.</summary>
    void Surround(GenEffectType type, Action? onFinished = null)
    {
        GenEffect.IfNotNullKill(ref _movingEffect);
        var effect = Game.CreateGenEffect(_player.Position, type, followTransform: _player.Transform);
        effect.finishedCallback = onFinished;
        (_movingEffect, shownMoving) = (effect, type);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        TickLunge(dt);
        if (!IsActive() || !IsIdle)
            return;
        if (Moving != shownMoving)
            ShowMoving();
        _damageTimer -= dt;
        if (_damageTimer > 0)
            return;
        _damageTimer = AuraPause;
        BurnNearby();
    }

    void BurnNearby()
    {
        var damage = Game.Def.projectileDefs.GetDef(ProjectileType.AdventurerSuper)?.GetDamageData(_player.GetLevel(), 0);
        if (damage is null)
            return;
        (damage.source, damage.amount) = (_player, AuraShare * damage.GetAmount(_player));
        foreach (var monster in ActorFactory.currentOnScreenMonsters.ToArray())
        {
            if (monster.IsAlive() && monster.CollidedWithMonster(_player.ColliderCenter, _player.Radius))
                monster.TakeDamage(damage.Clone(), null);
        }
    }

    protected override void PlayExtraOutroBeginEffects()
    {
        Game.CreateGenEffect(_player.Position, GenEffectType.AdventurerSuperBurstFg, followTransform: _player.Transform);
        Game.CreateGenEffect(_player.Position, GenEffectType.GroundStrike, followTransform: _player.Transform);
        _player.ShowShadow(true);
        Game.DelayedInRun(CameraController.MediumScreenShake, 0.4f);
    }

    // The dash: the hero turns invisible, flies up the road as an arc of light and appears again. Nothing can hit the hero meanwhile.

    /// <summary>After this time the hero becomes visible again, wherever the light is.</summary>
    const float LongestLunge = 3;

    /// <summary>The light passes monsters, but a rock or a crate would stop the hero until the form ends.</summary>
    const float ClearedWay = 1;

    Living<Projectile> _projectile;
    bool _activatedSuper;
    float lungeTime;

    /// <summary>The form has to end although it still has charge, for example at an outpost that the dash has reached.</summary>
    bool endsAfterLunge;

    public bool IsIdle => !_activatedSuper;

    public override bool CanTakeDamage() => IsIdle;

    public override void HandleTouch(Vector3 worldPosition)
    {
        if (!IsIdle || !_player.IsAlive())
            return;
        (_activatedSuper, lungeTime) = (true, LongestLunge);
        Audio.PlaySound(SoundFXType.AbilityAdventurerSuperProjectile);
        Surround(GenEffectType.AdventurerSuperDashStart, Fly);
        _player.ShowShadow(false);
        SetAlpha(0);
        base.HandleTouch(worldPosition);
    }

    void SetAlpha(float alpha) => _player.Super_SpriteRenderer.Color = Color.White.WithAlpha(alpha);

    void Fly()
    {
        if (!_activatedSuper || !_player.IsAlive())
            return;
        var light = ProjectileManager.CreateProjectile(ProjectileType.AdventurerSuper, _player.GetLevel(), _player.Transform.Position, _player, Vector2.Zero);
        _projectile = light;
        Game.DamageObstaclesInRadius(_player.CenterPos, ClearedWay, 1);
        Game.DamageBreakablesInRadius(_player.CenterPos, ClearedWay, -1);
        CameraController.MediumScreenShake();
        if (light is null)
            Land();
        else
            light.destroyedCallback = Land;
    }

    void Land()
    {
        _projectile = default;
        if (_activatedSuper)
            Surround(GenEffectType.AdventurerSuperDashEnd, EndLunge);
    }

    void TickLunge(float dt)
    {
        if (_activatedSuper && Game.DecrementTimer(ref lungeTime, dt))
            EndLunge();
    }

    void EndLunge()
    {
        if (!_activatedSuper)
            return;
        _activatedSuper = false;
        GenEffect.IfNotNullKill(ref _movingEffect);
        if (CurrentCharge <= 0 || endsAfterLunge)
        {
            SuperDeactivated();
            return;
        }
        _player.ShowShadow(true);
        SetAlpha(1);
        if (IsActive())
            ShowMoving();
    }

    /// <summary>Waits for the end of a dash, which then ends the form.</summary>
    public override void SuperDeactivated()
    {
        if (IsIdle || !_player.IsAlive())
            base.SuperDeactivated();
        else
            endsAfterLunge |= CurrentCharge > 0;
    }

    protected override void LetGo()
    {
        _activatedSuper = endsAfterLunge = false;
        if (_projectile.Value is { } light)
        {
            light.destroyedCallback = null;
            light.Destroy();
        }
        _projectile = default;
        GenEffect.IfNotNullKill(ref _movingEffect);
        SetAlpha(1);
    }
}
