namespace Emberway;

/// <summary>Blows that cover a place.</summary>
public sealed partial class Game
{
    /// <summary>What stands around takes its part too.</summary>
    public static void DamageMonstersInRadius(Vector2 position, DamageData damage)
    {
        DamageBreakablesInRadius(position, damage.maximumRadius, (int)damage.amount);
        DamageObstaclesInRadius(position, damage.maximumRadius, (int)damage.amount);
    }
}
