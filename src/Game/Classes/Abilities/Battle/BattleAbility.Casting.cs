namespace Emberway;

/// <summary>Abilities that come after a pose, before a backdrop of light.</summary>
public partial class BattleAbility
{
    /// <summary>Seconds of the backdrop.</summary>
    public const float BASE_CASTING_EFFECT_TIME = 0.9f;

    /// <summary>By then the hero has posed enough, whatever the backdrop is doing.</summary>
    const float LongestCasting = 2 * BASE_CASTING_EFFECT_TIME;

    Living<GenEffect> _castEffect;
    float castingTime;

    /// <summary>The pose is over: now it happens.</summary>
    public virtual void CastingEffectFinished() => CleanupCastingEffect();

    /// <param name="type">The palette row of the backdrop.</param>
    public void PlayCastingAnimation(string animationName, int type)
    {
        if (player.IsSuperActive())
        {
            CastingEffectFinished();
            return;
        }
        var pose = player.PlayAnimation(animationName);
        var speed = pose is { TotalTime: > 0 } ? BASE_CASTING_EFFECT_TIME / pose.TotalTime : 1;
        Game.CreateGenEffect(player.Position, GenEffectType.GenericCastBG, type, player.Transform, speed);
        var before = Game.CreateGenEffect(player.Position, GenEffectType.GenericCastFG, type, player.Transform, speed);
        _castEffect = before;
        castingTime = LongestCasting;
        before.finishedCallback = CastingEffectFinished;
    }

    /// <summary>Lets go of the backdrop, which plays on.</summary>
    public void CleanupCastingEffect()
    {
        if (_castEffect.Value is { } shown)
            shown.finishedCallback = null;
        _castEffect = default;
        castingTime = 0;
    }

    /// <summary>Every step, whether it works or rests.</summary>
    public void Update(float deltaTime)
    {
        if (Game.DecrementTimer(ref castingTime, deltaTime))
            CastingEffectFinished();
        if (isActive)
            Tick(deltaTime);
        else
            TickCooldown(deltaTime);
    }
}
