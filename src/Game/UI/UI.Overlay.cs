using System.Numerics;
using Emberway.Engine;
namespace Emberway;

public static partial class UI
{
    public static void ShowFullScreenColor(Color color, float alpha) => labelOverlay?.ShowFullScreenColor(color, alpha);

    /// <summary>A word that slams onto the picture and flies away. The overlay has no letters yet.</summary>
    public static void ShowTextSlamFade(string text, Vector3 position, UILabelColorType color, Transform? parent = null, int depth = 0) { }

    public static void HideFullScreenColor() => labelOverlay?.HideFullScreenColor();
}
