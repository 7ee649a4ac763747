using Emberway.Utils;

namespace Emberway;

/// <summary>A sub-screen that slides up over the hub. The top bar with the player's currencies stays visible.</summary>
public abstract class HubPage : UIBase
{
    UIWidget Page_UIWidget = null!;
    OrvButton Close_OrvButton = null!;

    static Vector3 Below => new(0, -UI.cachedSize.Y, 0);

    protected override void OnMade() => Close_OrvButton.Subscribe(TryClose);

    public override void Init()
    {
        base.Init();
        CmpTopInfo.instance.OrNone()?.DimButtons(true);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        CmpTopInfo.instance.OrNone()?.DimButtons(false);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            TryClose();
    }

    /// <summary>Called by the close button and by Escape.</summary>
    protected virtual void TryClose()
    {
        if (CanClick())
            Close();
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(FadeInCR(Page_UIWidget));
        yield return TweenRoutines.Move(Page_UIWidget.Transform, Below, Vector3.Zero, windowTransSpeed, UI.curves.transIn);
    }

    /// <summary>Refreshes the hero's tab, which becomes visible again below this page.</summary>
    protected override IEnumerator TransOutCR()
    {
        if (InnerScreenPlayer_V3.instance.OrNone() is { Object.ActiveInTree: true } heroTab)
            heroTab.Init();
        yield return TweenRoutines.Move(Page_UIWidget.Transform, Page_UIWidget.Transform.LocalPosition, Below, windowTransSpeed, UI.curves.transOut);
    }
}
