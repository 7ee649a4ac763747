namespace Emberway;

/// <summary>The hero in the world.</summary>
public sealed partial class Player : Component
{
    public float CurrentHealth { get; set; }

    public bool IsAlive() => CurrentHealth > 0;
}
