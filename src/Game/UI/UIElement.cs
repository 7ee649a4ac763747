using Emberway.Utils;

namespace Emberway;

/// <summary>
/// A widget that a view shows and hides: it fades and pops with a sound, and tells how long to wait before the next one. Showing or hiding it again
/// stops its current motion.
/// </summary>
public sealed class UIElement
{
    readonly List<Routine> crs = [];

    public Transform transform;
    public UIWidget widget;

    /// <summary>Used to flash the widget; null when it has no flash.</summary>
    public OrvSprite? orvSprite;

    public OrvSprite.HighlightArgs? onShow;
    public OrvSprite.HighlightArgs? onHide;

    /// <summary>When this returns false, showing and hiding do nothing.</summary>
    public Func<bool>? canShow;

    public Action? onShowAction;
    public Action? onFullyShown;
    public float showWait;
    public float hideWait;
    public float fadeInTime;
    public float fadeOutTime = 0.1f;
    public float popTime = 0.2f;

    /// <summary>The extra scale at the start of a pop.</summary>
    public float popAmount = 0.2f;
    public bool popIn = true;
    public bool popOut;

    /// <summary>Shows glints on the widget when it appears.</summary>
    public bool sparkle;

    /// <summary>Elements that are shown and hidden together with this one.</summary>
    public List<UIElement> syncedElements = [];

    public UIElement(
        UIWidget widget,
        OrvSprite.HighlightArgs? onShow = null,
        OrvSprite.HighlightArgs? onHide = null,
        float showWait = 0,
        float hideWait = 0.01f,
        Action? onShowAction = null,
        Func<bool>? canShow = null
    )
    {
        this.widget = widget;
        transform = widget.Transform;
        (this.onShow, this.onHide) = (onShow, onHide);
        (this.showWait, this.hideWait) = (showWait, hideWait);
        (this.onShowAction, this.canShow) = (onShowAction, canShow);
        if (onShow is null && onHide is null)
            return;
        orvSprite = new OrvSprite();
        orvSprite.Init(widget);
    }

    public IEnumerator Show(SoundFXType sound = SoundFXType.None)
    {
        if (canShow?.Invoke() == false)
            yield break;
        widget.Object.SetActive(true);
        Game.StopCRs(crs);
        foreach (var synced in syncedElements)
            crs.Add(Game.StartCR(synced.Show(sound)));
        crs.Add(Game.StartCR(TweenRoutines.Fade(widget, 0, 1, fadeInTime, onFinished: () => Audio.PlaySound(sound))));
        if (popIn)
            Pop();
        if (sparkle)
            widget.Sparkle(2, 5, 0.05f);
        Flash(onShow);
        onShowAction?.Invoke();
        yield return Wait.Seconds(showWait);
        onFullyShown?.Invoke();
    }

    /// <summary>Fades out from the current alpha.</summary>
    public IEnumerator Hide()
    {
        if (canShow?.Invoke() == false)
            yield break;
        Game.StopCRs(crs);
        foreach (var synced in syncedElements)
            crs.Add(Game.StartCR(synced.Hide()));
        crs.Add(Game.StartCR(TweenRoutines.Fade(widget, widget.Alpha, 0, fadeOutTime, onFinished: () => widget.Object.SetActive(false))));
        if (popOut)
            Pop();
        Flash(onHide);
        yield return Wait.Seconds(hideWait);
    }

    /// <summary>Hides the element at once. Its object stays active, ready to be shown.</summary>
    public void InstaHide()
    {
        widget.Alpha = 0;
        foreach (var synced in syncedElements)
            synced.InstaHide();
    }

    void Pop()
    {
        if (TweenRoutines.Pop(transform, popTime, popAmount) is { } pop)
            crs.Add(pop);
    }

    void Flash(OrvSprite.HighlightArgs? args)
    {
        if (args is not null && orvSprite is not null)
            crs.Add(orvSprite.Highlight(args));
    }
}
