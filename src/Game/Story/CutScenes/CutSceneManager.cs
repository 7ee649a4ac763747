namespace Emberway;

/// <summary>The scene that is playing.</summary>
public static partial class CutSceneManager
{
    public static void Tick(float dt) { }
}
