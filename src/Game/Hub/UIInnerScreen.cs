namespace Emberway;

/// <summary>
/// The base of the hub's tabs. The hub creates and ticks them. Fields named after parts of the template are filled before
/// <see cref="OnMade"/>.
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

    /// <summary>Called when the hub opens, and each time the tab is selected.</summary>
    public virtual void Init() { }

    /// <summary>True when the tab's button shows a badge. Called every step.</summary>
    public virtual bool CheckForNewNotifications() => false;

    /// <summary>True when the tab's button is highlighted while another tab is open.</summary>
    public virtual bool ShowYellowTab() => false;

    public virtual bool OverrideTabIcon(out string icon)
    {
        icon = "";
        return false;
    }

    /// <summary>Called every step while the hub is open, whichever tab is selected.</summary>
    public virtual void Tick(float dt) => cachedTransform ??= Transform;

    public void SetAlpha(float alpha)
    {
        if (main.Exists())
            main.Alpha = alpha;
    }
}
