namespace Emberway.Engine;

/// <summary>Shows a texture, or the image of a camera.</summary>
public sealed class UITexture : UIWidget
{
    const int MostRepeats = 40;

    Texture? texture;
    RenderTexture? source;
    Rect uv = new(0, 0, 1, 1);
    bool repeat;

    public Texture? Texture
    {
        get => source?.Texture ?? texture;
        set
        {
            source = null;
            if (texture == value)
                return;
            texture = value;
            if (value is not null && !Sized)
                Resize(value.Width, value.Height);
            Invalidate();
        }
    }

    /// <summary>A camera's image; takes precedence over <see cref="Texture"/>.</summary>
    public RenderTexture? Source
    {
        get => source;
        set
        {
            if (source == value)
                return;
            source = value;
            if (value is not null && !Sized)
                Resize(value.Texture.Width, value.Texture.Height);
            Invalidate();
        }
    }

    /// <summary>
    /// The visible part, 0 to 1 from the lower left. Beyond the texture its edge is repeated, or the whole texture when <see cref="Repeat"/> is set.
    /// </summary>
    public Rect UV
    {
        get => uv;
        set
        {
            if (uv == value)
                return;
            uv = value;
            Invalidate();
        }
    }

    public bool Repeat
    {
        get => repeat;
        set
        {
            if (repeat == value)
                return;
            repeat = value;
            Invalidate();
        }
    }

    protected override void Build(List<UIPiece> into)
    {
        if (Texture is not { } shown || Width == 0 || Height == 0)
            return;
        var area = LocalArea;
        area = area with { X = MathF.Floor(area.X), Y = MathF.Floor(area.Y) };
        Span<Stretch> across = stackalloc Stretch[MostRepeats];
        Span<Stretch> up = stackalloc Stretch[MostRepeats];
        across = across[..Split(across, UV.X, UV.Right, shown.Width)];
        up = up[..Split(up, UV.Y, UV.Top, shown.Height)];
        foreach (var y in up)
        {
            foreach (var x in across)
            {
                var part = new Rect(x.From, shown.Height - y.To, x.To - x.From, y.To - y.From);
                var place = new Rect(
                    area.X + x.Start * area.Width,
                    area.Y + y.Start * area.Height,
                    (x.End - x.Start) * area.Width,
                    (y.End - y.Start) * area.Height
                );
                into.Add(new UIPiece(shown, part, place, Color.White));
            }
        }
    }

    /// <summary>A range of texels on one axis, and the part of the widget (0 to 1) that it covers.</summary>
    readonly record struct Stretch(float From, float To, float Start, float End);

    int Split(Span<Stretch> into, float from, float to, int texels)
    {
        var length = to - from;
        if (length <= 0)
        {
            var only = Math.Clamp(from * texels, 0.5f, texels - 0.5f);
            into[0] = new Stretch(only, only, 0, 1);
            return 1;
        }
        return Repeat ? SplitRepeated(into, from, to, texels) : SplitClamped(into, from, to, texels);
    }

    static int SplitClamped(Span<Stretch> into, float from, float to, int texels)
    {
        var length = to - from;
        var (start, end) = (Math.Clamp(-from / length, 0, 1), Math.Clamp((1 - from) / length, 0, 1));
        var count = 0;
        if (start > 0)
            into[count++] = new Stretch(0.5f, 0.5f, 0, start);
        if (end > start)
            into[count++] = new Stretch(Math.Max(from, 0) * texels, Math.Min(to, 1) * texels, start, end);
        if (end < 1)
            into[count++] = new Stretch(texels - 0.5f, texels - 0.5f, end, 1);
        return count;
    }

    static int SplitRepeated(Span<Stretch> into, float from, float to, int texels)
    {
        var length = to - from;
        var count = 0;
        for (var at = from; at < to && count < into.Length; )
        {
            var whole = MathF.Floor(at);
            var next = MathF.Min(to, whole + 1);
            into[count++] = new Stretch((at - whole) * texels, (next - whole) * texels, (at - from) / length, (next - from) / length);
            at = next;
        }
        return count;
    }
}
