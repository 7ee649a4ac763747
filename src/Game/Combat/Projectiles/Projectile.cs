namespace Emberway;

/// <summary>Something the hero has thrown or shot.</summary>
public sealed partial class Projectile : Component
{
    readonly HashSet<object> struck = new(ReferenceEqualityComparer.Instance);

    /// <summary>True the first time it meets that thing.</summary>
    public bool ObjectCollisionCheck(object thing, Vector2 position) => struck.Add(thing);
}
