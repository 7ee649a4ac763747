namespace Emberway;

/// <summary>
/// The base of what the hub shows between its bars, a tab each. The hub makes it, calls it and ticks it. Fields that are called like
/// parts of its template are filled before <see cref="OnMade"/>.
/// </summary>
public abstract class UIInnerScreen : Component
{
    Transform? cachedTransform;

    public InnerScreenType type;
    public UIWidget? main;
    public bool isVisible;
    public bool initialized;

    protected sealed override void OnCreate()
    {
        UIComponents.Bind(this, Object);
        main ??= Object.Get<UIWidget>();
        OnMade();
    }

    protected virtual void OnMade() { }

    public virtual void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        if (cachedTransform.Exists())
            OrvLabel.RefreshAll(cachedTransform.Object);
    }

    /// <summary>When the hub opens, and again whenever the tab is chosen.</summary>
    public virtual void Init() { }

    /// <summary>Whether the tab's button wears a badge. Asked on every step.</summary>
    public virtual bool CheckForNewNotifications() => false;

    /// <summary>Whether the tab's button lights up while another tab is open.</summary>
    public virtual bool ShowYellowTab() => false;

    public virtual bool OverrideTabIcon(out string icon)
    {
        icon = "";
        return false;
    }

    /// <summary>On every step of the hub, whichever tab is open.</summary>
    public virtual void Tick(float dt) => cachedTransform ??= Transform;

    public void SetAlpha(float alpha)
    {
        if (main.Exists())
            main.Alpha = alpha;
    }
}
