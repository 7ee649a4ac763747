using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// Collision queries without a simulation. They test every active collider at its current position, and return results in the order in which the
/// colliders became active, bodies before walls.
/// </summary>
public static class Physics
{
    public const int AllLayers = -1;

    static readonly List<Collider2D> bodies = [];
    static readonly List<Collider2D> walls = [];

    internal static void Add(Collider2D collider) => ListOf(collider).Add(collider);

    internal static void Remove(Collider2D collider) => ListOf(collider).Remove(collider);

    static List<Collider2D> ListOf(Collider2D collider) => collider is EdgeCollider2D ? walls : bodies;

    /// <summary>Fills the given buffer and returns the number of colliders found; those that don't fit are left out.</summary>
    public static int OverlapCircle(Vector2 center, float radius, Collider2D[] results, int mask = AllLayers, string? tag = null)
    {
        var count = 0;
        foreach (var list in (ReadOnlySpan<List<Collider2D>>)[bodies, walls])
        {
            for (var i = 0; i < list.Count && count < results.Length; i++)
            {
                if (Wanted(list[i], mask, tag) && list[i].OverlapsCircle(center, radius))
                    results[count++] = list[i];
            }
        }
        return count;
    }

    /// <summary>The same with a box that is rotated by that many degrees.</summary>
    public static int OverlapBox(Vector2 center, Vector2 size, float degrees, Collider2D[] results, int mask = AllLayers, string? tag = null)
    {
        var count = 0;
        foreach (var list in (ReadOnlySpan<List<Collider2D>>)[bodies, walls])
        {
            for (var i = 0; i < list.Count && count < results.Length; i++)
            {
                if (Wanted(list[i], mask, tag) && list[i].OverlapsBox(center, size, degrees))
                    results[count++] = list[i];
            }
        }
        return count;
    }

    /// <summary>Returns true when the circle touches a wall. For the many callers that need nothing else, every step.</summary>
    public static bool WallInCircle(Vector2 center, float radius)
    {
        for (var i = 0; i < walls.Count; i++)
        {
            if (walls[i].OverlapsCircle(center, radius))
                return true;
        }
        return false;
    }

    static bool Wanted(Collider2D collider, int mask, string? tag) => (mask & 1 << collider.Object.Layer) != 0 && (tag is null || collider.Object.Tag == tag);
}
