namespace Emberway;

/// <summary>Whoever comes near him is burnt, and with every tap he becomes light and shoots up the road.</summary>
public sealed partial class AdventurerSuperAbility(Player player) : BattleSuperAbility(player, Defs.adventureSuperData)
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

    /// <summary>In the place of what is around him now.</summary>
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
}
