namespace Emberway;

/// <summary>Holds a monster in the heat until the explosion. Bosses take only the explosion.</summary>
public sealed class SolarFlare : BattleEffect
{
    readonly Living<Monster> _targetMonster;
    float _explosionTimer;
    float _currentDuration;
    Living<GenEffect> _solarFlareEffect;

    public SolarFlare(Player playerSource, Monster targetMonster, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectSolarFlare)
    {
        var data = Defs.solarFlareData;
        _targetMonster = targetMonster;
        (_explosionTimer, _currentDuration) = (data.explosionTimer, data.pauseDuration);
        _solarFlareEffect = Game.CreateGenEffect(
            targetMonster.hitEffectTransform.Position.Vec2(),
            GenEffectType.SolarFlare,
            followTransform: targetMonster.hitEffectTransform
        );
        targetMonster.PlayPaletteAnim(Game.Def.animPaletteDefs.redYellowAnim, data.pauseDuration);
        if (!targetMonster.IsBoss)
        {
            targetMonster.inSolarFlare = true;
            targetMonster.AddDamageForce(data.knockback, false);
        }
        Audio.PlaySequence(data.soundSequence);
    }

    public override void Tick(float dt)
    {
        if (_targetMonster.Value is not { } target || !target.IsAlive())
        {
            dead = true;
            return;
        }
        var data = Defs.solarFlareData;
        _explosionTimer -= dt;
        if (_explosionTimer <= 0)
        {
            Game.CreateGenEffect(target.hitEffectTransform.Position.Vec2() + Rng.InsideUnitCircle, GenEffectType.PerkExplosion);
            _explosionTimer = data.explosionTimer;
        }
        _currentDuration -= dt;
        if (_currentDuration > 0)
            return;
        target.TakeDamage(GetDamageData(data.damageData, data.damageBase, data.damageGrowth), null);
        dead = true;
    }

    public override void Cleanup()
    {
        GenEffect.IfNotNullKill(ref _solarFlareEffect);
        _targetMonster.Value?.inSolarFlare = false;
    }
}
