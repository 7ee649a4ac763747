using Emberway.Utils;

namespace Emberway;

/// <summary>Stands beside every label: gives it its look from the style sheet and its text by token, in the player's language.</summary>
public sealed class OrvLabel : Component
{
    UILabel? own;
    string token = "";
    bool woken;

    /// <summary>Its alpha was faded, and no style changes it any more.</summary>
    bool overRidingAlpha;

    /// <summary>The text comes from the token, again and again. Off where the view builds it.</summary>
    public bool usesLocalization;

    /// <summary>Marks in the text are colours and not letters.</summary>
    public bool useBBCode;

    public UILabelStyle newStyle;

    public UILabel label => own ??= Object.Get<UILabel>() ?? Object.Add<UILabel>();

    /// <summary>A token that a template gives is kept through every language; one that code gives shows its text now.</summary>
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

    /// <summary>Every label of an object, those that are switched off included.</summary>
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
