namespace Emberway;

/// <summary>Animated pictures of the interface that play by their definitions.</summary>
public static partial class UIAnimationManager
{
    public static void Tick(float dt) { }
}
