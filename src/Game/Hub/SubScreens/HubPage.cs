using Emberway.Utils;

namespace Emberway;

/// <summary>A sub-screen that slides up over the hub and leaves its top bar in sight, which tells what the player can spend.</summary>
public abstract class HubPage : UIBase
{
    UIWidget Page_UIWidget = null!;
    OrvButton Close_OrvButton = null!;

    static Vector3 Below => new(0, -UI.cachedSize.Y, 0);

    protected override void OnMade() => Close_OrvButton.Subscribe(TryClose, SoundFXType.UiClickNegative);

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            TryClose();
    }

    /// <summary>What the cross and Escape do.</summary>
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

    /// <summary>The hero's tab comes out from under it, and shows what has changed.</summary>
    protected override IEnumerator TransOutCR()
    {
        if (InnerScreenPlayer_V3.instance.OrNone() is { Object.ActiveInTree: true } heroTab)
            heroTab.Init();
        yield return TweenRoutines.Move(Page_UIWidget.Transform, Page_UIWidget.Transform.LocalPosition, Below, windowTransSpeed, UI.curves.transOut);
    }
}
