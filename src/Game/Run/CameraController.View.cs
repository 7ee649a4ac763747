namespace Emberway;

public sealed partial class CameraController
{
    public static void Tick(float dt) { }

    /// <summary>Everybody reads them to know what is on the screen.</summary>
    public static void RefreshBounds() { }
}
