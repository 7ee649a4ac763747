namespace Emberway;

/// <summary>Additional hit circles of a large monster, such as arms, a head or a tail. Most monsters have none.</summary>
public sealed class HitCircles
{
    public readonly List<CircleCollisionObj> circleColliders = [];

    public void UpdatePositions()
    {
        foreach (var circle in circleColliders)
            circle.UpdateWorldPos();
    }

    /// <summary>
    /// Returns true when the hero's weapon hits one of the circles. A swing hits the monster only once, even if it touches several circles.
    /// </summary>
    public bool HitWithPlayerWeapon()
    {
        foreach (var circle in circleColliders)
        {
            if (circle.enabled && Game.HitWithPlayerWeapon(new Vector3(circle.worldPos, 0), circle.radius, circle.lastHitId, out circle.lastHitId))
                return true;
        }
        return false;
    }

    public bool CheckCollision(Vector2 worldPos, float radius)
    {
        foreach (var circle in circleColliders)
        {
            if (circle.enabled && circle.CheckCollision(worldPos, radius))
                return true;
        }
        return false;
    }

    public bool CheckCollisionBounds(Bounds bounds)
    {
        foreach (var circle in circleColliders)
        {
            if (circle.enabled && circle.CheckCollisionBounds(bounds))
                return true;
        }
        return false;
    }

    public void SetCircleStatus(bool enabled)
    {
        foreach (var circle in circleColliders)
            circle.enabled = enabled;
    }

    public void SetCircleStatus(int index, bool enabled)
    {
        if (circleColliders.InBounds(index))
            circleColliders[index].enabled = enabled;
    }
}
