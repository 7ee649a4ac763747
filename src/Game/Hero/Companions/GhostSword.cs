/*
 * Moves a floating sword to random points near the hero, and makes it laugh at intervals.
 * PerkCompanion calls Live each frame, and runs the strikes with the damage, offset and clip given
 * here. Live counts down the laugh, eases the offset towards its target, places the sword and
 * picks a new target when the wander time is used up.
 */
namespace Emberway;

/// <summary>A sword that floats around the hero.</summary>
public sealed class GhostSword : PerkCompanion
{
    const int Attack = 1;
    const int Laugh = 4;

    readonly GhostSwordArgs currentArgs;
    float currentLaughTime;

    public GhostSword(Player player, GhostSwordArgs args)
        : base(player, GenEffectType.GhostSword, -1, args.wanderOffset, args.attackTime)
    {
        // The base constructor runs before this line, so it must not read StrikeDamage or
        // StrikeOffset, which need currentArgs.
        currentArgs = args;
        currentLaughTime = args.laughTime;
        Wander(args.wanderOffset, args.wanderBox, args.wanderTimeMin, args.wanderTimeMax);
    }

    protected override DamageData StrikeDamage => currentArgs.damageData;

    protected override Vector2 StrikeOffset => currentArgs.damageOffset;

    protected override int StrikeClip => Attack;

    protected override void Live(float dt)
    {
        currentLaughTime -= dt;
        // A laugh during a strike would replace the strike's clip, whose end the strike waits for.
        // The timer keeps falling meanwhile, so the laugh comes on the first frame after the
        // strike.
        if (currentLaughTime <= 0 && !IsAttacking)
        {
            currentLaughTime = currentArgs.laughTime;
            PlayThenIdle(Laugh);
        }
        movementT += currentArgs.moveSpeed * dt;
        // With movementT 0.5 and a wander time of 2, way is 0.25. A wander time of 0 gives 1 and
        // avoids the division.
        var way = currentWanderTime > 0 ? Math.Clamp(movementT / currentWanderTime, 0, 1) : 1;
        // The factor applies to the gap that is left, not to the whole path, so the steps add up
        // from frame to frame. Without a curve, way itself is the factor.
        currentOffset += (currentGoToOffset - currentOffset) * (currentArgs.wanderCurve?.Evaluate(way) ?? way);
        MoveTo(player.Position + currentOffset);
        if (movementT >= currentWanderTime)
            Wander(currentArgs.wanderOffset, currentArgs.wanderBox, currentArgs.wanderTimeMin, currentArgs.wanderTimeMax);
    }
}
