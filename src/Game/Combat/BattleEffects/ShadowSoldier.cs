namespace Emberway;

/// <summary>A shadow soldier appears beside a monster, stuns it and kills it.</summary>
public sealed class ShadowSoldier : BattleEffect
{
    const float SurpriseTime = 0.15f;
    const float FlareTime = 1.2f;
    const float StrikeTime = 1.4f;
    const float SoldierWidth = 0.8f;
    const float SoldierHeight = -0.4f;
    const int FlareVariation = 1;

    readonly Living<Monster> _target;
    Living<GenEffect> _shadowSoldierEffect;
    Living<GenEffect> _hitEffect;
    float surpriseDelay = SurpriseTime;
    float flareDelay = FlareTime;
    float strikeDelay = StrikeTime;

    public ShadowSoldier(Player playerSource, int level, Monster? target, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectShadowSoldier)
    {
        dead = target is null || !target.IsAlive();
        if (dead)
            return;
        _target = target;
        target!.inShadowSoldierTarget = !target.IsBoss;
        var flipped = target.BodyPos.X < CameraController.worldBounds.Center.X;
        var side = (target.circleCollider.Radius + SoldierWidth) * (flipped ? -1 : 1);
        _shadowSoldierEffect = Game.CreateGenEffect(target.BodyPos.Vec2() + new Vector2(side, SoldierHeight), GenEffectType.ShadowSoldier, flipOnX: flipped);
        var data = Defs.shadowSoldierData;
        finalDamageData = GetDamageData(data.damageData, data.damageBase, data.damageGrowth);
        Audio.PlaySequence(data.soundSequence);
    }

    public override void Tick(float dt)
    {
        if (strikeDelay <= 0 || _target.Value is not { } target || !target.IsAlive())
        {
            // The soldier's clip plays to its end, even without a target.
            LetGo();
            dead = !_shadowSoldierEffect.Exists;
            return;
        }
        if (Game.DecrementTimer(ref surpriseDelay, dt) && target.TryPlayAnimations(MonsterAnimations.SURPRISE, MonsterAnimations.IDLE))
            Audio.PlaySound(SoundFXType.BattleEnemySurprised);
        if (Game.DecrementTimer(ref flareDelay, dt))
            _hitEffect = Game.CreateGenEffect(target.BodyPos.Vec2(), GenEffectType.ExcaliburLightFlare, FlareVariation);
        if (!Game.DecrementTimer(ref strikeDelay, dt))
            return;
        LetGo();
        target.TakeDamage(finalDamageData!, null);
    }

    void LetGo() => _target.Value?.inShadowSoldierTarget = false;

    public override void Cleanup()
    {
        LetGo();
        GenEffect.IfNotNullKill(ref _shadowSoldierEffect);
        GenEffect.IfNotNullKill(ref _hitEffect);
    }
}
