namespace Emberway;

/// <summary>What monsters shoot and throw.</summary>
public static partial class EnemyProjectileManager
{
    public static void Tick(float dt) { }
}
