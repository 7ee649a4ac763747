using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// A rectangle of the interface, in whole interface pixels. By itself it shows nothing and groups what stands below it:
/// its alpha fades them too. It belongs to the nearest panel above.
/// </summary>
public partial class UIWidget : Component, IUIPart
{
    Color color = Color.White;
    UIPivot pivot = UIPivot.Center;
    int width;
    int height;
    int depth;
    SpriteLook look;

    /// <summary>Whether somebody chose a size; until then a sprite brings its own.</summary>
    protected bool Sized { get; private set; }

    public int Width
    {
        get
        {
            Settle();
            return width;
        }
        set => SetSize(value, height);
    }

    public int Height
    {
        get
        {
            Settle();
            return height;
        }
        set => SetSize(width, value);
    }

    /// <summary>Both at once; templates write "24 16".</summary>
    public Vector2 Size
    {
        get => new(Width, height);
        set => SetSize((int)value.X, (int)value.Y);
    }

    public void SetSize(int newWidth, int newHeight)
    {
        Sized = true;
        Resize(newWidth, newHeight);
    }

    /// <summary>Takes a size without counting it as chosen.</summary>
    protected void Resize(int newWidth, int newHeight)
    {
        newWidth = Math.Max(newWidth, 0);
        newHeight = Math.Max(newHeight, 0);
        if (newWidth == width && newHeight == height)
            return;
        width = newWidth;
        height = newHeight;
        FitCollider();
        OnResized();
        Invalidate();
    }

    public UIPivot Pivot
    {
        get => pivot;
        set
        {
            if (pivot == value)
                return;
            pivot = value;
            FitCollider();
            Invalidate();
        }
    }

    /// <summary>Inside its panel the larger depth lies in front; equals keep the order of their making.</summary>
    public int Depth
    {
        get => depth;
        set
        {
            if (depth == value)
                return;
            depth = value;
            Panel?.Resort();
        }
    }

    public Color Color
    {
        get => color;
        set => color = value;
    }

    /// <summary>Shared with everything below.</summary>
    public float Alpha
    {
        get => color.A;
        set => color.A = value;
    }

    public float FinalAlpha
    {
        get
        {
            var around = Above;
            return around is null ? color.A : color.A * around.FinalAlpha;
        }
    }

    /// <summary>Flashes, highlights and other effects of this widget alone.</summary>
    public ref SpriteLook Look => ref look;

    public UIPanel? Panel { get; private set; }

    /// <summary>The rectangle around the pivot, in its own pixels.</summary>
    public Rect LocalArea
    {
        get
        {
            Settle();
            var offset = pivot.ToVector();
            return new Rect(-offset.X * width, -offset.Y * height, width, height);
        }
    }

    /// <summary>Its corners in the world.</summary>
    public UICorners Corners => UICorners.Of(LocalArea, Transform);

    /// <summary>Whether anything of it can be seen: switched on, not faded out and not clipped away.</summary>
    public bool IsVisible => ActiveAndEnabled && FinalAlpha > UIPanel.Unseen && Panel is { } panel && panel.ActiveAndEnabled && panel.Shows(this);
}
