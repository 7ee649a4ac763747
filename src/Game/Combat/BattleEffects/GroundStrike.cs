namespace Emberway;

/// <summary>Breaks out of the ground, and hits everybody around it a moment later.</summary>
public abstract class GroundStrike : BattleEffect
{
    const float StrikeTime = 0.2f;

    readonly Vector2 place;
    Living<GenEffect> shown;
    float _damageTimer;

    protected GroundStrike(
        Player playerSource,
        int level,
        Vector2 position,
        bool fromWeaponSpecial,
        GenEffectType look,
        SoundFXType spawnSound,
        SoundSequenceType soundSequence,
        float strikeTime = StrikeTime
    )
        : base(playerSource, level, fromWeaponSpecial, spawnSound)
    {
        (place, _damageTimer) = (position, strikeTime);
        var effect = Game.CreateGenEffect(position, look);
        effect.finishedCallback = () => dead = true;
        shown = effect;
        Audio.PlaySequence(soundSequence);
    }

    /// <summary>The centre of the hit area, relative to the place where the effect breaks out.</summary>
    protected virtual Vector2 StrikeOffset => Vector2.Zero;

    protected abstract DamageData GetDamage();

    protected abstract void ShowStrike(Vector2 place);

    public override void Tick(float dt)
    {
        if (!Game.DecrementTimer(ref _damageTimer, dt))
            return;
        Game.DamageMonstersInRadius(place + StrikeOffset, GetDamage());
        ShowStrike(place + StrikeOffset);
    }

    public override void Cleanup() => GenEffect.IfNotNullKill(ref shown);
}
