namespace Emberway;

/// <summary>Where he is and what he tells others about himself.</summary>
public sealed partial class Player
{
    const float OnGroundHeight = 0.2f;

    public float jumpHeight;

    /// <summary>His weapon can strike now, and which swing it is.</summary>
    public bool weaponEnabled;
    public int weaponSwingId;

    public Tile? currentStatusEffectTile;

    public event Action<Bounds>? OnFallInHole;
    public event Action<Obstacle>? OnCollisionObstacle;
    public event Action<Pickup>? OnPickupCollected;
    public event Action<Breakable>? OnCollisionBreakable;

    public Vector2 Position => new(Transform.Position.X, Transform.Position.Y);

    Bounds BodyBounds => Object.GetInChildren<SpriteRenderer>(true)?.Bounds ?? Bounds.FromSize(Transform.Position + new Vector3(0, 0.5f, 0), new Vector3(0.7f, 1, 0));

    public Vector2 CenterPos => new(BodyBounds.Center.X, BodyBounds.Center.Y);

    public Vector2 NeckPos => Position + new Vector2(0, BodyBounds.Extents.Y);

    public Vector2 ColliderCenter => Position + (Object.Get<CircleCollider2D>()?.Offset ?? Vector2.Zero);

    public float ColliderRadius => Object.Get<CircleCollider2D>()?.Radius ?? 0.25f;

    public Bounds ColliderBounds => new(new Vector3(ColliderCenter, 0), new Vector3(ColliderRadius, ColliderRadius, 0));

    public bool OnGround => jumpHeight <= OnGroundHeight;

    public void FallInHole(Bounds hole) => OnFallInHole?.Invoke(hole);

    public void HitObstacle(Obstacle obstacle) => OnCollisionObstacle?.Invoke(obstacle);

    public void CollectedPickup(Pickup pickup) => OnPickupCollected?.Invoke(pickup);

    public void HitBreakable(Breakable breakable) => OnCollisionBreakable?.Invoke(breakable);
}
