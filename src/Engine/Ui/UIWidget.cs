using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// A rectangle of the interface, in whole interface pixels. By itself it shows nothing and only groups its children: its alpha also applies to them.
/// It belongs to the nearest panel above.
/// </summary>
public partial class UIWidget : Component, IUIPart
{
    Color color = Color.White;
    UIPivot pivot = UIPivot.Center;
    int width;
    int height;
    int depth;
    SpriteLook look;

    /// <summary>True when a size was set; until then a sprite uses its own.</summary>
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

    /// <summary>Width and height together; templates write "24 16".</summary>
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

    /// <summary>Changes the size without marking it as set.</summary>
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

    /// <summary>Within a panel, widgets with a larger depth are in front; with equal depths, the newer one is.</summary>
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

    /// <summary>Also applies to all children.</summary>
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

    /// <summary>Flashes, highlights and other effects of this widget only.</summary>
    public ref SpriteLook Look => ref look;

    public UIPanel? Panel { get; private set; }

    /// <summary>The widget's rectangle around the pivot, in its own pixels.</summary>
    public Rect LocalArea
    {
        get
        {
            Settle();
            var offset = pivot.ToVector();
            return new Rect(-offset.X * width, -offset.Y * height, width, height);
        }
    }

    /// <summary>The widget's corners in the world.</summary>
    public UICorners Corners => UICorners.Of(LocalArea, Transform);

    /// <summary>True when any part of the widget is visible: active, not faded out and not clipped.</summary>
    public bool IsVisible => ActiveAndEnabled && FinalAlpha > UIPanel.Unseen && Panel is { } panel && panel.ActiveAndEnabled && panel.Shows(this);
}
