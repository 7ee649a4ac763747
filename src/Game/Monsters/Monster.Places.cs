namespace Emberway;

/// <summary>
/// The positions of the monster's parts. The definition's offsets are relative to the object; the monster's own position is the object's position
/// plus the origin offset. In a crowd, HeadPos and BodyPos follow the sprite, so that effects are shown on the monster that they hit.
/// </summary>
public sealed partial class Monster
{
    const float NumberRise = 0.8f;

    MonsterOffsets Offsets => monsterDef.offsets;

    public Vector3 Position
    {
        get => Off(Offsets.originOffset);
        set => Transform.Position = new Vector3(value.X - Offsets.originOffset.X, value.Y - Offsets.originOffset.Y, 0);
    }

    public Vector3 HPBarPosition => Off(Offsets.hpBarOffset + aside);

    /// <summary>A boss's numbers rise from its body to where the hits land. Above its head they would be far from the hit.</summary>
    Vector3 DamageNumberPosition => IsBoss ? Off(Offsets.hitEffectOffset - new Vector2(0, NumberRise)) : HPBarPosition;

    public Vector3 HeadPos => Off(Offsets.headOffset + aside);

    public float EngageZoneY => Off(Offsets.headOffset).Y + monsterDef.engageZoneYOffset;

    public Vector3 BodyPos => new(circleCollider.Center + aside, 0);

    public Vector3 ColliderCirclePosition => Off(Offsets.colliderOffset);

    /// <summary>The centre of the circle in which the attack hits.</summary>
    public Vector3 AttackPos => Off(_currentAttackOffset);

    public float Height => Offsets.bodySize.Y;

    public float HalfHeight => Height / 2;

    public float Width => Offsets.bodySize.X;

    Vector3 Off(Vector2 offset) => new(Transform.Position.Vec2() + offset, 0);

    public bool CollidedWithMonster(Vector2 worldPos, float radius) => HasBodyWithin(worldPos, radius) || hitCircles.CheckCollision(worldPos, radius);

    /// <summary>A body that only touches the circle isn't within it.</summary>
    public bool HasBodyWithin(Vector2 worldPos, float radius) => Game.CircleWithinCircle(BodyNear(worldPos), worldPos, circleCollider.Radius, radius);

    /// <summary>
    /// In a crowd, the sprite counts as well as the real position: a projectile or a bomb hits the monster that it can be seen to hit. Returns the
    /// centre of the body that is nearer to the point.
    /// </summary>
    public Vector2 BodyNear(Vector2 worldPos)
    {
        var (real, drawn) = (circleCollider.Center, BodyPos.Vec2());
        return Vector2.DistanceSquared(real, worldPos) <= Vector2.DistanceSquared(drawn, worldPos) ? real : drawn;
    }
}
