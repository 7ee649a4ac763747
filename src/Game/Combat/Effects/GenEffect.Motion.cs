/*
 * Moves the effect at each Tick and lays its trail. Following, velocity and direction change the
 * position of GenEffect_T, while Sway and SetHeight change only the local position of Sprite_T,
 * whose height picks the shadow. Init clears or overwrites what the setters store, so they must be
 * called after it. EmitTrail runs after Move, from the place just reached, and makes its particles
 * through Game.CreateGenEffect.
 */
namespace Emberway;

/// <summary>The effect's position, its shadow and the particles of its trail.</summary>
public sealed partial class GenEffect
{
    public bool tweenPosition;
    public Vector2 tweenPosFrom;
    public Vector2 tweenPosTo;

    /// <summary>The palette row for all particles of the trail; -1 leaves it to the trail.</summary>
    public int particlePalOverride = -1;

    public bool instUseTrailData;

    float tweenAmount;
    float tweenDir = 1;
    float tweenSpeed;
    bool usingVelocity;
    Vector2 velocity;
    float deceleration;
    bool usingMoveDirection;
    Vector2 moveDirection;
    float moveDirectionSpeed;
    float curTrailEmitDelayTime;
    float curTrailEmitTime;

    /// <summary>Follows an actor at the current distance.</summary>
    public void SetParentAndOffset(Transform parent, Vector3 spawnPos)
    {
        // The effect doesn't become a child of the parent: Move copies the leader's position plus
        // this offset at each tick.
        currentOffset = (spawnPos - parent.Position).Vec2();
        followTransform = parent;
    }

    /// <param name="deceleration">The factor by which the speed is multiplied each step.</param>
    public void SetVelocity(Vector2 velocity, float deceleration)
    {
        usingVelocity = true;
        (this.velocity, this.deceleration) = (velocity, deceleration);
    }

    public void SetMoveDirection(Vector2 dir, float moveSpeed)
    {
        usingMoveDirection = true;
        (moveDirection, moveDirectionSpeed) = (dir, moveSpeed);
    }

    /// <summary>Lifts the sprite off the ground; the shadow stays on the ground.</summary>
    public void SetHeight(float height) => Sprite_T.LocalPosition = Sprite_T.LocalPosition with { Y = height };

    void Move(float dt)
    {
        // This sets the position anew each tick, so while a leader exists a velocity shifts the
        // effect by one step only and doesn't add up.
        if (followTransform is { } leader)
            GenEffect_T.Position = new Vector3(leader.Position.Vec2() + currentOffset, 0);
        if (tweenPosition)
            Sway(dt);
        if (currentDef!.shadowData.sprites.Count > 0)
            CastShadow(currentDef.shadowData);
        // Velocity wins when a move direction is set as well.
        if (usingVelocity)
        {
            // The factor applies before the step: a speed of 30 with 0.8 moves at 24 first, then
            // at 19.2.
            velocity *= deceleration;
            Shift(velocity * dt);
        }
        else if (usingMoveDirection)
        {
            Shift(moveDirection * (dt * moveDirectionSpeed));
        }
        if (bezierPathFollow.followingBezierPath)
            bezierPathFollow.FollowBezierPath(dt);
    }

    void Shift(Vector2 by) => GenEffect_T.Position = new Vector3(GenEffect_T.Position.Vec2() + by, 0);

    void Sway(float dt)
    {
        tweenAmount += tweenSpeed * dt * tweenDir;
        // At either end the sway turns round: 0.9 plus 0.2 is cut to 1, and the next equal step
        // gives 0.8. Uncut, a shorter next step could stay outside and flip the direction again.
        if (tweenAmount is < 0 or > 1)
        {
            tweenDir = -tweenDir;
            tweenAmount = Math.Clamp(tweenAmount, 0, 1);
        }
        Sprite_T.LocalPosition = new Vector3(Vector2.Lerp(tweenPosFrom, tweenPosTo, tweenAmount), 0);
    }

    /// <summary>Shows the shadow for the effect's current height.</summary>
    void CastShadow(GenEffectShadow shadow)
    {
        if (shadow.sprites.Count != shadow.distances.Count)
            return;
        Shadow_SpriteRenderer.Sprite = null;
        Shadow_T.LocalPosition = new Vector3(shadow.offset, 0);
        for (var i = 0; i < shadow.sprites.Count; i++)
        {
            // The last match wins, so distances should fall: with 30, 20, 10 and a height of 15,
            // sprite 1 stays. At or above all distances there is no shadow.
            if (Sprite_T.LocalPosition.Y < shadow.distances[i])
                Shadow_SpriteRenderer.Sprite = shadow.sprites[i];
        }
        Shadow_SpriteRenderer.SortingOrder = Game.GetSortOrderDepending(Shadow_T, shadow.sortOrderOffset);
    }

    void EmitTrail(float dt)
    {
        if (!instUseTrailData)
            return;
        if (curTrailEmitDelayTime > 0)
        {
            curTrailEmitDelayTime -= dt;
            return;
        }
        curTrailEmitTime -= dt;
        var trail = currentDef!.trailData;
        if (curTrailEmitTime > 0 || trail.particleTypes.Count == 0)
            return;
        // A row of -1 lets the particle use the variation of its own definition.
        var row =
            particlePalOverride >= 0 ? particlePalOverride
            : trail.useParticleVariant ? trail.particlePalletVariation
            : -1;
        Game.CreateGenEffect(TrailPoint(trail), trail.particleTypes.RandElement(), row);
        // This is a pause, not a frequency: 0.2 waits 0.2 between particles, and 0 emits one at
        // each step.
        curTrailEmitTime = trail.emitRate;
    }

    /// <summary>A random point on the falling diagonal of the trail's box.</summary>
    Vector2 TrailPoint(ParticleTrail trail)
    {
        var from = trail.useSpriteTransform ? Sprite_T : GenEffect_T;
        var (across, up) = (from.Right * trail.emitWidth, from.Up * trail.emitHeight);
        // One number serves both axes, which keeps the point on the diagonal: unrotated, with
        // width 2 and height 1, it runs from (-2, 1) to (2, -1).
        var far = Rng.Range(-1f, 1f);
        return from.Position.Vec2() + new Vector2(across.X, -up.Y) * far;
    }
}
