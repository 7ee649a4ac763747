namespace Emberway;

/// <summary>What the hero shoots and throws.</summary>
public static partial class ProjectileManager
{
    public static void Tick(float dt) { }
}
