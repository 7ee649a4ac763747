namespace Emberway;

/// <summary>The scene that is playing.</summary>
public static class CutSceneManager
{
    /// <summary>A scene plays, or waits to go on.</summary>
    public static bool inScene;

    public static void Tick(float dt) { }

    [StaticReset]
    internal static void ResetStatics() => inScene = false;
}
