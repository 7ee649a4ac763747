using System.Numerics;

namespace Emberway.Engine;

/// <summary>Shows a picture of an atlas by its name. An empty name shows nothing, an unknown one nothing and is reported once.</summary>
public sealed partial class UISprite : UIWidget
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

    /// <summary>Where the picture comes from; the interface's own atlas unless another is chosen.</summary>
    public SpriteSet? Atlas
    {
        get => atlas ?? Resources.Load<SpriteSet>(CommonAtlas);
        set
        {
            if (atlas == value)
                return;
            atlas = value;
            Find();
        }
    }

    /// <summary>The picture's name in the atlas.</summary>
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
        }
    }

    /// <summary>Sliced by itself where the picture has a border.</summary>
    public UISpriteType Type
    {
        get => type ?? (shown is { } sprite && sprite.Border != Vector4.Zero ? UISpriteType.Sliced : UISpriteType.Simple);
        set => Change(ref type, value);
    }

    /// <summary>The part that is shown, 0 to 1.</summary>
    public float FillAmount
    {
        get => fillAmount;
        set => Change(ref fillAmount, value > 0 ? MathF.Min(value, 1) : 0);
    }

    public UIFill Fill { get => fill; set => Change(ref fill, value); }

    /// <summary>Fills from the other end, or counter-clockwise.</summary>
    public bool FillInvert { get => fillInvert; set => Change(ref fillInvert, value); }

    public bool FlipX { get => flipX; set => Change(ref flipX, value); }

    public bool FlipY { get => flipY; set => Change(ref flipY, value); }

    /// <summary>Gives the widget the picture's own size.</summary>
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
        if (shown is null && reported.Add((Atlas?.Path ?? CommonAtlas, name)))
            Log.Warning($"{Object?.Name}: {Atlas?.Path ?? CommonAtlas} has no sprite \"{name}\"");
        if (shown is { } sprite && !Sized)
            Resize((int)sprite.Size.X, (int)sprite.Size.Y);
    }

    internal static void ForgetReports() => reported.Clear();
}
