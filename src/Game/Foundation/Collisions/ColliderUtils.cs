/*
 * Sets a circle collider's radius and offset together, or nothing without a collider.
 */
namespace Emberway;

public static class ColliderUtils
{
    public static void Set(CircleCollider2D? collider, float radius, Vector2 offset)
    {
        if (!collider.Exists())
            return;
        collider.Radius = radius;
        collider.Offset = offset;
    }
}
