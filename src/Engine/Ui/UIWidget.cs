using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// A rectangle of the interface, in whole interface pixels. By itself it shows nothing and groups what stands below it:
/// its alpha fades them too. It belongs to the nearest panel above.
/// </summary>
public partial class UIWidget : Component, IUIPart
{
    readonly List<UIPiece> pieces = [];
    IUIPart? above;
    Color color = Color.White;
    UIPivot pivot = UIPivot.Center;
    int width;
    int height;
    int depth;
    bool stale = true;
    SpriteLook look;
    BoxCollider2D? fitted;

    /// <summary>Whether somebody chose a size; until then a picture brings its own.</summary>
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

    UIPanel? IUIPart.PanelBelow => Above?.PanelBelow;

    IUIPart? Above
    {
        get
        {
            if (above is null or { Destroyed: true })
                above = Object.Get<UIPanel>() ?? UIPart.Above(Transform);
            return above;
        }
    }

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

    protected override void OnEnable()
    {
        FindPlace();
        UIPart.Announce(Object);
        FindCollider();
        if (anchors == UIAnchorUpdate.Step)
            anchored.Add(this);
        if (HasAnchors)
            UpdateAnchors();
    }

    protected override void OnDisable()
    {
        anchored.Remove(this);
        Panel?.Remove(this);
        Panel = null;
    }

    protected internal override void OnParentChanged() => FindPlace();

    internal int PlaceInPanel { get; set; }

    internal void FindPlace()
    {
        above = null;
        if (!ActiveAndEnabled)
            return;
        var panel = Above?.PanelBelow;
        if (panel == Panel)
            return;
        Panel?.Remove(this);
        Panel = panel;
        panel?.Add(this);
        if (panel is null)
            Log.Warning($"{Name} has no panel above it and won't be seen");
    }

    /// <summary>A collider that was given no size of its own covers the widget beside it.</summary>
    void FindCollider()
    {
        if (fitted is null && Object.Get<BoxCollider2D>() is { } box && box.Size == Vector2.One && Object.Get<UIWidget>() == this)
            fitted = box;
        FitCollider();
    }

    void FitCollider()
    {
        if (fitted is null)
            return;
        fitted.Size = new Vector2(width, height);
        fitted.Offset = LocalArea.Center;
    }

    /// <summary>The pieces must be built anew before the next picture.</summary>
    protected void Invalidate() => stale = true;

    protected virtual void OnResized() { }

    /// <summary>Called before the size is read: text measures itself only then.</summary>
    protected virtual void Settle() { }

    /// <summary>Puts together what the widget shows. Called only after something about it has changed.</summary>
    protected virtual void Build(List<UIPiece> into) { }

    internal void Draw(DrawList list, Rect seen)
    {
        var alpha = FinalAlpha;
        if (alpha <= UIPanel.Unseen)
            return;
        var world = Transform.WorldMatrix;
        if (!Touches(seen, world))
            return;
        if (stale)
        {
            stale = false;
            pieces.Clear();
            Build(pieces);
            Builds++;
        }
        var tint = color.WithAlpha(alpha);
        foreach (ref readonly var piece in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(pieces))
        {
            var area = piece.Area;
            list.Add(piece.Texture, piece.Source,
                Vector2.Transform(new(area.X, area.Y), world), Vector2.Transform(new(area.X, area.Top), world),
                Vector2.Transform(new(area.Right, area.Top), world), Vector2.Transform(new(area.Right, area.Y), world),
                piece.OwnColor ? piece.Tint with { A = piece.Tint.A * alpha } : piece.Tint * tint, look);
        }
    }

    /// <summary>How often pieces were put together anew, for measuring.</summary>
    public static long Builds { get; private set; }

    /// <summary>A generous test: letters and turned pictures may reach a little over the edge.</summary>
    internal bool Touches(Rect seen, in Matrix3x2 world)
    {
        const int margin = 8;
        var local = LocalArea;
        var center = Vector2.Transform(local.Center, world);
        var half = (local.Size + new Vector2(2 * margin)) / 2;
        var reachX = MathF.Abs(world.M11) * half.X + MathF.Abs(world.M21) * half.Y;
        var reachY = MathF.Abs(world.M12) * half.X + MathF.Abs(world.M22) * half.Y;
        return center.X + reachX > seen.X && center.X - reachX < seen.Right && center.Y + reachY > seen.Y && center.Y - reachY < seen.Top;
    }
}
