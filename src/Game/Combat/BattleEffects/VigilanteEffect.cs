namespace Emberway;

/// <summary>Marks its target, which then takes more damage.</summary>
public sealed class VigilanteEffect : BattleEffect
{
    readonly Living<Monster> _targetMonster;
    float _timer = 0.3f;

    public VigilanteEffect(Player playerSource, int level, Monster targetMonster, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        _targetMonster = targetMonster;
        Game.CreateGenEffect(targetMonster.Position.Vec2(), GenEffectType.VigilanteSkull, followTransform: targetMonster.headTransform).finishedCallback = () =>
            dead = true;
        Audio.PlaySequence(Defs.vigilanteData.soundSequence);
    }

    public override void Tick(float dt)
    {
        if (Game.DecrementTimer(ref _timer, dt))
            _targetMonster.Value?.AddStatusEffect(new StatusEffect(StatusEffectType.ShadowTouch, playerSource, level));
    }
}
