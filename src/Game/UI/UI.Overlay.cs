namespace Emberway;

/// <summary>What lies over all views.</summary>
public static partial class UI
{
    public static int OverlayTextDepth
    {
        get => labelOverlay?.TextDepth ?? 0;
        set
        {
            if (labelOverlay is not null)
                labelOverlay.TextDepth = value;
        }
    }

    public static void ShowFullScreenColor(Color color, float alpha) => labelOverlay?.ShowFullScreenColor(color, alpha);

    public static void HideFullScreenColor() => labelOverlay?.HideFullScreenColor();

    /// <summary>Ends with the fade; the colour stays until it is hidden.</summary>
    public static IEnumerator FadeScreen(Color color, float startAlpha, float endAlpha, float time)
    {
        if (labelOverlay is { } overlay)
            yield return overlay.FadeScreen(color, startAlpha, endAlpha, time);
    }

    /// <summary>A word that rises from there and fades. It takes the place of the one before.</summary>
    public static void ShowText(string text, Vector3 pos, UILabelColorType color, Transform? parent = null, int? depth = null) => labelOverlay?.ShowText(text, pos, color, parent, depth);

    /// <summary>A word that slams onto the picture and flies away.</summary>
    public static void ShowTextSlamFade(string text, Vector3 pos, UILabelColorType color, Transform? parent = null, int? depth = null) => labelOverlay?.ShowTextSlamFade(text, pos, color, parent, depth);
}
