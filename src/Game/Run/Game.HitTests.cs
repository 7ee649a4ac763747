namespace Emberway;

/// <summary>Who touches whom. Circles that only meet don't overlap.</summary>
public sealed partial class Game
{
    /// <summary>Lent to every query of a step: what doesn't fit is not seen.</summary>
    public static readonly Collider2D[] genericCollisionHits = new Collider2D[100];

    public static bool CircleWithinCircle(Vector2 pos1, Vector2 pos2, float radius1, float radius2) => Shapes.CircleCircle(pos1, radius1, pos2, radius2);

    public static bool PointWithinCircle(Vector3 point, Vector3 circlePosition, float radius) => point.InRadius(circlePosition, radius);

    public static bool PlayerOverlapCircle(Vector2 center, float radius) =>
        player.Exists() && CircleWithinCircle(center, player.ColliderCenter, radius, player.Radius);

    public static bool PlayerWithinBounds(Bounds bounds) => player.Exists() && player.ColliderBounds.Intersects(bounds);

    /// <summary>Spreads as many points as the list holds evenly over a circle, counter-clockwise from the right.</summary>
    public static void GetCirclePositions(List<Vector3> positions, Vector3 center, float radius, float rotation)
    {
        for (var i = 0; i < positions.Count; i++)
            positions[i] = new Vector3(center.Vec2() + new Vector2(radius, 0).Rotate(360f / positions.Count * i + rotation), 0);
    }

    /// <summary>Each swing strikes a thing once: it hands back the swing's id, and brings it along next time.</summary>
    public static bool HitWithPlayerWeapon(Vector3 position, float radius, int prevHitId, out int hitId)
    {
        hitId = prevHitId;
        if (!player.Exists() || !player.WeaponEnabled || player.weaponSwingId == prevHitId)
            return false;
        if (Physics.OverlapCircle(position.Vec2(), radius, genericCollisionHits, Physics.AllLayers, "playerWeapon") == 0)
            return false;
        hitId = player.weaponSwingId;
        return true;
    }

    /// <summary>The hero's projectiles that fly through there.</summary>
    public static IReadOnlyList<Projectile> ActivePlayerProjectilesHit(Vector3 position, float radius)
    {
        if (ProjectileManager.activeProjectiles.Count == 0)
            return [];
        var hits = new List<Projectile>();
        var count = Physics.OverlapCircle(position.Vec2(), radius, genericCollisionHits, Physics.AllLayers, TAG_PLAYER_PROJECTILE);
        for (var i = 0; i < count; i++)
        {
            if (ProjectileManager.activeProjectileAccess.TryGetValue(genericCollisionHits[i].Object.InstanceId, out var projectile) && !projectile.dead)
                hits.Add(projectile);
        }
        return hits;
    }

    public static bool ClickingWithinBounds(Bounds worldBounds) => ClickingWithinBounds(worldBounds, out _);

    public static bool ClickingWithinBounds(Bounds worldBounds, out Vector2 worldClickPos) => ClickingWithin(mainCamera, worldBounds, out worldClickPos);

    public static bool ClickingWithinUIBounds(Bounds worldBounds) => ClickingWithinUIBounds(worldBounds, out _);

    public static bool ClickingWithinUIBounds(Bounds worldBounds, out Vector2 worldClickPos) => ClickingWithin(UI.camera, worldBounds, out worldClickPos);

    /// <summary>A touch that began this step. The place is that of the last one looked at.</summary>
    static bool ClickingWithin(Camera? camera, Bounds bounds, out Vector2 place)
    {
        place = Vector2.Zero;
        if (!camera.Exists())
            return false;
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase != TouchPhase.Began)
                continue;
            place = camera.ScreenToWorld(touch.Position).Vec2();
            if (bounds.Contains(new Vector3(place, 0)))
                return true;
        }
        return false;
    }
}
