namespace Emberway;

/// <summary>
/// Flashes a sprite in a colour and can lay a drifting texture over it. A world sprite shows it whenever its owner calls
/// <see cref="Apply"/>; widgets show it by themselves.
/// </summary>
public sealed class OrvSprite
{
    readonly List<UIWidget> widgets = [];
    SpriteRenderer? spriteRenderer;
    Color highlightColor = Color.White;
    float highlightAmount;
    PinkMask? currentPinkMask;
    Routine? currentEffectCR;

    public void Init(SpriteRenderer renderer) => spriteRenderer = renderer;

    public void Init(UIWidget? widget)
    {
        if (widget.Exists())
            Init([widget]);
    }

    public void Init(List<UIWidget> shown)
    {
        if (shown.Count == 0)
            return;
        widgets.Clear();
        widgets.AddRange(shown);
        ApplyToWidgets();
    }

    /// <summary>Ends the flash and removes the texture, so that the object can be reused.</summary>
    public void Clear()
    {
        Game.StopCR(ref currentEffectCR);
        (highlightAmount, highlightColor, currentPinkMask) = (0, Color.White, null);
        Apply();
    }

    public void Apply()
    {
        if (spriteRenderer.Exists())
            Write(ref spriteRenderer.Look);
    }

    void ApplyToWidgets()
    {
        foreach (var widget in widgets)
            Write(ref widget.Look);
    }

    void Write(ref SpriteLook look)
    {
        look.Highlight = highlightColor;
        look.HighlightAmount = highlightAmount;
        look.Mask = currentPinkMask?.texture;
        if (currentPinkMask is { } mask)
            look.MaskSpeed = new Vector2(mask.pinkMaskTransX, mask.pinkMaskTransY);
    }

    public Routine Highlight(HighlightArgs args, Action? finished = null, float startDelay = 0) =>
        Highlight(args.color, args.highlightMax, args.time, args.curve, finished, startDelay);

    /// <summary>Replaces a running flash, whose callback is then never called.</summary>
    public Routine Highlight(Color color, float max, float time, Curve? curve = null, Action? finished = null, float startDelay = 0)
    {
        Game.StopCR(ref currentEffectCR);
        var started = Game.StartCR(HighlightCR(color, max, time, curve, finished, startDelay));
        if (started.Running)
            currentEffectCR = started;
        return started;
    }

    IEnumerator HighlightCR(Color color, float max, float time, Curve? curve, Action? finished, float startDelay)
    {
        if (startDelay > 0)
            yield return Wait.Seconds(startDelay);
        highlightColor = color;
        for (var t = 0f; Utils.TweenRoutines.Running(t, time); )
        {
            t += Game.dt;
            highlightAmount = Utils.TweenRoutines.Progress(t, time, curve) * max;
            ApplyToWidgets();
            yield return null;
        }
        highlightAmount = 0;
        highlightColor = Color.White;
        ApplyToWidgets();
        currentEffectCR = null;
        finished?.Invoke();
    }

    /// <summary>Without a texture there is nothing to lay over the sprite.</summary>
    public void UsePinkMask(bool use, PinkMask? mask)
    {
        currentPinkMask = use ? mask : null;
        ApplyToWidgets();
    }

    /// <summary>A flash's strength, duration and curve.</summary>
    public sealed class HighlightArgs
    {
        public Color color = Color.White;
        public float highlightMax;
        public float time;
        public Curve? curve;
    }

    /// <summary>A texture that shines through the mask's colour and drifts.</summary>
    public sealed class PinkMask
    {
        public Texture? texture;
        public float pinkMaskTransX = 0.5f;
        public float pinkMaskTransY = 0.5f;
    }
}
