namespace Emberway;

/// <summary>Abilities that begin with a casting pose and a lit backdrop.</summary>
public partial class BattleAbility
{
    /// <summary>How long the backdrop shows, in seconds.</summary>
    public const float BASE_CASTING_EFFECT_TIME = 0.9f;

    /// <summary>After this time the pose counts as finished, even if the backdrop is still playing.</summary>
    const float LongestCasting = 2 * BASE_CASTING_EFFECT_TIME;

    Living<GenEffect> _castEffect;
    float castingTime;

    /// <summary>Called when the pose is over: the ability takes effect.</summary>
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

    /// <summary>Forgets the backdrop, which plays to its end.</summary>
    public void CleanupCastingEffect()
    {
        if (_castEffect.Value is { } shown)
            shown.finishedCallback = null;
        _castEffect = default;
        castingTime = 0;
    }

    /// <summary>Called every step, both while the ability is active and while it cools down.</summary>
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
