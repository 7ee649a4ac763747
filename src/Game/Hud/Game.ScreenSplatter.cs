namespace Emberway;

public sealed partial class Game
{
    /// <summary>Raised with where, how, in which colours and how far it spreads; the HUD smears the glass.</summary>
    public static event Action<Vector3, ScreenSplatterData, int, float>? ScreenSplattered;

    public static void SpawnScreenSplatter(Vector3 worldPos, ScreenSplatterData data, int variation, float radius) => ScreenSplattered?.Invoke(worldPos, data, variation, radius);
}
