namespace Emberway.Engine;

/// <summary>The game's area of the window: always 17 : 30, with bars beside it when the window has another aspect ratio.</summary>
public static class Screen
{
    public const int ArtWidth = 170;
    public const int ArtHeight = 300;
    public const float Aspect = (float)ArtWidth / ArtHeight;

    /// <summary>Raised after the screen's size has changed.</summary>
    public static event Action? Resized;

    /// <summary>Raised when the window should come before those of other programs.</summary>
    public static event Action? FrontRequested;

    /// <summary>The screen's size in device pixels.</summary>
    public static int Width { get; private set; } = ArtWidth * 3;

    public static int Height { get; private set; } = ArtHeight * 3;

    public static void SetSize(int width, int height)
    {
        if (width == Width && height == Height)
            return;
        Width = width;
        Height = height;
        Resized?.Invoke();
    }

    public static void BringToFront() => FrontRequested?.Invoke();

    internal static void Reset()
    {
        Resized = FrontRequested = null;
        Width = ArtWidth * 3;
        Height = ArtHeight * 3;
    }
}
