namespace Emberway;

public static partial class UI
{
    public static void ShowFullScreenColor(Color color, float alpha) => labelOverlay?.ShowFullScreenColor(color, alpha);

    public static void HideFullScreenColor() => labelOverlay?.HideFullScreenColor();
}
