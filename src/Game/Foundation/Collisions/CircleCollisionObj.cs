namespace Emberway;

/// <summary>A circle that can be hit without a collider, such as additional targets or a boss's body.</summary>
public sealed class CircleCollisionObj(float radius, Vector2 worldPos, Action? onCollision, Transform? parent, Vector2 parentOffset)
{
    public float radius = radius;
    public Vector2 worldPos = worldPos;
    public Action? onCollision = onCollision;
    public Transform? parent = parent;
    public Vector2 parentOffset = parentOffset;
    public bool enabled = true;

    /// <summary>The hero's last swing that hit the circle, so that each swing hits once.</summary>
    public int lastHitId;

    public void SetRadiusAndOffset(Vector2 offset, float newRadius)
    {
        parentOffset = offset;
        radius = newRadius;
        UpdateWorldPos();
    }

    /// <summary>Follows the parent; without a parent the position stays.</summary>
    public void UpdateWorldPos()
    {
        if (parent.Exists())
            worldPos = parent.Position.AddOffset(parentOffset);
    }

    /// <summary>Circles that only touch don't count as a hit.</summary>
    public bool CheckCollision(Vector2 otherPos, float otherRadius) => Tell(Shapes.CircleCircle(worldPos, radius, otherPos, otherRadius));

    /// <summary>Tests the square around the circle against a box; touching counts.</summary>
    public bool CheckCollisionBounds(Bounds b) => Tell(new Bounds(new Vector3(worldPos, 0), new Vector3(radius, radius, 0)).Intersects(b));

    bool Tell(bool hit)
    {
        if (hit)
            onCollision?.Invoke();
        return hit;
    }

    /// <summary>Removes all circles that are hit from the list.</summary>
    public static void ListCheck(List<CircleCollisionObj> list, Vector2 position, float radius)
    {
        for (var i = list.Count - 1; i >= 0; i--)
        {
            if (list[i].CheckCollision(position, radius))
                list.RemoveAt(i);
        }
    }
}
