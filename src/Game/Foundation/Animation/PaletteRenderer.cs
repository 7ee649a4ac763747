namespace Emberway;

/// <summary>Chooses the colours of the sprite renderer beside it: a palette, a row of it, and what tints it for a while.</summary>
public sealed partial class PaletteRenderer : Component
{
    /// <summary>None leaves the sprite the colours it was drawn with.</summary>
    public Palette? paletteSprite;

    /// <summary>The row of the palette.</summary>
    public int variation;
    public SpriteRenderer renderer = null!;

    protected override void OnCreate() => Init();

    public void Init()
    {
        FindRenderer();
        ApplyAllMaterialProperties();
    }

    void FindRenderer()
    {
        if (!renderer.Exists())
            renderer = Object.Get<SpriteRenderer>()!;
    }

    public void SetPalette(Palette? palette, int row)
    {
        // It may be dressed before it is ever switched on.
        FindRenderer();
        paletteSprite = palette;
        if (palette is not null)
        {
            renderer.Enabled = true;
            variation = row;
        }
        ApplyAllMaterialProperties();
    }

    /// <summary>The palette and its row; an animated palette goes out of sight until it is started again.</summary>
    public void ApplyAllMaterialProperties()
    {
        if (!renderer.Exists())
            return;
        renderer.Look.Palette = paletteSprite;
        ApplyVariation();
        SetUseAnimPalette(false);
    }

    public void ApplyVariation() => renderer.Look.Row = paletteSprite is null ? 0 : variation;

    /// <summary>Added to every channel where the sprite covers.</summary>
    public void ApplyColorOffset(Vector4 offset)
    {
        if (renderer.Exists())
            renderer.Look.Added = new Color(offset.X, offset.Y, offset.Z, offset.W);
    }

    /// <summary>Shows that it is aimed at.</summary>
    public void ApplyTargetColor(Vector4 color, float amount)
    {
        renderer.Look.Target = new Color(color.X, color.Y, color.Z, color.W);
        ApplyTargetValue(amount);
    }

    public void ApplyTargetValue(float amount) => renderer.Look.TargetAmount = amount;
}
