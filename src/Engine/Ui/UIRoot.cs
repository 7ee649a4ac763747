using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// The canvas of the interface. Below it, local positions are interface pixels, y up, with zero in the middle of the screen, whatever the window's
/// size. The interface camera's view is two units high.
/// </summary>
public sealed class UIRoot : Component
{
    int width = Screen.ArtWidth;
    int height = Screen.ArtHeight;
    bool fitWidth;
    bool fitHeight = true;

    /// <summary>The design size in interface pixels.</summary>
    public int Width
    {
        get => width;
        set => Set(ref width, value);
    }

    public int Height
    {
        get => height;
        set => Set(ref height, value);
    }

    /// <summary>The side of the design size that always fits; with both, the whole design size fits.</summary>
    public bool FitWidth
    {
        get => fitWidth;
        set => Set(ref fitWidth, value);
    }

    public bool FitHeight
    {
        get => fitHeight;
        set => Set(ref fitHeight, value);
    }

    /// <summary>The screen's height in interface pixels.</summary>
    public float ActiveHeight => FitWidth && (!FitHeight || Width / Screen.Aspect > Height) ? Width / Screen.Aspect : Height;

    /// <summary>The whole screen's rectangle in interface pixels.</summary>
    public Rect Area => Rect.FromCenter(Vector2.Zero, new Vector2(MathF.Round(ActiveHeight * Screen.Aspect), ActiveHeight));

    protected override void OnCreate()
    {
        Object.Layer = Layer.Interface;
        Fit();
    }

    void Set<T>(ref T field, T value)
        where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        Fit();
    }

    void Fit()
    {
        var scale = 2 / ActiveHeight;
        Transform.LocalScale = new Vector3(scale, scale, 1);
    }
}
