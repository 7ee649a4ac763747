namespace Emberway;

/// <summary>Chooses the colours of the sprite renderer beside it: a palette, a row, and temporary tints.</summary>
public sealed class PaletteRenderer : Component
{
    /// <summary>Null keeps the sprite's own colours.</summary>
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
        // The palette may be set before the object is first activated.
        FindRenderer();
        paletteSprite = palette;
        if (palette is not null)
        {
            renderer.Enabled = true;
            variation = row;
        }
        ApplyAllMaterialProperties();
    }

    /// <summary>Applies the palette and its row; a palette animation stays hidden until it is started again.</summary>
    public void ApplyAllMaterialProperties()
    {
        if (!renderer.Exists())
            return;
        renderer.Look.Palette = paletteSprite;
        ApplyVariation();
        SetUseAnimPalette(false);
    }

    public void ApplyVariation()
    {
        // An overlay on a hidden hero isn't active yet.
        FindRenderer();
        renderer.Look.Row = paletteSprite is null ? 0 : variation;
    }

    /// <summary>Adds a colour to all visible pixels of the sprite.</summary>
    public void ApplyColorOffset(Vector4 offset)
    {
        if (renderer.Exists())
            renderer.Look.Added = new Color(offset.X, offset.Y, offset.Z, offset.W);
    }

    /// <summary>Tints the sprite as the target of an aim.</summary>
    public void ApplyTargetColor(Vector4 color, float amount)
    {
        renderer.Look.Target = new Color(color.X, color.Y, color.Z, color.W);
        ApplyTargetValue(amount);
    }

    public void ApplyTargetValue(float amount) => renderer.Look.TargetAmount = amount;

    // The palette animation: it cycles through its rows a number of times, for some time or until it is stopped, and then fades out. The base palette
    // isn't changed.

    const int Endless = -1;

    public AnimPaletteData? animPaletteData;

    /// <summary>No animation is running: the controller removes the renderer from its list.</summary>
    public bool animDead = true;

    int animVariation;
    float animPaletteAmount;
    bool fadeOutAnim;
    float curFadeOutTime;
    float curCycleTime;
    int curPlayCount;
    float curPlayTime;
    Action? onFinishedAnim;
    bool usingPlayTime;

    public void PlayPaletteAnim(AnimPaletteData? data, Action? onFinished = null)
    {
        if (data is not null)
            PlayPaletteAnim(data, data.playCount, onFinished);
    }

    public void PlayPaletteAnim(AnimPaletteData? data, int playCount, Action? onFinished = null)
    {
        if (data is null)
            return;
        Begin(data, onFinished);
        curPlayCount = playCount;
    }

    /// <summary>Plays for that many seconds, even if that ends in the middle of a cycle.</summary>
    public void PlayPaletteAnim(AnimPaletteData? data, float playTime, Action? onFinished = null)
    {
        if (data is null)
            return;
        Begin(data, onFinished);
        usingPlayTime = true;
        curPlayTime = playTime;
    }

    void Begin(AnimPaletteData data, Action? onFinished)
    {
        animDead = fadeOutAnim = usingPlayTime = false;
        curCycleTime = 0;
        animVariation = 0;
        animPaletteAmount = 1;
        animPaletteData = data;
        onFinishedAnim = onFinished;
        SetUseAnimPalette(true);
        Game.RegisterPaletteAnim(this);
    }

    public void StopPaletteAnim()
    {
        animDead = true;
        SetUseAnimPalette(false);
    }

    void SetUseAnimPalette(bool active)
    {
        renderer.Look.Cycle = active ? animPaletteData?.animPaletteSprite : null;
        renderer.Look.CycleRow = animVariation;
        renderer.Look.CycleAmount = animPaletteAmount;
    }

    public void TickAnim(float dt)
    {
        if (animDead || animPaletteData is not { } data)
            return;
        curCycleTime += dt;
        curPlayTime -= dt;
        var cycle = data.animationSpeed * data.animPaletteRowCount;
        var left = cycle > 0 ? 1 - curCycleTime / cycle : 0;
        ShowRow(data, left);
        if (left <= 0 || usingPlayTime && curPlayTime <= 0)
            EndCycle(data);
        if (fadeOutAnim)
            Fade(dt);
    }

    void EndCycle(AnimPaletteData data)
    {
        curCycleTime = 0;
        if (curPlayCount == Endless && !usingPlayTime)
            return;
        curPlayCount--;
        if (usingPlayTime ? curPlayTime > 0 : curPlayCount >= 1)
            return;
        if (fadeOutAnim)
        {
            Finish();
            return;
        }
        fadeOutAnim = true;
        curFadeOutTime = data.dontFade ? 0.001f : Game.Def.animPaletteDefs.fadeOutTime;
    }

    void Fade(float dt)
    {
        curFadeOutTime -= dt;
        animPaletteAmount = Math.Clamp(curFadeOutTime / Game.Def.animPaletteDefs.fadeOutTime, 0, 1);
        renderer.Look.CycleAmount = animPaletteAmount;
        if (curFadeOutTime > 0)
            return;
        fadeOutAnim = false;
        StopPaletteAnim();
        Finish();
    }

    /// <summary>Runs once per start, whichever call comes first.</summary>
    void Finish()
    {
        var finished = onFinishedAnim;
        onFinishedAnim = null;
        finished?.Invoke();
    }

    void ShowRow(AnimPaletteData data, float left)
    {
        var row = (int)MathF.Floor((1 - data.animCurve.Evaluate(left)) * data.animPaletteRowCount);
        animVariation = Math.Clamp(row, 0, Math.Max(data.animPaletteRowCount - 1, 0));
        renderer.Look.CycleRow = animVariation;
    }
}
