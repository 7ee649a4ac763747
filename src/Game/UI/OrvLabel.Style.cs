namespace Emberway;

public sealed partial class OrvLabel
{
    UILabelStyle? flash;
    Routine? flashing;

    public void SetStyleNew(UIStyle? styles)
    {
        var wanted = flash ?? newStyle;
        if (styles?.GetLabelFont(wanted.font) is not { } font || styles.GetLabelSize(wanted.size) is not { } size
            || styles.GetLabelColor(wanted.color) is not { } color || styles.GetLabelStrokeColor(wanted.stroke) is not { } stroke)
            return;
        label.FontSize = size.size;
        label.Color = font.useOverrideColor ? font.overrideColor : overRidingAlpha ? color.color.WithAlpha(label.Alpha) : color.color;
        if (Resources.Load<BitmapFont>(font.font != "" ? font.font : font.dynamicFont) is { } letters)
            label.Font = letters;
        (label.LetterSpacing, label.LineSpacing) = ((int)font.spacing.X, (int)font.spacing.Y);
        label.Effect = stroke.type != UILabelStrokeType.None && font.allowsStrokes ? UILabelEffect.Outline8 : UILabelEffect.None;
        label.EffectColor = stroke.color;
        label.EffectDistance = size.strokeSize;
        label.Tags = useBBCode;
    }

    /// <summary>Shows another look for a while. However flashes overlap or end, the label's own look comes back.</summary>
    public Routine? StyleSwap(float time, UILabelStyle swapStyle)
    {
        if (!Object.ActiveInTree)
            return null;
        flashing?.Stop();
        return flashing = Routines.Start(SwapCR(time, swapStyle), Object);
    }

    IEnumerator SwapCR(float time, UILabelStyle swapStyle)
    {
        Flash(swapStyle);
        yield return Wait.Seconds(time);
        Flash(null);
    }

    void Flash(UILabelStyle? style)
    {
        flash = style;
        SetStyleNew(UI.Style);
    }

    protected override void OnDisable()
    {
        if (flash is not null)
            Flash(null);
    }
}
