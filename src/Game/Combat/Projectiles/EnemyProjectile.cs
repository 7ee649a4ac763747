namespace Emberway;

/// <summary>Something that monsters and traps have thrown or shot.</summary>
public sealed partial class EnemyProjectile : Component
{
    public Vector2 direction;
}
