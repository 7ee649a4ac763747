namespace Emberway;

/// <summary>Explains how to fish. Opens automatically at the first pond.</summary>
public sealed class PopupFishingInstructions : UIWindow
{
    /// <summary>True until the window has left the screen; callers wait for it.</summary>
    public static bool showing;

    OrvButton Okay_OrvButton = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Okay_OrvButton.Subscribe(Close, SoundFXType.UiClickPositive);
        CloseOnDim();
    }

    protected override OrvButton? OnlyButton => Okay_OrvButton;

    public static void Show()
    {
        if (showing)
            return;
        showing = true;
        UI.ShowPopup(UISubType.PopupFishingInstructions);
    }

    protected override IEnumerator TransOutCR()
    {
        yield return base.TransOutCR();
        showing = false;
    }

    [StaticReset]
    internal static void ResetStatics() => showing = false;
}
