/*
 * Walks a companion between random points around the hero, with a rest after each walk. Live moves
 * it and decides whether it is seen from behind or from the front, and Face then picks the walking
 * or idle clip. PerkCompanion runs the strikes and reads StrikeClip as each one starts. Face and
 * Live share movingUpwards, lastOffset and shownClip, so their order within a frame matters.
 */
namespace Emberway;

/// <summary>Walks beside the hero, and turns where it goes.</summary>
public sealed class Ghoul : PerkCompanion
{
    /// <summary>The sprites from behind and from the front.</summary>
    const int Attack = 1;
    const int Walk = 4;
    const int ForwardWalk = 5;
    const int ForwardIdle = 6;
    const int ForwardAttack = 7;

    readonly GhoulArgs currentArgs;
    readonly DamageData finalDamage;
    /// <summary>
    /// The offset at the last walking frame, not simply the last frame, as only the walking branch
    /// of Face updates it.
    /// </summary>
    Vector2 lastOffset;
    /// <summary>
    /// SmoothDamp reads and writes this speed, so it has to be kept between frames.
    /// </summary>
    Vector2 currentVelocity;
    float currentIdleTime;
    /// <summary>
    /// The clip last requested through Show; -1 makes the next request play whatever it is.
    /// </summary>
    int shownClip = Appear;
    bool movingUpwards;

    public Ghoul(Player player, GhoulArgs args, int level)
        : base(player, GenEffectType.Ghoul, Rng.Range(args.paletteVariationMin, args.paletteVariationMax + 1), args.wanderOffset, args.attackTime)
    {
        currentArgs = args;
        // The damage is grown once for the level given here, so a later change of level needs a
        // new Ghoul.
        finalDamage = args.damageData.GetGrowthClone(level);
        Wander(args.wanderOffset, args.wanderBox, args.wanderTimeMin, args.wanderTimeMax);
    }

    protected override DamageData StrikeDamage => finalDamage;

    protected override Vector2 StrikeOffset => currentArgs.damageOffset;

    protected override int StrikeClip => movingUpwards ? Attack : ForwardAttack;

    protected override void Live(float dt)
    {
        currentIdleTime -= dt;
        // While it rests, neither the offset nor movementT changes, so the rest isn't taken from
        // the next walk.
        if (currentIdleTime <= 0)
        {
            movementT += currentArgs.moveSpeed * dt;
            currentOffset = currentOffset.SmoothDamp(
                currentGoToOffset,
                ref currentVelocity,
                currentArgs.wanderSmoothTime,
                currentArgs.wanderSmoothMaxSpeed,
                currentArgs.moveSpeed * dt
            );
        }
        // At rest lastOffset stays behind currentOffset, which keeps the direction of the last
        // step. Equal heights count as facing forward.
        movingUpwards = lastOffset.Y < currentOffset.Y;
        // The strike plays its clips past Show. Forgetting the shown clip lets Face replace the
        // idle clip that follows the strike, even if the same walk was shown before.
        if (IsAttacking)
            shownClip = -1;
        else
            Face();
        MoveTo(player.CenterLanePosition.Vec2() + currentOffset);
        if (movementT < currentWanderTime)
            return;
        // The next target is chosen before the rest begins, and the walk to it starts when
        // currentIdleTime runs out.
        Wander(currentArgs.wanderOffset, currentArgs.wanderBox, currentArgs.wanderTimeMin, currentArgs.wanderTimeMax);
        currentIdleTime = Rng.Range(currentArgs.idleTimeMin, currentArgs.idleTimeMax);
    }

    void Face()
    {
        // False on the frame that ends a walk, since Live calls this before it picks the next
        // target.
        var moves = movementT < currentWanderTime && currentIdleTime <= 0;
        if (moves || player.InRunAnimation)
        {
            var pace = player.CurrentRunSpeedAnimationMult * currentArgs.playerRunAnimationMult;
            // A fast enough hero turns the ghoul's back to the viewer, even if its own offset
            // moves down.
            movingUpwards |= pace > currentArgs.playerIsGivinerCutoff;
            Show(movingUpwards ? Walk : ForwardWalk);
            // The legs follow the faster of the two movements: with a pace of 2 and a velocity of
            // 3 the clip runs at 3, but at 2 if only the hero runs.
            effect.Value?.Animator.speed = moves ? MathF.Max(pace, currentVelocity.Length()) : pace;
            lastOffset = currentOffset;
        }
        else if (currentIdleTime > 0 || player.InIdleAnimation)
        {
            Show(movingUpwards ? Idle : ForwardIdle);
        }
    }

    /// <summary>A clip that is already playing isn't restarted.</summary>
    void Show(int clip)
    {
        if (clip == shownClip)
            return;
        shownClip = clip;
        effect.Value?.PlayClipIndex(clip);
    }
}
