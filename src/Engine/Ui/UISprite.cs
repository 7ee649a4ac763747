using System.Numerics;
using System.Runtime.InteropServices;

namespace Emberway.Engine;

/// <summary>Shows a sprite of an atlas by its name. An empty name shows nothing; an unknown name shows nothing and is reported once.</summary>
public sealed class UISprite : UIWidget
{
    const string CommonAtlas = "Atlases/UI";

    static readonly HashSet<(string, string)> reported = [];

    SpriteSet? atlas;
    string name = "";
    Sprite? shown;
    UISpriteType? type;
    float fillAmount = 1;
    UIFill fill;
    bool fillInvert;
    bool flipX;
    bool flipY;

    /// <summary>The sprite's atlas; by default the interface's own.</summary>
    public SpriteSet? Atlas
    {
        get => atlas ?? Resources.Load<SpriteSet>(CommonAtlas);
        set
        {
            if (atlas == value)
                return;
            atlas = value;
            // Usually the name of the new sprite is set next, so a missing sprite is only reported when it has to be drawn.
            Find();
        }
    }

    /// <summary>The sprite's name in the atlas.</summary>
    public string Sprite
    {
        get => name;
        set
        {
            value ??= "";
            if (name == value)
                return;
            name = value;
            Find();
            ReportMissing();
        }
    }

    /// <summary>Set to sliced automatically when the sprite has a border.</summary>
    public UISpriteType Type
    {
        get => type ?? (shown is { } sprite && sprite.Border != Vector4.Zero ? UISpriteType.Sliced : UISpriteType.Simple);
        set => Change(ref type, value);
    }

    /// <summary>The visible fraction, 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Change(ref fillAmount, value > 0 ? MathF.Min(value, 1) : 0);
    }

    public UIFill Fill
    {
        get => fill;
        set => Change(ref fill, value);
    }

    /// <summary>Fills from the other end, or counter-clockwise.</summary>
    public bool FillInvert
    {
        get => fillInvert;
        set => Change(ref fillInvert, value);
    }

    public bool FlipX
    {
        get => flipX;
        set => Change(ref flipX, value);
    }

    public bool FlipY
    {
        get => flipY;
        set => Change(ref flipY, value);
    }

    /// <summary>Sets the widget to the sprite's own size.</summary>
    public void MakePixelPerfect()
    {
        if (shown is { } sprite)
            SetSize((int)sprite.Size.X, (int)sprite.Size.Y);
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Invalidate();
    }

    void Find()
    {
        Invalidate();
        shown = null;
        if (name == "")
            return;
        shown = Atlas?.Find(name);
        if (shown is { } sprite && !Sized)
            Resize((int)sprite.Size.X, (int)sprite.Size.Y);
    }

    void ReportMissing()
    {
        if (shown is null && name != "" && reported.Add((Atlas?.Path ?? CommonAtlas, name)))
            Log.Warning($"{Object?.Name}: {Atlas?.Path ?? CommonAtlas} has no sprite \"{name}\"");
    }

    internal static void ForgetReports() => reported.Clear();

    // Builds the pieces that cover the widget: lays them out, mirrors them, then cuts them to the filled part.

    protected override void Build(List<UIPiece> into)
    {
        ReportMissing();
        if (shown is not { } sprite || Width == 0 || Height == 0 || FillAmount == 0)
            return;
        var area = Whole(LocalArea);
        if (Type == UISpriteType.Tiled)
            Tile(into, sprite, area);
        else if (Type == UISpriteType.Sliced)
            Slice(into, sprite, area);
        else
            Stretch(into, sprite, area);
        if (FlipX || FlipY)
            Mirror(into, area);
        if (FillAmount < 1)
            Cut(into, area);
    }

    /// <summary>
    /// With an odd size and a centred pivot, every pixel would fall between two screen pixels, so the area is rounded to the lower left.
    /// </summary>
    static Rect Whole(Rect area) => area with { X = MathF.Floor(area.X), Y = MathF.Floor(area.Y) };

    static void Stretch(List<UIPiece> into, Sprite sprite, Rect area)
    {
        var scale = area.Size / sprite.Size;
        var bottom = sprite.Size.Y - sprite.Trim.Y - sprite.Source.Height;
        var place = new Rect(area.X + sprite.Trim.X * scale.X, area.Y + bottom * scale.Y, sprite.Source.Width * scale.X, sprite.Source.Height * scale.Y);
        into.Add(new UIPiece(sprite.Texture, sprite.Source, place, Color.White));
    }

    static void Slice(List<UIPiece> into, Sprite sprite, Rect area)
    {
        var (left, bottom, right, top) = (sprite.Border.X, sprite.Border.Y, sprite.Border.Z, sprite.Border.W);
        var source = sprite.Source;
        // A widget smaller than its border shows a smaller part of each side.
        var shrinkX = MathF.Min(1, area.Width / MathF.Max(left + right, 1));
        var shrinkY = MathF.Min(1, area.Height / MathF.Max(bottom + top, 1));
        ReadOnlySpan<float> fromX = [source.X, source.X + left, source.Right - right, source.Right];
        ReadOnlySpan<float> fromY = [source.Top, source.Top - bottom, source.Y + top, source.Y];
        ReadOnlySpan<float> toX = [area.X, area.X + MathF.Round(left * shrinkX), area.Right - MathF.Floor(right * shrinkX), area.Right];
        ReadOnlySpan<float> toY = [area.Y, area.Y + MathF.Round(bottom * shrinkY), area.Top - MathF.Floor(top * shrinkY), area.Top];
        for (var y = 0; y < 3; y++)
        {
            for (var x = 0; x < 3; x++)
            {
                var part = new Rect(fromX[x], fromY[y + 1], fromX[x + 1] - fromX[x], fromY[y] - fromY[y + 1]);
                var place = new Rect(toX[x], toY[y], toX[x + 1] - toX[x], toY[y + 1] - toY[y]);
                if (part is { Width: > 0, Height: > 0 } && place is { Width: > 0, Height: > 0 })
                    into.Add(new UIPiece(sprite.Texture, part, place, Color.White));
            }
        }
    }

    static void Tile(List<UIPiece> into, Sprite sprite, Rect area)
    {
        var (width, height) = (sprite.Size.X, sprite.Size.Y);
        if (width < 1 || height < 1)
            return;
        var first = into.Count;
        for (var y = area.Y; y < area.Top; y += height)
        {
            for (var x = area.X; x < area.Right; x += width)
                Stretch(into, sprite, new Rect(x, y, width, height));
        }
        KeepInside(into, first, area);
    }

    static void KeepInside(List<UIPiece> pieces, int first, Rect area)
    {
        var kept = first;
        for (var i = first; i < pieces.Count; i++)
        {
            if (Part(pieces[i], area) is { } inside)
                pieces[kept++] = inside;
        }
        pieces.RemoveRange(kept, pieces.Count - kept);
    }

    void Mirror(List<UIPiece> pieces, Rect area)
    {
        foreach (ref var piece in CollectionsMarshal.AsSpan(pieces))
        {
            var (source, place) = (piece.Source, piece.Area);
            if (FlipX)
            {
                place.X = area.X + area.Right - place.Right;
                source = source with { X = source.Right, Width = -source.Width };
            }
            if (FlipY)
            {
                place.Y = area.Y + area.Top - place.Top;
                source = source with { Y = source.Top, Height = -source.Height };
            }
            piece = piece with { Source = source, Area = place };
        }
    }

    void Cut(List<UIPiece> pieces, Rect area)
    {
        var whole = pieces.ToArray();
        pieces.Clear();
        if (Fill == UIFill.Radial)
        {
            CutRound(whole, pieces, area);
            return;
        }
        var horizontal = Fill == UIFill.Horizontal;
        var length = MathF.Round((horizontal ? area.Width : area.Height) * FillAmount);
        var kept = horizontal ? area with { Width = length } : area with { Height = length };
        if (FillInvert)
            kept = horizontal ? kept with { X = area.Right - length } : kept with { Y = area.Top - length };
        Keep(whole, pieces, kept);
    }

    /// <summary>Cuts row by row of pixels, so that the moving edge has the same steps as all other edges of the art.</summary>
    void CutRound(UIPiece[] whole, List<UIPiece> pieces, Rect area)
    {
        for (var y = 0; y < Height; y++)
        {
            var from = -1;
            for (var x = 0; x <= Width; x++)
            {
                var inside = x < Width && Turn(x + 0.5f - Width / 2f, y + 0.5f - Height / 2f) < FillAmount;
                if (inside && from < 0)
                    from = x;
                if (inside || from < 0)
                    continue;
                Keep(whole, pieces, new Rect(area.X + from, area.Y + y, x - from, 1));
                from = -1;
            }
        }
    }

    /// <summary>The angle of a point, clockwise from the top, as 0 to 1.</summary>
    float Turn(float x, float y)
    {
        var turn = MathF.Atan2(FillInvert ? -x : x, y) / MathF.Tau;
        return turn < 0 ? turn + 1 : turn;
    }

    static void Keep(UIPiece[] whole, List<UIPiece> pieces, Rect area)
    {
        foreach (var piece in whole)
        {
            if (Part(piece, area) is { } inside)
                pieces.Add(inside);
        }
    }

    /// <summary>The part of a piece inside the area, with the matching part of its texture.</summary>
    static UIPiece? Part(UIPiece piece, Rect area)
    {
        var place = piece.Area;
        var min = Vector2.Max(place.Min, area.Min);
        var max = Vector2.Min(place.Max, area.Max);
        if (min.X >= max.X || min.Y >= max.Y)
            return null;
        var scale = piece.Source.Size / place.Size;
        var source = new Rect(
            piece.Source.X + (min.X - place.X) * scale.X,
            piece.Source.Y + (place.Top - max.Y) * scale.Y,
            (max.X - min.X) * scale.X,
            (max.Y - min.Y) * scale.Y
        );
        return piece with { Source = source, Area = Rect.FromMinMax(min, max) };
    }
}
