using Emberway.Utils;

namespace Emberway;

/// <summary>Accompanies every label: applies the label's style from the style sheet, and its text by token in the player's language.</summary>
public sealed class OrvLabel : Component
{
    UILabel? own;
    string token = "";
    bool woken;

    /// <summary>The label's alpha was set by a fade, and styles no longer change it.</summary>
    bool overRidingAlpha;

    /// <summary>The text is always taken from the token. Off for labels whose text is built by the view.</summary>
    public bool usesLocalization;

    /// <summary>Colour markup in the text is applied instead of being shown.</summary>
    public bool useBBCode;

    public UILabelStyle newStyle;

    public UILabel label => own ??= Object.Get<UILabel>() ?? Object.Add<UILabel>();

    /// <summary>A token from a template is kept when the language changes; a token that is set by code shows its text at once.</summary>
    public string Token
    {
        get => token;
        set
        {
            token = value;
            if (woken)
                SetLocalizedText();
            else
                usesLocalization = true;
        }
    }

    public void SetLocalizedText() => label.Text = LocalizationManager.GetText(token);

    public UILabelFontType Font
    {
        set => NewStyle = newStyle with { font = value };
    }

    public UILabelColorType Color
    {
        set => NewStyle = newStyle with { color = value };
    }

    public UILabelSizeType Size
    {
        set => NewStyle = newStyle with { size = value };
    }

    public UILabelStrokeType Stroke
    {
        set => NewStyle = newStyle with { stroke = value };
    }

    public UILabelStyle NewStyle
    {
        set
        {
            newStyle = value;
            if (woken)
                SetStyleNew(UI.Style);
        }
    }

    public void SetColorAndStroke(UILabelColorType color, UILabelStrokeType stroke) => NewStyle = newStyle with { color = color, stroke = stroke };

    protected override void OnCreate()
    {
        woken = true;
        SetStyleNew(UI.Style);
    }

    protected override void OnEnable()
    {
        if (usesLocalization)
            SetLocalizedText();
    }

    public void LocalizationChanged()
    {
        if (!woken)
            return;
        SetStyleNew(UI.Style);
        if (usesLocalization)
            SetLocalizedText();
    }

    /// <summary>Refreshes every label of an object, including inactive ones.</summary>
    public static void RefreshAll(SceneObject item)
    {
        foreach (var label in item.GetAllInChildren<OrvLabel>())
            label.LocalizationChanged();
    }

    public Routine Fade(float startAlpha, float endAlpha, float time, Curve? curve = null, float startDelay = 0)
    {
        overRidingAlpha = true;
        if (!Object.ActiveInTree)
        {
            label.Alpha = startAlpha;
            Object.SetActive(true);
        }
        return Routines.Start(TweenRoutines.Fade(label, startAlpha, endAlpha, time, curve, startDelay), Object);
    }

    UILabelStyle? flash;
    Routine? flashing;

    public void SetStyleNew(UIStyle? styles)
    {
        var wanted = flash ?? newStyle;
        if (
            styles?.GetLabelFont(wanted.font) is not { } font
            || styles.GetLabelSize(wanted.size) is not { } size
            || styles.GetLabelColor(wanted.color) is not { } color
            || styles.GetLabelStrokeColor(wanted.stroke) is not { } stroke
        )
            return;
        label.FontSize = size.size;
        label.Color =
            font.useOverrideColor ? font.overrideColor
            : overRidingAlpha ? color.color.WithAlpha(label.Alpha)
            : color.color;
        if (Resources.Load<BitmapFont>(font.font != "" ? font.font : font.dynamicFont) is { } letters)
            label.Font = letters;
        (label.LetterSpacing, label.LineSpacing) = ((int)font.spacing.X, (int)font.spacing.Y);
        label.Effect = stroke.type != UILabelStrokeType.None && font.allowsStrokes ? UILabelEffect.Outline8 : UILabelEffect.None;
        label.EffectColor = stroke.color;
        label.EffectDistance = size.strokeSize;
        label.Tags = useBBCode;
    }

    /// <summary>Shows another style for a while. The label's own style always returns, even when several flashes overlap or are cut short.</summary>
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
